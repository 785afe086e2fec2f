import type { CabinetApiResponse } from './createCabinetClient';

/** What an error callback gets. */
export type WithText = [message: string];
export type WithCode = [message: string, code: number];
export type WithBody = [message: string, body?: CabinetApiResponse, isUnknown?: boolean];

/** A start action with positional callbacks. */
export type CabinetStart<Params, Data, Failure extends unknown[] = WithText> = {
  params: Params;
  callbackBefore?: () => void;
  callbackSuccess?: (data: Data) => void;
  callbackError?: (...failure: Failure) => void;
};

/** `startAction<Params, Data>()('TYPE')` makes a creator of (params, callbackSuccess, callbackError). */
export const startAction =
  <Params, Data = unknown, Failure extends unknown[] = WithText>() =>
  <Type extends string>(type: Type) =>
  (
    params: Params,
    callbackSuccess?: (data: Data) => void,
    callbackError?: (...failure: Failure) => void,
  ): { type: Type } & CabinetStart<Params, Data, Failure> => ({
    type,
    params,
    callbackSuccess,
    callbackError,
  });

/** The same with `callbackBefore` as the second argument. */
export const startActionWithBefore =
  <Params, Data = unknown, Failure extends unknown[] = WithText>() =>
  <Type extends string>(type: Type) =>
  (
    params: Params,
    callbackBefore?: () => void,
    callbackSuccess?: (data: Data) => void,
    callbackError?: (...failure: Failure) => void,
  ): { type: Type } & CabinetStart<Params, Data, Failure> => ({
    type,
    params,
    callbackBefore,
    callbackSuccess,
    callbackError,
  });

export const plainAction =
  <Type extends string>(type: Type) =>
  () => ({ type });

type PhaseActions<
  Name extends string,
  Type extends string,
  Suffix extends string,
  Params,
  Data,
  Failure extends unknown[],
> = Record<
  `${Name}Start`,
  (
    params: Params,
    callbackSuccess?: (data: Data) => void,
    callbackError?: (...failure: Failure) => void,
  ) => { type: `${Type}_START${Suffix}` } & CabinetStart<Params, Data, Failure>
> &
  Record<`${Name}Requesting`, () => { type: `${Type}_REQUESTING${Suffix}` }> &
  Record<`${Name}Success`, (data: Data) => { type: `${Type}_SUCCESS${Suffix}`; data: Data }> &
  Record<
    `${Name}Error`,
    (err: string, code?: number) => { type: `${Type}_ERROR${Suffix}`; err: string; code?: number }
  >;

/**
 * `phaseActions<Params, Data>()('getCabinetList', 'GET_CABINET_LIST')` makes `getCabinetListStart`, `…Requesting`,
 * `…Success` and `…Error`, of the types `GET_CABINET_LIST_START` and so on. A suffix follows the phase.
 */
export const phaseActions =
  <Params, Data = unknown, Failure extends unknown[] = WithText>() =>
  <Name extends string, Type extends string, Suffix extends string = ''>(
    name: Name,
    type: Type,
    suffix = '' as Suffix,
  ) =>
    ({
      [`${name}Start`]: startAction()(`${type}_START${suffix}`),
      [`${name}Requesting`]: plainAction(`${type}_REQUESTING${suffix}`),
      [`${name}Success`]: (data: Data) => ({ type: `${type}_SUCCESS${suffix}`, data }),
      [`${name}Error`]: (err: string, code?: number) => ({ type: `${type}_ERROR${suffix}`, err, code }),
    }) as PhaseActions<Name, Type, NoInfer<Suffix>, Params, Data, Failure>;
