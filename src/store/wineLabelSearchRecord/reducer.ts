export const wineLabelSearchRecordStore = (slice: object = {}) => slice;
