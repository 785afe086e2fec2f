/** The request flow of the smart cabinet. */
export function* wineCabinetRootSaga(): Generator {}
