export const airportIndexPageProductListStore = (slice: object = {}) => slice;
