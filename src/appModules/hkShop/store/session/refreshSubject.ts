import { call, put } from 'typed-redux-saga';
import { listener_EventEmitter } from '@/constants/hkEvents';
import { responseStatus } from '@/constants/hkReplies';
import { eventBus } from '@/utils/eventBus';
import type { hkAPI } from '../api/hkAPI';
import { refreshUserBaseInfoSuccessCreate } from './actions';
import { AsyncActionStateCode, userBaseInfoUtil } from './userBaseInfoUtil';

export type SubjectClient = Pick<typeof hkAPI, 'getLoginSubject'>;

/** The owner of the token that the clients send. Both fields are empty for a guest. */
export const currentLogin = { authToken: '', username: '' };

/**
 * Requests for a customer's own data run this first: it renews the login subject, and ends a session that the
 * server no longer accepts. The request goes on whatever it finds.
 */
export function* refreshSubject({ getLoginSubject }: SubjectClient) {
  const { authToken, username } = currentLogin;
  const { ok, status, data } = yield* call(getLoginSubject);
  // A late response must neither undo a logout nor end a newer login.
  if (authToken !== currentLogin.authToken) return;
  if (status === responseStatus.invalidToken && authToken) endSession(authToken);
  if (!ok || !data?.result || !data.subject) return;
  // Without its username the subject would pass for another customer, and this one's data would be cleared.
  const subject = username && !data.subject.username ? { ...data.subject, username } : data.subject;
  yield* put(refreshUserBaseInfoSuccessCreate(subject));
}

const endSession = (refusedToken: string) =>
  userBaseInfoUtil.getUserBaseInfo(session => {
    // The session was removed while the shop was closed, so the login is still set.
    if (!session) return eventBus.emit(listener_EventEmitter.setToken);
    if (!session.secretKey || session.authToken !== refusedToken) return;
    userBaseInfoUtil.removeUserBaseInfo(code => {
      if (code === AsyncActionStateCode.removeSuccess) eventBus.emit(listener_EventEmitter.setToken);
    });
  });
