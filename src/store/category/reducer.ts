export const categoryStore = (slice: object = {}) => slice;
