// An enum, so that it doesn't pass for a `FooterRequestState`, where 3 is "no more data".
export enum RequestState {
  INITIAL = 0,
  REQUESTING = 1,
  /** For a paged list: more pages follow. */
  SUCCESS = 2,
  ERROR = 3,
  NO_DATA = 4,
  NO_MORE_DATA = 5,
}

export const ResponseCodes = {
  /** A refusal whose meaning depends on the operation: bound to another phone, a filter that is out of date. */
  ERROR_501: 501,
  /** The cabinet is no longer this user's. */
  ERROR_CABINET_AUTH: 502,
} as const;
