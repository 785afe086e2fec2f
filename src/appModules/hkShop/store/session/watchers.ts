import { put } from 'typed-redux-saga';
import { requstCode } from '@/constants/hkReplies';
import { safeCall } from '@/store/kit/request';
import { watch } from '@/store/kit/watch';
import { setToken } from '../api/hkClients';
import {
  refreshUserBaseInfoSuccessCreate,
  setTokenActionRequstingCreate,
  setTokenActionStartCreate,
} from './actions';
import { currentLogin } from './refreshSubject';

function* applyToken({
  params: { params, loginSubject, callBack },
}: ReturnType<typeof setTokenActionStartCreate>) {
  yield* put(setTokenActionRequstingCreate());
  setToken(params);
  currentLogin.authToken = params.authToken;
  currentLogin.username = loginSubject?.username ?? '';
  yield* put(refreshUserBaseInfoSuccessCreate(loginSubject));
  safeCall(callBack, { code: requstCode.success });
}

export const sessionWatchers = [[watch(setTokenActionStartCreate, applyToken)]];
