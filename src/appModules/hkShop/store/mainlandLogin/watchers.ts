import { hkAPI } from '../api/hkAPI';
import { flow, toCallbackPair } from '../kit/flow';
import * as actions from './actions';

const reporting = { report: toCallbackPair, reportsFirst: true };

export const mainlandLoginWatchers = [
  flow(actions.getHkLoginRandomStringStart, ({ params }) => hkAPI.getLoginRandomStr(params), reporting),
  flow(actions.hkLoginWithMainlandStart, ({ params }) => hkAPI.loginWithSecret(params), reporting),
];
