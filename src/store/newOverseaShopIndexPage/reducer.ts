export const newOverseaShopIndexPageProductListStore = (slice: object = {}) => slice;
