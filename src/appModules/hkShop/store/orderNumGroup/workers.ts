import { call, put } from 'typed-redux-saga';
import { requstCode, requstFailToastString } from '@/constants/hkReplies';
import { safeCall } from '@/store/kit/request';
import { hkAPI } from '../api/hkAPI';
import { refreshSubject } from '../session/refreshSubject';
import {
  getUserOrderNumGroupActionErrorCreate,
  getUserOrderNumGroupActionRequstingCreate,
  type getUserOrderNumGroupActionStartCreate,
  getUserOrderNumGroupActionSuccessCreate,
} from './actions';

const { apiNoLoginMessage, noLogin, requstNetError } = requstFailToastString;

export function* getUserOrderNumGroup({ params }: ReturnType<typeof getUserOrderNumGroupActionStartCreate>) {
  yield* refreshSubject(hkAPI);
  yield* put(getUserOrderNumGroupActionRequstingCreate());
  const { ok, data } = yield* call(hkAPI.getOrderNumGroup);
  if (ok && data) {
    yield* put(getUserOrderNumGroupActionSuccessCreate(data));
    safeCall(params?.callBack, data);
    return;
  }
  const message = data?.message === apiNoLoginMessage ? noLogin : requstNetError;
  yield* put(getUserOrderNumGroupActionErrorCreate(message));
  safeCall(params?.callBack, { code: requstCode.fail, message });
}
