import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { orderPayService } from './orderPayService';
import type { PayChannel } from './payChannels';

const { client, server } = vi.hoisted(() => ({ client: vi.fn(), server: vi.fn() }));
vi.mock('../../store/kit/callFlow', () => ({ callFlow: server }));
vi.mock('@/platform/alipay', () => ({ alipay: { pay: client } }));
vi.mock('@/platform/weChat', () => ({
  weChat: { pay: client, registerApp: async () => true, isInstalled: async () => true },
}));
vi.mock('@/utils/nativeModules/UnionPayModule', () => ({ UnionPayModule: { startPay: client } }));

/** All that the customer got to see, besides the confirmation dialog. */
let seen: string[];
let phase: string;

const cashierFor = (channel: PayChannel) =>
  new orderPayService('SN', {
    currentChannel: () => channel,
    setPhase: next => {
      phase = next;
    },
    showResult: result => seen.push(result),
  });

beforeEach(() => {
  seen = [];
  vi.useFakeTimers();
  client.mockReset();
  server.mockResolvedValue({ operator: true, code: 100, orderInfo: 'signed', data: { tn: 'tn' } });
  vi.spyOn(NoticeUtil, 'showToast').mockImplementation(({ text }) => void seen.push(text));
  vi.spyOn(NoticeUtil, 'showDialog').mockImplementation(
    ({ tipTitle, title = '' }) => void (tipTitle || seen.push(title)),
  );
});
afterEach(() => void vi.useRealTimers());

const error = new Error('no client');

test.each<[PayChannel, unknown, string]>([
  ['alipay', { resultStatus: '6001' }, '支付取消'],
  ['alipay', { resultStatus: '4000' }, '支付失败'],
  ['alipay', { resultStatus: '8000' }, 'dealing'],
  ['alipay', error, '支付异常'],
  ['unionPay', 'cancel', '支付取消'],
  ['unionPay', 'other', '支付失败'],
  ['unionPay', error, '支付异常'],
  ['wechatpay', error, '支付取消'],
])('%s answers %j', async (channel, answer, expected) => {
  client.mockImplementation(() => (answer === error ? Promise.reject(error) : Promise.resolve(answer)));
  await cashierFor(channel).onPay();
  expect([seen, phase, vi.getTimerCount()]).toEqual([[expected], 'idle', 0]);
});

test.each([
  [{ operator: true, code: 105 }, 'success'],
  [{ operator: false, code: 105, errorMsg: '订单已失效' }, '订单已失效'],
  [{ operator: true, code: 100 }, '支付失败'],
])('no app opens when the server answers %j', async (reply, expected) => {
  server.mockResolvedValue(reply);
  await cashierFor('alipay').onPay();
  expect(seen).toEqual([expected]);
  expect(client).not.toHaveBeenCalled();
});

test.each([
  ['cancel', [], 'paying'],
  ['success', ['success'], 'idle'],
])('a late "%s" of the first attempt, during the second', async (late, expected, phaseAfter) => {
  const answers: ((result: string) => void)[] = [];
  client.mockImplementation(() => new Promise(resolve => answers.push(resolve)));
  const service = cashierFor('unionPay');
  service.onPay();
  await vi.advanceTimersByTimeAsync(5000);
  vi.mocked(NoticeUtil.showDialog).mock.lastCall?.[0].callbackCancel?.();
  service.onPay();
  await vi.advanceTimersByTimeAsync(100);
  answers[0]?.(late);
  await vi.advanceTimersByTimeAsync(100);
  expect([seen, phase]).toEqual([expected, phaseAfter]);
  answers[1]?.('success');
  await vi.advanceTimersByTimeAsync(100);
  expect(seen).toEqual(['success']);
});

test('the question whether it is paid comes back until it is answered', async () => {
  client.mockImplementation(() => new Promise(() => {}));
  cashierFor('alipay').onPay();
  await vi.advanceTimersByTimeAsync(5000);
  const questions = vi.mocked(NoticeUtil.showDialog).mock.calls;
  const asked = questions.length;
  questions.at(-1)?.[0].onClosed?.(false);
  expect([questions.length, phase]).toEqual([asked + 1, 'confirming']);
  questions.at(-1)?.[0].onClosed?.(true);
  questions.at(-1)?.[0].callbackCancel?.();
  expect([questions.length, phase]).toEqual([asked + 1, 'idle']);
});
