import {
  cabinetRequest,
  phasesOf,
  requestFlow,
  withBody,
} from '@/appModules/cabinetShared/store/cabinetRequest';
import type { DiscernPollingParams, NoScreenWineIntake, SelectedWineParams } from '../api/params';
import { wineCabinetAppAPI as api } from '../api/wineCabinetAppAPI';
import { WineDiscernActions as actions } from './actions';

export const getDiscernResultByImage = requestFlow({
  phases: phasesOf(actions, 'getDiscernResultByImage'),
  request: (form: FormData) => cabinetRequest(() => api.GetSearchWinesByImage(form)),
  failure: withBody,
});

export const sendSelectedWineToCabinet = requestFlow({
  phases: phasesOf(actions, 'sendSelectedWineToCabinet'),
  request: (params: SelectedWineParams) => cabinetRequest(() => api.SendSelectedWineToCabinet(params)),
  failure: withBody,
});

const storeWine = (wine: NoScreenWineIntake | FormData) => {
  if (!('deviceModel' in wine)) return api.CommitWineDataToCabinet(wine);
  return wine.wineId ? api.AddWineToNoScreenCabinet(wine) : api.AddCustomWineToNoScreenCabinet(wine);
};

export const submitCustomWineData = requestFlow({
  phases: phasesOf(actions, 'submitCustomWineData'),
  request: (wine: NoScreenWineIntake | FormData) => cabinetRequest(() => storeWine(wine)),
  failure: withBody,
});

export const pollingAccessToDiscern = requestFlow({
  phases: phasesOf(actions, 'pollingAccessToDiscern'),
  request: (params: DiscernPollingParams) => cabinetRequest(() => api.PollingAccessByQrCode(params)),
  failure: withBody,
});
