import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { dataOf, request } from '@/store/kit/request';
import { activityZoneActions as actions } from './actions';

export function* loadActivities() {
  yield* put(actions.activityZone_isRequesting());
  const { body, paramsError } = yield* request(() => mainlandShopApi.getActivityZoneList());
  const activities = dataOf(body);
  if (activities) yield* put(actions.activityZone_requestSuccess(activities));
  else yield* put(actions.activityZone_requestError(paramsError ?? '获取数据为空'));
}
