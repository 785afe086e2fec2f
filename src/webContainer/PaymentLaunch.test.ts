import { beforeEach, expect, test, vi } from 'vitest';
import { DeviceEvents } from '@/constants/events';
import { phone } from '@/platform/phone/phone';
import { eventBus } from '@/utils/eventBus';
import { type NoticeDialogOptions, type NoticeOperation, NoticeUtil } from '@/utils/NoticeUtil';
import { PaymentLaunch } from './PaymentLaunch';
import type { WebViewContainer } from './WebViewContainer';

let log: string[];
let dialog: NoticeDialogOptions | undefined;

eventBus.on(DeviceEvents.NOTICE_OPERATIONS, (operation: NoticeOperation) => {
  if (operation.component === 'toast') log.push(operation.params.text);
  if (operation.component === 'dialog') dialog = operation.type === 'show' ? operation.params : undefined;
});
eventBus.on(DeviceEvents.shopPaySuccess, ({ type }) => log.push(`paid by ${type}`));

const cashier = (isJFShopPage = false) => {
  const page: Partial<WebViewContainer> = {
    isJFShopPage,
    callback: message => void log.push((message as { type: string }).type),
    refreshAccount: () => ({ type: 'accountIndex_getAccountDataNum_REQUEST_START', params: undefined }),
    replace: (_, params) => void log.push((params as { url: string }).url),
    leave: () => log.push('left') > 0,
  };
  return new PaymentLaunch(page as WebViewContainer);
};
const payment = { orderInfo: 'order', payResultUrl: 'result' };
const wait = (ms: number) => vi.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  vi.useFakeTimers();
  log = [];
  dialog = undefined;
});

test('a late success counts, after "pay again" too, and only once', async () => {
  const payments = cashier();
  phone.answer('alipay', '9000', 9000);
  payments.alipayDoPay(payment);
  await wait(5000);
  dialog?.callbackCancel?.();
  expect(log).toEqual(['payCancel']);
  phone.answer('alipay', '9000', 8000);
  payments.alipayDoPay(payment);
  await wait(10_000);
  expect(log).toEqual(['payCancel', 'paid by alipayDoPay', 'result']);
  expect(dialog).toBeUndefined();
});

test.each([
  ['paid', ['paid by alipayDoPay', 'result']],
  ['not paid', ['payCancel']],
])('when Alipay doesn’t know the result, the user says at once: %s', async (said, expected) => {
  phone.answer('alipay', '6004');
  cashier().alipayDoPay(payment);
  await wait(1000);
  const question = dialog;
  // Another dialog takes its place.
  NoticeUtil.hideDialog();
  question?.onClosed?.(false);
  expect([log, dialog?.tipTitle]).toEqual([[], '支付确认']);
  dialog?.[said === 'paid' ? 'callbackConfirm' : 'callbackCancel']?.();
  expect(log).toEqual(expected);
});

test('the question closes with its cashier, whose payment still counts', async () => {
  const payments = cashier();
  phone.answer('alipay', '9000', 9000);
  payments.alipayDoPay(payment);
  await wait(5000);
  expect(dialog).toBeDefined();
  payments.end();
  expect(dialog).toBeUndefined();
  await wait(5000);
  expect(log).toEqual(['paid by alipayDoPay', 'result']);
});

test('each launch reports one failure to the page, and none after another launch', async () => {
  const payments = cashier();
  phone.answer('alipay', '6001', 6000);
  payments.alipayDoPay(payment);
  await wait(5000);
  dialog?.callbackCancel?.();
  phone.answer('alipay', '6001', 3000);
  payments.alipayDoPay(payment);
  await wait(1000);
  expect(log).toEqual(['payCancel']);
  await wait(2000);
  expect(log).toEqual(['payCancel', '支付取消', 'payCancel']);
});

test('after "already paid" no result changes anything', async () => {
  const payments = cashier();
  phone.answer('alipay', '6001', 6000);
  payments.alipayDoPay({ orderInfo: 'order' });
  await wait(5000);
  dialog?.callbackConfirm?.();
  await wait(5000);
  expect(log).toEqual(['paid by alipayDoPay', 'left']);
});

test.each([
  ['the user says whether a mini program was paid', {}, false, []],
  ['unless the page forbids the dialog', { hidePayTipDialog: true }, false, ['paid by wxPay', 'result']],
  ['or is of the points mall', {}, true, ['paid by wxPay', 'result']],
])('%s', async (_, options, isJFShopPage, expected) => {
  phone.answer('weChatMiniProgram', 'launched');
  const program = { chnlType: 'GZUNPay', userName: 'gh_1', path: 'pay', type: 0 };
  const request = { partnerId: '', prepayId: '', nonceStr: '', timeStamp: '', package: '', sign: '' };
  cashier(isJFShopPage).weChatPay({ ...request, ...program, ...payment, ...options });
  await wait(5000);
  expect(log).toEqual(expected);
  expect(dialog?.tipTitle).toBe(expected.length > 0 ? undefined : '支付确认');
});

test('an orderInfo that is not text counts as missing', async () => {
  cashier().alipayDoPay({ orderInfo: { id: 7 } });
  await wait(0);
  expect(log).toEqual(['orderInfo参数缺失,调起支付失败,请联系客服', 'payCancel']);
});
