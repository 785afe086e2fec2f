export const mainPageStore = (slice: object = {}) => slice;
