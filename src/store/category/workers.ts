import type { Action } from 'redux';
import { put } from 'typed-redux-saga';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { dataOf, request, safeCall } from '@/store/kit/request';
import { categoryActions as actions, type CategoriesParams } from './actions';
import type { ShopConfiguration } from './records';

/** Which slice keeps a configuration, by its type. */
const kept: Record<number, ((configuration: ShopConfiguration) => Action) | undefined> = {
  0: actions.requestSuccess_memberShopIndexCategoryData,
  1: accountIndexActions.requestSuccess_accountIndexPageMenuData,
  3: actions.requestSuccess_expectShopIndexCategoryData,
  4: actions.requestSuccess_overseaShopIndexCategoryData,
  6: actions.requestSuccess_airportShopIndexCategoryData,
};

export function* loadCategories({ params }: Start<CategoriesParams>) {
  const { body, paramsError } = yield* request(() => mainlandShopApi.getShopConfigJsonByType(params.type));
  const configuration = dataOf(body);
  if (!configuration) {
    yield* put(actions.requestError(paramsError ?? '请求失败'));
    safeCall(params.callBackFailFn);
    return;
  }
  const keep = kept[params.type];
  if (!keep) return;
  yield* put(keep(configuration));
  safeCall(params.callBackSuccessFn, configuration);
}
