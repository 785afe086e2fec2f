export const activityZoneStore = (slice: object = {}) => slice;
