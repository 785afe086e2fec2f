export const MessageStore = (slice: object = {}) => slice;
