import { put } from 'typed-redux-saga';
import { requstFailToastString } from '@/constants/hkReplies';
import type { Reply } from '@/store/api/httpClient';
import type { HKApiResponse } from '@/store/api/records';
import { request, safeCall } from '@/store/kit/request';
import { hkAPI } from '../api/hkAPI';
import { randomString, type StartAction, type Step, secretLogin } from './actions';

const runner = <Params, Data>(
  step: Step<Params, Data>,
  operation: (params: Params) => Promise<Reply<HKApiResponse<Data>>>,
) =>
  function* worker({ params, callbackSuccess, callbackError }: StartAction<Params, Data>) {
    yield* put(step.requesting(params));
    const { body } = yield* request(() => operation(params));
    if (body) {
      safeCall(callbackSuccess, body);
      yield* put(step.success(params, body));
      return;
    }
    safeCall(callbackError, requstFailToastString.requstNetError);
    yield* put(step.error(params, requstFailToastString.requstNetError));
  };

export const getHkLoginRandomString = runner(randomString, hkAPI.getLoginRandomStr);
export const hkLoginWithMainland = runner(secretLogin, hkAPI.loginWithSecret);
