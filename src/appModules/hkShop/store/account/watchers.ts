import { requstCode } from '@/constants/hkReplies';
import { hkAPI, hkAPIByForm } from '../api/hkAPI';
import { failed, flow, toCallBack } from '../kit/flow';
import { isSuccess } from '../kit/replies';
import { changeLocalUserInfoActionCreate, refreshUserBaseInfoSuccessCreate } from '../session/actions';
import * as actions from './actions';

export const accountWatchers = [
  flow(actions.requstUserInfoAndEMailActionStartCreate, hkAPI.getUserInfoAndEMail, {
    refresh: hkAPI,
    alsoPut: ({ email }) =>
      email ? changeLocalUserInfoActionCreate({ type: 'email', value: email }) : undefined,
    latest: true,
    isPrivate: true,
  }),
  flow(actions.changeUserInfoActionStartCreate, ({ params }) => hkAPIByForm.changeUserInfo(params.params), {
    refresh: hkAPIByForm,
    report: toCallBack(failed),
    reportsFirst: true,
  }),
  flow(actions.changePWByOldPWActionStartCreate, ({ params }) => hkAPI.changePWByOldPW(params.params), {
    refresh: hkAPI,
    alsoPut: body =>
      isSuccess(body) && typeof body.object !== 'string'
        ? refreshUserBaseInfoSuccessCreate(body.object)
        : undefined,
    report: toCallBack(object => ({ code: requstCode.fail, object })),
    reportsFirst: true,
    isPrivate: true,
  }),
];
