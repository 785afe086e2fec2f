export const loginStore = (slice: object = {}) => slice;
