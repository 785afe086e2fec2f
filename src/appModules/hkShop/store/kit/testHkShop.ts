import type { Action } from 'redux';
import { beforeEach } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { signFrog, signToken } from '../../utils/hkToken';
import { hkRootStore } from '../hkRootStore';
import { hkWatchers } from '../hkWatchers';
import { getTokenActionStartCreate, loginActionStartCreate } from '../login/actions';
import { setTokenActionStartCreate } from '../session/actions';
import type { HKSession } from '../session/types';

/** For tests: the Hong Kong shop's store and flows against the stand-in, fresh and logged out for each test. */
export const testHkShop = () => {
  const shop = testShop({ hkRootStore }, hkWatchers);

  /** Starts a flow whose params take a `callBack`, and resolves with what that gets. */
  const call = <Params extends { callBack?: (result: never) => void }>(
    start: (params: Params) => Action,
    params: NoInfer<Omit<Params, 'callBack'>>,
  ) =>
    new Promise<Parameters<NonNullable<Params['callBack']>>[0]>(callBack =>
      shop.dispatch(start({ ...params, callBack } as unknown as Params)),
    );

  /** Starts a flow with a callback pair; rejects with the message of `callbackError`. */
  const callPair = <Params, Result>(
    start: (
      params: Params,
      onSuccess?: (result: Result) => void,
      onError?: (message: string) => void,
    ) => Action,
    params: NoInfer<Params>,
  ) => new Promise<Result>((resolve, reject) => shop.dispatch(start(params, resolve, reject)));

  const setToken = (session: HKSession, params = signToken(session)) =>
    call(setTokenActionStartCreate, { params, loginSubject: session.loginSubject });

  const logOut = () =>
    call(setTokenActionStartCreate, { params: { authToken: '', nonce: '', signature: '' } });
  beforeEach(async () => void (await logOut()));

  return {
    ...shop,
    call,
    callPair,
    setToken,
    logOut,
    state: () => shop.state().hkRootStore,
    /** Dispatches and waits until no worker runs. */
    async run(...actions: Action[]) {
      for (const action of actions) shop.dispatch(action);
      await shop.settle();
    },
    async logIn(userName = '13800138000', password = 'grape-2026') {
      const ticket = (await call(loginActionStartCreate, { params: { userName, password } })).object!;
      const { authToken, loginSubject } = await call(getTokenActionStartCreate, { params: signFrog(ticket) });
      const session = { authToken: authToken!, secretKey: ticket.secretKey, loginSubject: loginSubject! };
      await setToken(session);
      return session;
    },
  };
};
