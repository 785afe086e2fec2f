export const fastDeliveryStore = (slice: object = {}) => slice;
