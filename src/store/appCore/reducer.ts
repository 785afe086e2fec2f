export const appCoreStore = (slice: object = {}) => slice;
