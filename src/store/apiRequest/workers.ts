/*
 * Calls the method that the action carries and reports to its callbacks alone, with no action
 * dispatched for the result. Falsy data such as 0 ends in `callbackError` without an error, while
 * an empty list succeeds.
 */
import { call } from 'typed-redux-saga';
import { dataOf, safeCall } from '@/store/kit/request';
import type { requestStart } from './actions';

export function* requestData({
  apiMethod,
  params,
  callbackSuccess,
  callbackError,
}: Omit<ReturnType<typeof requestStart>, 'type'>) {
  if (!apiMethod) return safeCall(callbackError);
  try {
    const reply = yield* call(apiMethod, params);
    const data = reply.ok ? dataOf(reply.data) : undefined;
    if (data) return callbackSuccess?.(data);
  } catch (error) {
    // An exception in `callbackSuccess` is also reported to `callbackError`.
    return safeCall(callbackError, error);
  }
  safeCall(callbackError);
}
