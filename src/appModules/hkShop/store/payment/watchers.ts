import { hkAPI, hkAPIByForm } from '../api/hkAPI';
import { flow, mapBody, messageOf, netError, notDone, toCallBack } from '../kit/flow';
import * as actions from './actions';

const refresh = hkAPI;
const report = toCallBack(notDone);

/** The cashier may start a payment only when the server has produced its data. */
const wrapped = <Data>(data: Data, isComplete: boolean) => ({
  operator: isComplete,
  data,
  errorMsg: isComplete ? '' : messageOf(data, '支付失败'),
});

export const paymentWatchers = [
  flow(actions.getPayOrderStart, ({ params }) => hkAPI.getPayOrder(params), { refresh, report }),
  flow(
    actions.getOrderSeriaNumbersActionStartCreater,
    ({ params }) => hkAPIByForm.getOrderSeriaNumbers(params),
    { refresh: hkAPIByForm, report: toCallBack(netError) },
  ),
  flow(actions.getAlipayOrderInfoStart, ({ params }) => hkAPI.getAlipayOrderInfo(params), {
    refresh,
    report,
  }),
  flow(actions.getUpPayOrderInfoStart, ({ params }) => hkAPI.getUpPayOrderInfo(params), {
    refresh,
    report: (start, outcome) =>
      report(
        start,
        mapBody(outcome, data => wrapped(data, !!data.tn)),
      ),
  }),
  flow(actions.getWeChatPayOrderInfoStart, ({ params }) => hkAPI.getWeChatPayOrderInfo(params), {
    refresh,
    report: (start, outcome) =>
      report(
        start,
        mapBody(outcome, data => wrapped(data, !!data.prepayId && !!data.sign)),
      ),
  }),
];
