export const memberShopIndexPageFirstScreenStore = (slice: object = {}) => slice;
export const memberShopIndexPageTopicStore = (slice: object = {}) => slice;
