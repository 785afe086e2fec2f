import {
  cabinetRequest,
  type Failure,
  mapData,
  phasesOf,
  requestFlow,
  withText,
} from '@/appModules/cabinetShared/store/cabinetRequest';
import type { CabinetReply } from '@/appModules/cabinetShared/store/createCabinetClient';
import type { WithText } from '@/appModules/cabinetShared/store/phaseActions';
import type { ChateauWinesParams, PageParams } from '../api/params';
import type { BindCandidateWine } from '../api/records';
import { wineCabinetAppAPI as api } from '../api/wineCabinetAppAPI';
import { AddWineActions as actions, type CandidatePage } from './actions';

const NO_RESPONSE = '网络请求失败，请稍候再试吧';

function* requestPage(send: () => CabinetReply<BindCandidateWine[]>) {
  const outcome = yield* cabinetRequest(send);
  const count = outcome.body?.count;
  return mapData(outcome, (resultData): CandidatePage => ({ resultData, count }));
}

const searchFailureText = ({ body }: Failure) => {
  if (!Array.isArray(body?.resultData)) return NO_RESPONSE;
  return body.resultData.length === 0 ? '没有相应酒款，请重新搜索' : (body.resultMessage ?? '');
};

export const getWinesByKeyword = requestFlow({
  phases: phasesOf(actions, 'getWinesByKeyword'),
  *request(params: PageParams & { word: string }) {
    const outcome = yield* requestPage(() => api.GetWinesByKeyword(params));
    return outcome.ok ? outcome : { ...outcome, message: searchFailureText(outcome) };
  },
  failure: withText,
  storesNewestOnly: true,
});

export const bindWineByRfId = requestFlow({
  phases: phasesOf(actions, 'bindWineByRfId'),
  *request(form: FormData) {
    const outcome = yield* cabinetRequest(() => api.BindWineByRfId(form));
    if (outcome.ok) return outcome;
    return {
      ...outcome,
      message: outcome.body ? outcome.body.resultMessage || '绑定失败，请重试' : NO_RESPONSE,
    };
  },
  failure: withText,
});

export const getHistoryBindRecord = requestFlow({
  phases: phasesOf(actions, 'getHistoryBindRecord'),
  request: (params: PageParams) => requestPage(() => api.GetHistoryBindRecord(params)),
  failure: withText,
  storesNewestOnly: true,
});

export const getWinesOfSameChateau = requestFlow({
  request: (params: ChateauWinesParams) => requestPage(() => api.GetAllWinesOfSameChateauByWineId(params)),
  failure: ({ body }): WithText => [body ? '请求失败' : '网络请求失败'],
});
