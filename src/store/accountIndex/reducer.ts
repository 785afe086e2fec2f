export const accountIndexStore = (slice: object = {}) => slice;
