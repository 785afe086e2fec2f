import { currentStore } from '@/store/currentStore';
import type { ApiMethod, apiRequest } from './actions';

/** Turns a feature's generic request into a function that resolves to the data and rejects on a failure. */
export const promisedRequest =
  (start: ReturnType<typeof apiRequest<string>>) =>
  <Params, Data>(apiMethod: ApiMethod<Params, Data>, params: Params) =>
    new Promise<Data>((resolve, reject) => {
      currentStore().dispatch(start(apiMethod, params, resolve, reject));
    });
