export const filterDataStore = (slice: object = {}) => slice;
export const wineSelectionFilterDataStore = (slice: object = {}) => slice;
export const productCountByCountryIdsStore = (slice: object = {}) => slice;
export const productCountByTopicIdsStore = (slice: object = {}) => slice;
export const productCountByFilterConditionsStore = (slice: object = {}) => slice;
export const wineSelectionProductCountByCountryIdsStore = (slice: object = {}) => slice;
export const wineSelectionProductCountByFilterConditionsStore = (slice: object = {}) => slice;
export const wineSelectionProductCountByTopicIdsStore = (slice: object = {}) => slice;
