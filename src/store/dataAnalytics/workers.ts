import { call } from 'typed-redux-saga';
import { dataAnalysisApi } from '@/store/api/dataAnalysisApi';
import type { Start } from '@/store/kit/actions';

/** A report that fails is not retried. */
const send = <Params>(report: (params: Params) => unknown) =>
  function* worker({ params }: Start<Params>) {
    yield* call(report, params);
  };

export const getSession = send(dataAnalysisApi.setDataAnalysisInfo);
export const bindSessionWithUserName = send(dataAnalysisApi.bindSessionWithUserName);
export const pageOpenLog = send(dataAnalysisApi.pageOpenLog);
export const appMessageClick = send(dataAnalysisApi.appMessageClick);
