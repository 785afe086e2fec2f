export const newExpectShopIndexPageProductListStore = (slice: object = {}) => slice;
