import type { Action } from 'redux';
import { put } from 'typed-redux-saga';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { Start } from '@/store/kit/actions';
import { ask, dataOf, tell } from '@/store/kit/request';
import { type AskCategories, categoryActions as actions } from './actions';
import type { ShopConfiguration } from './records';

/** Which slice keeps a configuration, by its type. */
const kept: Record<number, ((configuration: ShopConfiguration) => Action) | undefined> = {
  0: actions.requestSuccess_memberShopIndexCategoryData,
  1: accountIndexActions.requestSuccess_accountIndexPageMenuData,
  3: actions.requestSuccess_expectShopIndexCategoryData,
  4: actions.requestSuccess_overseaShopIndexCategoryData,
  6: actions.requestSuccess_airportShopIndexCategoryData,
};

export function* loadCategories({ params }: Start<AskCategories>) {
  const { body, refusal } = yield* ask(() => mainlandShopApi.getShopConfigJsonByType(params.type));
  const configuration = dataOf(body);
  if (!configuration) {
    yield* put(actions.requestError(refusal ?? '请求失败'));
    return;
  }
  const keep = kept[params.type];
  if (!keep) return;
  yield* put(keep(configuration));
  tell(params.callBackSuccessFn, configuration);
}
