/** The request flow of the Hong Kong shop. */
export function* hkRootSaga(): Generator {}
