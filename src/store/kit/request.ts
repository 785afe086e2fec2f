import { call, race, type SagaGenerator, take } from 'typed-redux-saga';
import { reportError } from '@/platform/reportError';
import type { Logout } from '@/store/accountIndex/actions';
import { isOutcomeUnknown, type Reply } from '@/store/api/httpClient';
import type { MainlandShopResult } from '@/store/api/records';
import { isPresent } from './isPresent';

interface RequestResult<Body> {
  /** The body of an HTTP success, whatever it reports. Missing when the request failed. */
  body?: Body;
  /** Why the client rejected its params; nothing was sent. */
  paramsError?: string;
  /** No usable response came, so the server may have done it all the same. */
  isUnknown?: boolean;
}

/** Sends one request and never throws: `const { body } = yield* request(() => shopApi.getShelf(1))`. */
export function* request<Body>(operation: () => Promise<Reply<Body>>): SagaGenerator<RequestResult<Body>> {
  try {
    const reply = yield* call(operation);
    return { body: (reply.ok && reply.data) || undefined, isUnknown: isOutcomeUnknown(reply) };
  } catch (error) {
    return { paramsError: String(error) };
  }
}

/** Like `request`, for the member's own data: a logout before the response makes it fail. */
export function* requestForMember<Body>(
  operation: () => Promise<Reply<Body>>,
): SagaGenerator<RequestResult<Body>> {
  const logout = take('account_init_LoginStateFlase' satisfies Logout['type']);
  const { result } = yield* race({ result: request(operation), logout });
  return result ?? {};
}

/** The data of a shop response that reports success and isn't empty. */
export const dataOf = <Data>(body?: MainlandShopResult<Data>) =>
  body?.ResultState && isPresent(body.ResultData) ? body.ResultData : undefined;

/** Calls a screen's callback, if there is one. What it throws is logged and doesn't stop the worker. */
export const safeCall = <Args extends unknown[]>(
  callback: ((...args: Args) => void) | undefined,
  ...args: Args
) => {
  try {
    callback?.(...args);
  } catch (error) {
    reportError(error);
  }
};
