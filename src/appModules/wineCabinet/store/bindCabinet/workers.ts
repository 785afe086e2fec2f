import { call } from 'typed-redux-saga';
import {
  cabinetData,
  cabinetRequest,
  phasesOf,
  requestFlow,
  withBody,
  withText,
} from '@/appModules/cabinetShared/store/cabinetRequest';
import type { WithText } from '@/appModules/cabinetShared/store/phaseActions';
import type { Id } from '@/store/api/params';
import { safeCall } from '@/store/kit/request';
import { DeviceModel } from '../../constants/enums';
import type { BindCabinetParams, CabinetUser, UnbindCabinetParams } from '../api/params';
import { wineCabinetAppAPI as api } from '../api/wineCabinetAppAPI';
import { BindCabinetActions as actions, type StatisticsParams } from './actions';

export const bindCabinet = requestFlow({
  phases: phasesOf(actions, 'bindCabinet'),
  request: (params: BindCabinetParams) =>
    cabinetData(() =>
      params.deviceModel === DeviceModel.LB360
        ? api.UserBindingCabinetNoScreen(params)
        : api.UserBindingCabinet(params),
    ),
  failure: withBody,
});

export const getCabinetList = requestFlow({
  phases: phasesOf(actions, 'getCabinetList'),
  request: (params: CabinetUser) => cabinetData(() => api.GetAllCabinetsAndNoticesByShopUserName(params)),
  failure: withText,
  storesNewestOnly: true,
});

export const unbindCabinet = requestFlow({
  phases: phasesOf(actions, 'unbindCabinet'),
  request: (params: UnbindCabinetParams) => cabinetRequest(() => api.UnbindCabinet(params)),
  failure: withText,
});

export const updateCabinetNoticeState = requestFlow({
  phases: phasesOf(actions, 'updateCabinetNoticeState'),
  request: (params: { ids: Id[] }) => cabinetRequest(() => api.UpdateCabinetBangDingUserNoticeState(params)),
  failure: withText,
});

export const getAdverts = requestFlow({
  request: (params: CabinetUser) => cabinetData(() => api.GetAdvertsInCabinetListByShopUserName(params)),
  failure: ({ body }): WithText => [
    body ? body.resultMessage || '请求失败，请稍候再试' : '请求异常，请稍候再试',
  ],
});

export const getPictures = requestFlow({
  phases: phasesOf(actions, 'getCabinetQuantityTopFourWinesPicture'),
  request: (params: { cabinetCodeList: string[] }) =>
    cabinetData(() => api.GetCabinetQuantityTopFourWinesPicture(params.cabinetCodeList)),
  failure: withText,
});

export const getStatistics = requestFlow({
  phases: phasesOf(actions, 'getCabinetWineStatisticsList'),
  request: ({ cabientIds, pageIndex }: StatisticsParams) =>
    cabinetData(() => api.GetCabinetWineStatisticsList(cabientIds, pageIndex)),
  failure: withText,
  storesNewestOnly: true,
});

export function* updateCabinetSortList(action: ReturnType<typeof actions.updateCabinetSortList>) {
  const outcome = yield* cabinetRequest(() => api.UpdateCabientSort(action.cabinetList));
  if (outcome.ok) safeCall(action.callbackSuccess);
  else safeCall(action.callbackError, outcome.message);
}

export function* saveCabinetId({ cabinet }: ReturnType<typeof actions.saveCurrentCabinet>) {
  api.setCabinetId(cabinet.id);
}

export function* saveCurrentUserName({ userName }: ReturnType<typeof actions.saveCurrentUserName>) {
  api.setUserName(userName);
  yield* call(api.UpdateAllCabientPositionStateForUser, { userName });
}

export function* forgetUser() {
  api.setUserName('');
  api.setCabinetId('');
}
