export const cartStore = (slice: object = {}) => slice;
