import { hkAPI } from '../api/hkAPI';
import { flow, netError, toCallBack } from '../kit/flow';
import * as actions from './actions';

export const invitationCodeWatchers = [
  flow(actions.requstUserAllCodeActionStartCreate, hkAPI.requstUserAllInvitedCode, {
    refresh: hkAPI,
    report: toCallBack(netError),
    latest: true,
    isPrivate: true,
  }),
];
