export const newTopicProductListPageStore = (slice: object = {}) => slice;
