export const appScreenAdvertStore = (slice: object = {}) => slice;
