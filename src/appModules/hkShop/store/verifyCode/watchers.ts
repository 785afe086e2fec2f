import { requstCode } from '@/constants/hkReplies';
import { hkAPI } from '../api/hkAPI';
import { flow, mapBody, needsNoRefusal, needsObject, needsOk, toCallbackPair } from '../kit/flow';
import * as actions from './actions';

const sendingSms = { test: needsNoRefusal, report: toCallbackPair, latest: true } as const;

export const verifyCodeWatchers = [
  flow(actions.getImageCodeStartAction, hkAPI.getImageCode, { test: needsObject, latest: true }),
  flow(actions.checkImageCodeStartAction, ({ params }) => hkAPI.checkImageCode(params), {
    test: needsObject,
    report: (start, outcome) =>
      toCallbackPair(
        start,
        mapBody(outcome, ({ object = '' }) => object),
      ),
  }),
  flow(actions.requstIamgeCodeActionStartCreate, hkAPI.requstIamgeCode, { latest: true }),
  flow(
    actions.getValidateResultActionStartCreate,
    ({ params }) => hkAPI.requstValidateResult(params.params),
    {
      test: needsOk,
      report: ({ params }, { body, error }) =>
        params.callBack?.({ code: error ? requstCode.fail : requstCode.success, result: error ?? body }),
      reportsFirst: true,
    },
  ),
  flow(
    actions.requstCodeByMobileActionStartCreate,
    ({ params }) => hkAPI.sendMoblieVerifyCodeBySign(params),
    sendingSms,
  ),
  flow(
    actions.requstLoginCodeByMobileActionStartCreate,
    ({ params }) => hkAPI.sendCodeToMobile(params),
    sendingSms,
  ),
];
