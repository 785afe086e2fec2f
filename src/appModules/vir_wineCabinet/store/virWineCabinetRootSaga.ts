/** The request flow of the general cabinet. */
export function* virWineCabinetRootSaga(): Generator {}
