import { cnApiGetJson } from '../api/cnApiGetJson';
import { flow, toCallbackPair } from '../kit/flow';
import * as actions from './actions';

export const configWatchers = [
  // On failure the stored configuration stays in use, and no error is shown.
  flow(actions.getConfigStart, cnApiGetJson.getConfigData, {
    report: ({ callbackSuccess }, outcome) => toCallbackPair({ callbackSuccess }, outcome),
  }),
  flow(actions.getVipInfoStart, cnApiGetJson.getVipInfo, { report: toCallbackPair, latest: true }),
];
