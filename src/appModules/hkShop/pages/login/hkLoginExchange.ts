import type { HKApiResponse } from '@/store/api/records';
import { currentStore } from '@/store/currentStore';
import { isSuccess, objectOf } from '../../store/kit/replies';
import { getTokenActionStartCreate } from '../../store/login/actions';
import type { LoginTicket, TokenReply } from '../../store/login/types';
import type { HKSession } from '../../store/session/types';
import { AsyncActionStateCode, userBaseInfoUtil } from '../../store/session/userBaseInfoUtil';
import { signFrog } from '../../utils/hkToken';

export const VERIFICATION_FAILED = '验证信息失败，请重新登录';

interface Callbacks {
  /** The session is stored; the page still has to emit the login event. */
  onSession(session: HKSession): void;
  onFailure(message: string | undefined, step: 'login' | 'token'): void;
}

/** Makes the `callBack` of a password or SMS login, which trades the ticket for a token and stores the session. */
export const hkLoginExchange =
  ({ onSession, onFailure }: Callbacks) =>
  (reply: HKApiResponse<LoginTicket>) => {
    const ticket = objectOf(reply);
    if (!ticket) return onFailure(isSuccess(reply) ? VERIFICATION_FAILED : reply.message, 'login');

    const callBack = (token: TokenReply) => {
      const { authToken, loginSubject, message } = token;
      const fail = () => onFailure(message || VERIFICATION_FAILED, 'token');
      if (!isSuccess(token) || !authToken || !loginSubject || !ticket.secretKey) return fail();
      const session = { authToken, secretKey: ticket.secretKey, loginSubject };
      userBaseInfoUtil.push(session, code =>
        code === AsyncActionStateCode.pushSuccess ? onSession(session) : fail(),
      );
    };
    currentStore().dispatch(getTokenActionStartCreate({ params: signFrog(ticket), callBack }));
  };
