import { cnApiGetJson } from '../api/cnApiGetJson';
import { flow, toCallbackPair } from '../kit/flow';
import * as actions from './actions';

export const configWatchers = [
  // When it fails, the configuration that is there stays in use and nobody is told.
  flow(actions.getConfigStart, cnApiGetJson.getConfigData, {
    report: ({ callbackSuccess }, outcome) => toCallbackPair({ callbackSuccess }, outcome),
  }),
  flow(actions.getVipInfoStart, cnApiGetJson.getVipInfo, { report: toCallbackPair, latest: true }),
];
