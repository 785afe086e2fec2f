import { requstCode } from '@/constants/hkReplies';
import type { HKApiResponse } from '@/store/api/records';
import { hkAPI, hkAPIByForm } from '../api/hkAPI';
import {
  failed,
  flow,
  mapBody,
  messageOf,
  needsOk,
  netError,
  notDone,
  toCallBack,
  toCallbackPair,
} from '../kit/flow';
import { isSuccess } from '../kit/replies';
import * as actions from './actions';

const ordering = { refresh: hkAPI, refreshesTwice: true, report: toCallBack(notDone) };

const buyAgainResult = (body?: { code?: number; operator?: boolean }): HKApiResponse =>
  body && body.operator !== false && isSuccess({ code: body.code ?? requstCode.success })
    ? { code: requstCode.success }
    : failed(messageOf(body, '添加失败，商品已下架或库存不足'));

export const newOrderWatchers = [
  flow(
    actions.getPrivilegePreOrderResultStartCreator,
    ({ params }) => hkAPI.getPrivilegePreOrderResult(params),
    { report: toCallbackPair, reportsFirst: true },
  ),
  flow(actions.addOrderStart, ({ params }) => hkAPI.addOrder(params), ordering),
  flow(actions.addOrderNowStart, ({ params }) => hkAPI.addOrderNow(params), ordering),
  flow(actions.checkOrderValidationStart, ({ params }) => hkAPIByForm.checkOrderValidation(params), {
    refresh: hkAPIByForm,
    report: toCallBack(notDone),
  }),
  flow(actions.checkCodeStartCreater, ({ params }) => hkAPI.checkCode(params), {
    refresh: hkAPI,
    report: toCallBack(netError),
  }),
  flow(
    actions.addShoppingCartByOrderStartCreater,
    ({ params }) => hkAPIByForm.addShoppingCartByOrder(params),
    {
      refresh: hkAPIByForm,
      test: needsOk,
      report: (start, outcome) => toCallBack(netError)(start, mapBody(outcome, buyAgainResult)),
    },
  ),
];
