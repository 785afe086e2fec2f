import { put } from 'typed-redux-saga';
import { requstCode } from '@/constants/hkReplies';
import { hkAPI, hkAPIByForm } from '../api/hkAPI';
import {
  refreshUserBaseInfoSuccessCreate,
  setTokenActionRequstingCreate,
  type setTokenActionStartCreate,
} from './actions';

export function* setToken({ params }: ReturnType<typeof setTokenActionStartCreate>) {
  yield* put(setTokenActionRequstingCreate());
  hkAPI.setToken(params.params);
  hkAPIByForm.setToken(params.params);
  yield* put(refreshUserBaseInfoSuccessCreate(params.loginSubject));
  params.callBack({ code: requstCode.success });
}
