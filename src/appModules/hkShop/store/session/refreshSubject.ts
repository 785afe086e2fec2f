import { call, put } from 'typed-redux-saga';
import { listener_EventEmitter } from '@/constants/hkEvents';
import { responseStatus } from '@/constants/hkReplies';
import { eventBus } from '@/utils/eventBus';
import type { hkAPI } from '../api/hkAPI';
import { refreshUserBaseInfoSuccessCreate } from './actions';
import { AsyncActionStateCode, userBaseInfoUtil } from './userBaseInfoUtil';

/**
 * Requests for a customer's own data run this first: it renews what the store knows of the customer, and
 * ends a session that the server no longer accepts. The request goes on whatever it finds.
 */
export function* refreshSubject({ getLoginSubject }: Pick<typeof hkAPI, 'getLoginSubject'>) {
  const { ok, status, data, config } = yield* call(getLoginSubject);
  if (status === responseStatus.invalidToken) endSession(config?.headers?.['X-Vorn-AuthToken']);
  if (ok && data?.result && data.subject) yield* put(refreshUserBaseInfoSuccessCreate(data.subject));
}

/** A session that was stored while the refused token was on its way stays. */
const endSession = (refusedToken: unknown) =>
  userBaseInfoUtil.getUserBaseInfo(session => {
    if (!session?.secretKey || !session.authToken || session.authToken !== refusedToken) return;
    userBaseInfoUtil.removeUserBaseInfo(code => {
      if (code === AsyncActionStateCode.removeSuccess) eventBus.emit(listener_EventEmitter.setToken);
    });
  });
