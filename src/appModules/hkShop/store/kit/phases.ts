/** The four action types of a request. "requsting" is so spelt throughout the Hong Kong shop. */
export const phasesOf = <Family extends string>(family: Family) =>
  ({
    start: `${family}ActionTypes_hk_start`,
    requsting: `${family}ActionTypes_hk_requsting`,
    success: `${family}ActionTypes_hk_success`,
    error: `${family}ActionTypes_hk_error`,
  }) as const;
