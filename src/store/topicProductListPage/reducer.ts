export const topicProductListPageStore = (slice: object = {}) => slice;
