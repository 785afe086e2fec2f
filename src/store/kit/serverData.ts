import type { Action, Reducer } from 'redux';

export const discardServerData = () => ({ type: 'DISCARD_SERVER_DATA' }) as const;

/** Without either list, the whole state is server data. */
type Fields<State> = { only?: readonly (keyof State)[]; except?: readonly (keyof State)[] };

/**
 * Marks the server data in a persisted reducer. After a crash it is reset, so that a bad response can't break a
 * page permanently. Never mark the login or anything the user entered.
 */
export const withServerData =
  <State extends object>(
    reducer: (state: State | undefined, action: never) => State,
    { only, except = [] }: Fields<NoInfer<State>> = {},
  ): Reducer<State, Action> =>
  (state, action) => {
    if (!state || action.type !== discardServerData().type) return reducer(state, action as never);
    const initial = reducer(undefined, action as never);
    const next = { ...state };
    for (const field of only ?? (Object.keys(initial) as (keyof State)[]))
      if (!except.includes(field)) next[field] = initial[field];
    return next;
  };
