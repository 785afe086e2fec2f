import { put } from 'typed-redux-saga';
import { request, safeCall } from '@/store/kit/request';
import { cnApiGetJson } from '../api/cnApiGetJson';
import { type getConfigStart, getConfigSuccess } from './actions';

/** When it fails, the configuration that is there stays in use and nobody is told. */
export function* getConfig({ callbackSuccess }: ReturnType<typeof getConfigStart>) {
  const { body } = yield* request(cnApiGetJson.getConfigData);
  if (!body) return;
  yield* put(getConfigSuccess(body));
  safeCall(callbackSuccess, body);
}
