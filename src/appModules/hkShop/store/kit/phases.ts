/** The action types of a request. A flow puts only those that its family has. */
export interface Phases {
  start: string;
  /** Misspelt throughout the Hong Kong shop. */
  requsting?: string;
  success?: string;
  error?: string;
  /** Empties the family's list before it starts over. */
  reset?: string;
}

/** The older families: "loginActionTypes_hk_start". */
export const phasesOf = (family: string) => ({
  start: `${family}ActionTypes_hk_start`,
  requsting: `${family}ActionTypes_hk_requsting`,
  success: `${family}ActionTypes_hk_success`,
  error: `${family}ActionTypes_hk_error`,
  reset: `${family}ActionTypes_hk_reset`,
});
export type OlderPhases = ReturnType<typeof phasesOf>;

/** The newer families: "ADD_ORDER_START". */
export const upperPhasesOf = (family: string, requsting = `${family}_REQUESTING`) => ({
  start: `${family}_START`,
  requsting,
  success: `${family}_SUCCESS`,
  error: `${family}_ERROR`,
});

/** What a flow puts: the `params` of its start action, with the body in `res` or the message in `err`. */
export interface Phase<Body = unknown, Params = unknown> {
  type: string;
  params: Params;
  res: Body;
  err?: string;
}
