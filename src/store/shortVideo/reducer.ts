export const shortVideoStore = (slice: object = {}) => slice;
