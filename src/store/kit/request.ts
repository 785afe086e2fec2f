import { call, race, type SagaGenerator, take } from 'typed-redux-saga';
import type { Reply } from '@/store/api/httpClient';
import type { MainlandShopResult } from '@/store/api/records';
import { isPresent } from './isPresent';

interface Answer<Body> {
  /** Came with a successful exchange, whatever it says. Without one the exchange failed. */
  body?: Body;
  /** Why the operation refused what it was given; nothing was sent then. */
  refusal?: string;
}

/** Puts one question to a server: `const { body } = yield* ask(() => shopApi.getShelf(1))`. */
export function* ask<Body>(operation: () => Promise<Reply<Body>>): SagaGenerator<Answer<Body>> {
  try {
    const reply = yield* call(operation);
    return { body: (reply.ok && reply.data) || undefined };
  } catch (error) {
    return { refusal: String(error) };
  }
}

/** Like `ask`, for what belongs to the member: an answer that comes after a logout counts as none. */
export function* askForMember<Body>(operation: () => Promise<Reply<Body>>): SagaGenerator<Answer<Body>> {
  const { answer } = yield* race({ answer: ask(operation), logout: take('account_init_LoginStateFlase') });
  return answer ?? {};
}

/** What a reply of the shop brings, when it reports a success and brings anything. */
export const dataOf = <Data>(body?: MainlandShopResult<Data>) =>
  body?.ResultState && isPresent(body.ResultData) ? body.ResultData : undefined;

/** Tells a screen. An error that its callback throws is its own and keeps no worker from its next step. */
export const tell = <Args extends unknown[]>(
  callback: ((...args: Args) => void) | undefined,
  ...args: Args
) => {
  try {
    callback?.(...args);
  } catch (error) {
    console.error(error);
  }
};
