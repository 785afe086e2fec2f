import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { ask, dataOf } from '@/store/kit/request';
import { activityZoneActions as actions } from './actions';

export function* loadActivities() {
  yield* put(actions.activityZone_isRequesting());
  const { body, refusal } = yield* ask(() => mainlandShopApi.getActivityZoneList());
  const activities = dataOf(body);
  if (activities) yield* put(actions.activityZone_requestSuccess(activities));
  else yield* put(actions.activityZone_requestError(refusal ?? '获取数据为空'));
}
