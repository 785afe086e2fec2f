import { put } from 'typed-redux-saga';
import { cabinetData, cabinetRequest } from '@/appModules/cabinetShared/store/cabinetRequest';
import type { RequestCallbacks, Start } from '@/store/kit/actions';
import { safeCall } from '@/store/kit/request';
import type { CabinetSettings } from '../api/records';
import { wineCabinetAppAPI as api } from '../api/wineCabinetAppAPI';
import { type SettingOrder, SettingsActions } from './actions';

export function* getSettings({ params }: Start<RequestCallbacks<CabinetSettings>>) {
  safeCall(params.callBackIsRequestingFn);
  const outcome = yield* cabinetData(api.GetCabinetSettingInfo);
  if (!outcome.ok) return safeCall(params.callBackFailFn);
  yield* put(SettingsActions.GetCabinetSettingInfo_RequestDone(outcome.data));
  safeCall(params.callBackSuccessFn, outcome.data);
}

export function* sendSettingOrder({ params }: Start<SettingOrder>) {
  safeCall(params.callBackIsRequestingFn);
  const outcome = yield* cabinetRequest(() => api.SendCabinetSettingOrder(params.dataType, params.value));
  if (outcome.ok) safeCall(params.callBackSuccessFn);
  else safeCall(params.callBackFailFn, outcome.refusal?.resultMessage || undefined);
}
