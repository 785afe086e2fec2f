import { requstCode } from '@/constants/hkReplies';
import { hkAPI, hkAPIByForm } from '../api/hkAPI';
import { failed, flow, mapBody, needsNoRefusal, notDone, toCallBack } from '../kit/flow';
import * as actions from './actions';

const report = toCallBack(failed);
const reportsFirst = true;
const code = requstCode.success;

export const loginWatchers = [
  flow(actions.loginActionStartCreate, ({ params }) => hkAPIByForm.login(params.params), {
    report,
    reportsFirst,
  }),
  flow(actions.smsLoginActionStartCreate, ({ params }) => hkAPIByForm.smsLogin(params.params), {
    report,
    reportsFirst,
  }),
  flow(actions.getTokenActionStartCreate, ({ params }) => hkAPIByForm.getToken(params.params), {
    report: (start, outcome) =>
      report(
        start,
        mapBody(outcome, body => (body.authToken ? { code, ...body } : failed('验证信息失败，请重新登录'))),
      ),
    reportsFirst,
  }),
  flow(actions.isHadExistActionStartCreate, ({ params }) => hkAPI.isHadExist(params.params), {
    test: needsNoRefusal,
    report: (start, outcome) =>
      report(
        start,
        mapBody(outcome, isHadExist => ({ code, isHadExist })),
      ),
    reportsFirst,
  }),
  flow(actions.registerByMobileActionStartCreate, ({ params }) => hkAPI.registerByMobile(params.params), {
    report,
    reportsFirst,
  }),
  flow(actions.lookForPWByMobileActionStartCreate, ({ params }) => hkAPI.lookForPWByMobile(params.params), {
    report: toCallBack(notDone),
    reportsFirst,
  }),
];
