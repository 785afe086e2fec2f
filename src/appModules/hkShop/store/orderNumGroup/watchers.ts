import { requstFailToastString } from '@/constants/hkReplies';
import { hkAPI } from '../api/hkAPI';
import { failed, flow, needsBody, toCallBack } from '../kit/flow';
import * as actions from './actions';

const { apiNoLoginMessage, noLogin } = requstFailToastString;

export const orderNumGroupWatchers = [
  flow(actions.getUserOrderNumGroupActionStartCreate, hkAPI.getOrderNumGroup, {
    refresh: hkAPI,
    test: reply => (!reply.ok && reply.data?.message === apiNoLoginMessage ? noLogin : needsBody(reply)),
    report: toCallBack(failed),
    latest: true,
    isPrivate: true,
  }),
];
