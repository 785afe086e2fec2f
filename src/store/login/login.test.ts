import { expect, test } from 'vitest';
import { testShop } from '@/store/kit/testShop';
import { shopHelper } from '@/utils/shopHelper';
import { loginActions as actions } from './actions';
import { loginStore } from './reducer';
import { loginWatchers } from './watchers';

const shop = testShop({ loginStore }, loginWatchers);
const callbackLog = () => shop.actionLog().filter(Array.isArray);
const sign = shopHelper.getShopApiMd5SignStr;

const callbacks = () => ({
  callBackSuccessFn: shop.logCall('success'),
  callBackFailFn: shop.logCall('fail'),
});
const byPassword = (password: string) =>
  actions.requestLogin({
    userName: '13800138000',
    password,
    md5Code: sign(`13800138000${password}`),
    ...callbacks(),
  });
const sms = (mobile: string, smsCode: string) => ({
  mobile,
  userName: mobile,
  md5Code: sign(mobile),
  smsCode,
  ...callbacks(),
});
const byOneKey = (token = 'carrier-13800138000') =>
  actions.oneKeyLoginStart(
    { token, md5Code: sign(`${token}1`), timestamp: 1, platform: 'android', deviceUniqueId: 'phone' },
    shop.logCall('success'),
    shop.logCall('fail'),
  );
const byScan = (state: number, token = 'computer') =>
  actions.scanningLoginStart(
    { token, state, userName: '13800138000' },
    shop.logCall(`success ${state}`),
    shop.logCall(`fail ${state}`),
  );

const secrets = expect.objectContaining({ Secret: expect.any(String), Aun: expect.any(String) });
const noSecret = { body: { ResultState: true, ResultData: { Aun: 'a' } } };
const noWords = { body: { ResultState: false, ResultMessage: '' } };
const silent = { drop: true };

test.each([
  ['a password', () => byPassword('grape-2026'), undefined, ['success', secrets]],
  ['a wrong password', () => byPassword('grape'), undefined, ['fail', '用户名或密码错误']],
  ['a password without a token', () => byPassword('x'), noSecret, ['fail', '']],
  ['a password without a reply', () => byPassword('x'), silent, ['fail', '']],
  ['the phone itself', () => byOneKey(), undefined, ['success', secrets]],
  ['the phone without a token', () => byOneKey(), noSecret, ['fail', '登录异常，请稍后再试']],
  [
    'a registration without a reason',
    () => actions.requestRegister(sms('1', '1')),
    noWords,
    ['fail', '注册失败!'],
  ],
  ['a computer without a login', () => byScan(1), undefined, ['fail 1', '登录已失效，请重新登录']],
  ['a computer without a reason', () => byScan(1), noWords, ['fail 1', '电脑端登录失败']],
  ['a computer without a reply', () => byScan(1), silent, ['fail 1', '网络异常，请稍后再试']],
])('a login by %s', async (_, action, fault, answer) => {
  if (fault) await shop.fault({ path: '/Account/', ...fault });
  shop.dispatch(action());
  await shop.settle();
  expect(callbackLog()).toEqual([answer]);
});

test('a code registers an unknown number once and logs it in from then on', async () => {
  const mobile = '13912345678';
  const sendCode = async () => {
    shop.dispatch(actions.requestSendSmsCode({ mobile, md5Code: sign(mobile), ...callbacks() }));
    await shop.settle();
    return (await shop.outbox()).at(-1)!.code;
  };
  shop.dispatch(actions.requestRegister(sms(mobile, await sendCode())));
  await shop.settle();
  const code = await sendCode();
  shop.dispatch(actions.requestSmsCodeLogin(sms(mobile, '000000')));
  await shop.settle();
  shop.dispatch(actions.requestSmsCodeLogin(sms(mobile, code)));
  await shop.settle();
  expect(callbackLog()).toEqual([
    ['success', { type: 'register' }],
    ['success', secrets],
    ['success', { type: 'login' }],
    ['fail', '短信验证码错误或已过期'],
    ['success', secrets],
  ]);
});

test('a cancel stops a pending scan confirmation, but not the next request', async () => {
  await shop.logIn();
  await shop.fault({ path: 'ScanLogin', delayMs: 40 });
  shop.dispatch(byScan(1));
  shop.dispatch(actions.scanningLoginCancel());
  shop.dispatch(byScan(2, 'another'));
  await shop.settle();
  expect(callbackLog()).toEqual([['success 2', undefined]]);
});
