import type { Reply } from '@/store/api/httpClient';
import type { MainlandShopResult } from '@/store/api/records';

/** An operation of the shop's client that needs no more than one argument. */
export type ApiMethod<Params, Data> = (params: Params) => Promise<Reply<MainlandShopResult<Data>>>;

/**
 * Makes the creator of a feature's generic requests: the screen names the operation, and the result goes
 * only to its callbacks.
 */
export const apiRequest =
  <Type extends string>(type: Type) =>
  <Params, Data>(
    apiMethod: ApiMethod<Params, Data>,
    params: Params,
    callbackSuccess?: (data: Data) => void,
    callbackError?: (error?: unknown) => void,
  ) => ({ type, apiMethod, params, callbackSuccess, callbackError });

/** Pages bind it as `apiRequestStart`. */
export const requestStart = apiRequest('REQUEST_START_ApiRequest');
