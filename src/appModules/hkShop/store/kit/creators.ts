import type { Phases } from './phases';

/** Makes the first such action load the shop's watchers. */
const subApp = 'hkShop' as const;

type Argument<Params> = undefined extends Params ? [params?: Params] : [params: Params];

export type WithCallBack<Result> = { callBack?: (result: Result) => void };

/** The argument of most older start creators. */
export type Wrapped<Params, Result> = { params: Params } & WithCallBack<Result>;

export interface CallbackPair<Result> {
  callbackSuccess?: (result: Result) => void;
  callbackError?: (message: string, body?: unknown) => void;
}

export const creatorOf =
  <Params = undefined>(type: string) =>
  (...[params]: Argument<Params>) => ({ type, subApp, params: params as Params });

/** A start creator of one argument. It carries its family's types for the flow. */
export const startOf = <Params = undefined>(types: Phases) =>
  Object.assign(creatorOf<Params>(types.start), { types });

/** A start creator of `(params, callbackSuccess, callbackError)`. */
export const pairStartOf = <Params, Result>(types: Phases) =>
  Object.assign(
    (
      params: Params,
      callbackSuccess?: CallbackPair<Result>['callbackSuccess'],
      callbackError?: CallbackPair<Result>['callbackError'],
    ) => ({ type: types.start, subApp, params, callbackSuccess, callbackError }),
    { types },
  );

/** A start creator of `(callbackSuccess, callbackError)`. */
export const callbacksStartOf = <Result>(types: Phases) => {
  const start = pairStartOf<undefined, Result>(types);
  return Object.assign(
    (onSuccess?: CallbackPair<Result>['callbackSuccess'], onError?: CallbackPair<Result>['callbackError']) =>
      start(undefined, onSuccess, onError),
    { types },
  );
};
