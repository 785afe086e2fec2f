export const searchHistoryListStore = (slice: object = {}) => slice;
export const hotProductListStore = (slice: object = {}) => slice;
export const searchTipListStore = (slice: object = {}) => slice;
export const searchKeyWordPopStore = (slice: object = {}) => slice;
