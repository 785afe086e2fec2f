import { put } from 'typed-redux-saga';
import { ask, tell } from '@/store/kit/request';
import { cnApiGetJson } from '../api/cnApiGetJson';
import { type getConfigStart, getConfigSuccess } from './actions';

/** When it fails, the configuration that is there stays in use and nobody is told. */
export function* getConfig({ callbackSuccess }: ReturnType<typeof getConfigStart>) {
  const { body } = yield* ask(cnApiGetJson.getConfigData);
  if (!body) return;
  yield* put(getConfigSuccess(body));
  tell(callbackSuccess, body);
}
