const initialState = { statusCode: '0' };

/** A placeholder key of both cabinet branches; no action changes it. */
export const DefaultStore = (state = initialState) => state;
