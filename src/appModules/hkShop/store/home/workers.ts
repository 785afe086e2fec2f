import { put } from 'typed-redux-saga';
import { requstFailToastString } from '@/constants/hkReplies';
import { request } from '@/store/kit/request';
import { hkAPI } from '../api/hkAPI';
import {
  homeAdDataActionErrorCreate,
  homeAdDataActionRequstingCreate,
  homeAdDataActionSuccessCreate,
} from './actions';

export function* getHomeAdData() {
  yield* put(homeAdDataActionRequstingCreate());
  const { body } = yield* request(hkAPI.requstHomeAdData);
  yield* put(
    body
      ? homeAdDataActionSuccessCreate(body)
      : homeAdDataActionErrorCreate(requstFailToastString.requstNetError),
  );
}
