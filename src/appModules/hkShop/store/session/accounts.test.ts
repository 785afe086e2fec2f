import { afterEach, expect, test, vi } from 'vitest';
import { listener_EventEmitter } from '@/constants/hkEvents';
import { eventBus } from '@/utils/eventBus';
import { HkAesUtil } from '../../utils/HkAesUtil';
import { signFrog, signToken } from '../../utils/hkToken';
import { changePWByOldPWActionStartCreate } from '../account/actions';
import {
  addNewUserAddressActionStartCreate,
  requstAddressListActionStartCreate,
  setUserDefaultAddressActionStartCreate,
} from '../address/actions';
import { hkAPIByForm } from '../api/hkAPI';
import { shoppingCartActions } from '../cart/actions';
import { testHkShop } from '../kit/testHkShop';
import {
  getTokenActionStartCreate,
  isHadExistActionStartCreate,
  loginActionStartCreate,
  registerByMobileActionStartCreate,
} from '../login/actions';
import { getHkLoginRandomStringStart, hkLoginWithMainlandStart } from '../mainlandLogin/actions';
import { getUserOrderNumGroupActionStartCreate } from '../orderNumGroup/actions';
import {
  checkImageCodeStartAction,
  getImageCodeStartAction,
  getValidateResultActionStartCreate,
  requstCodeByMobileActionStartCreate,
  requstIamgeCodeActionStartCreate,
  requstLoginCodeByMobileActionCountdownCreate,
  requstLoginCodeByMobileActionResetCreate,
  requstLoginCodeByMobileActionStartCreate,
} from '../verifyCode/actions';
import type { HKSession } from './types';
import { userBaseInfoUtil } from './userBaseInfoUtil';

const shop = testHkShop();
const { call, callPair, state } = shop;
const MOBILE = '13800138000';

const stored = () => new Promise<HKSession | null>(userBaseInfoUtil.getUserBaseInfo);
const save = (session: HKSession) => new Promise(done => userBaseInfoUtil.push(session, done));
const loadCounters = () =>
  new Promise(callBack => shop.dispatch(getUserOrderNumGroupActionStartCreate({ callBack })));
const lastCode = async () => (await shop.outbox()).at(-1)!.code;

afterEach(() => void vi.restoreAllMocks());

test('a password login yields a token that opens the account under any nonce', async () => {
  const { config } = await hkAPIByForm.login({ userName: MOBILE, password: 'grape-2026' });
  const session = await shop.logIn();
  expect(config?.data).toBe(`userName=${MOBILE}&password=grape-2026&redirect=null&plat=app&`);
  await shop.setToken(session);
  await loadCounters();
  expect(state().UserLoginBaseInfoStore).toMatchObject({
    loginState: true,
    ResultData: { username: MOBILE },
  });
  expect(state().userOrderNumGroupStore.ResultData).toMatchObject({
    CartNum: 13,
    NotPay: 3,
    ToConfirmFutureNum: 0,
    ToConfirmOverseaNum: 2,
    DepositNum: 2,
  });
});

test('a wrong password and a wrongly signed ticket are refused', async () => {
  const logIn = (password: string) =>
    call(loginActionStartCreate, { params: { userName: MOBILE, password } });
  expect(await logIn('a&b=c')).toEqual({ code: 10002, message: '账号或密码错误' });
  const params = signFrog({ ...(await logIn('grape-2026')).object!, secretKey: 'other' });
  expect(await call(getTokenActionStartCreate, { params })).toEqual({
    code: 10002,
    message: '验证信息失败，请重新登录',
  });
});

test('a mainland member’s secret counts once', async () => {
  const text = (await callPair(getHkLoginRandomStringStart, { mobile: MOBILE })).object!;
  const sign = HkAesUtil.getLoginSecret(MOBILE, text);
  expect((await callPair(hkLoginWithMainlandStart, { sign })).object?.loginSubject.username).toBe(MOBILE);
  expect((await callPair(hkLoginWithMainlandStart, { sign })).code).toBe(10002);

  expect((await callPair(getHkLoginRandomStringStart, { mobile: '13900000000' })).code).toBe(10002);
  await shop.fault({ path: 'getLoginSecret', drop: true });
  await expect(callPair(getHkLoginRandomStringStart, { mobile: MOBILE })).rejects.toBe('网络请求出错,请重试');
});

test('a refused signature ends the stored session that it belongs to, and no newer one', async () => {
  const heard = vi.fn();
  const listener = eventBus.on(listener_EventEmitter.setToken, heard);
  const session = await shop.logIn();
  await save({ ...session, authToken: 'newer' });
  await shop.setToken(session, { ...signToken(session), signature: 'forged' });
  expect(await loadCounters()).toMatchObject({ code: 10002, message: '无效的认证信息' });
  expect(await stored()).toMatchObject({ authToken: 'newer' });
  expect(heard).not.toHaveBeenCalled();

  await save(session);
  await loadCounters();
  await expect.poll(() => heard.mock.calls.length).toBe(1);
  expect(await stored()).toBeNull();

  // The login is still set, as when the shop is closed: the next 401 emits the event again.
  await loadCounters();
  await expect.poll(() => heard.mock.calls.length).toBe(2);
  listener.remove();
});

test('a customer’s data goes with the login, and late responses don’t bring it back', async () => {
  const session = await shop.logIn();
  const loadCart = shoppingCartActions.getCartDataStart({ type: 'SPOT', isPage: false });
  const cart = () => state().shoppingCartStore.spotCart.cartModel.productList;
  await shop.run(loadCart, requstAddressListActionStartCreate());
  await shop.setToken(session);
  expect(cart()).toHaveLength(3);

  await shop.fault({ path: 'getLoginSubject', body: { result: true, subject: { username: null } } });
  await loadCounters();
  expect(cart()).toHaveLength(3);

  await shop.fault({ path: 'getShoppingCartListByType', delayMs: 200 });
  await shop.fault({ path: 'getLoginSubject', delayMs: 200 });
  shop.dispatch(loadCart);
  shop.dispatch(requstAddressListActionStartCreate());
  await expect.poll(() => shop.requests('getShoppingCartListByType')).toHaveLength(2);
  await shop.logOut();
  await shop.settle();
  expect([cart(), state().addressListStore.ResultData, state().UserLoginBaseInfoStore.loginState]).toEqual([
    [],
    [],
    false,
  ]);
});

test('a new customer passes the image, gets an SMS, registers and changes the password', async () => {
  const mobile = '13900001111';
  const passImage = async (code?: string) => {
    await shop.run(getImageCodeStartAction());
    const { codeSign } = state().imageCodeStore;
    return callPair(checkImageCodeStartAction, {
      code: code ?? (await lastCode()),
      codeSign,
      phoneNumber: mobile,
    });
  };
  await expect(passImage('0000')).rejects.toBe('图形验证码错误');
  await callPair(requstCodeByMobileActionStartCreate, { sign: await passImage(), codeType: 'register' });
  const params = { mobile, code: await lastCode(), password: 'p&ss#1+', isChinaMainland: true };
  expect((await call(registerByMobileActionStartCreate, { params })).code).toBe(10001);
  expect(await call(isHadExistActionStartCreate, { params: mobile })).toEqual({
    code: 10001,
    isHadExist: true,
  });

  await shop.logIn(mobile, params.password);
  const change = (oldPwd: string) =>
    call(changePWByOldPWActionStartCreate, { params: { oldPwd, newPwd: 'merlot-1' } });
  expect(await change('wrong')).toEqual({ code: 10002, object: '原密码错误' });
  expect((await change(params.password)).code).toBe(10001);
  await shop.settle();
  expect(state().UserLoginBaseInfoStore.loginState).toBe(true);
});

test('the resend countdown follows the clock, and a refused SMS starts none', async () => {
  const send = (mobile: string) =>
    callPair(requstLoginCodeByMobileActionStartCreate, { mobile, codeType: 'login' });
  const seconds = () => state().loginCodeByMobileStore.ResultData;
  await expect(send('13900000000')).rejects.toBe('该手机号尚未注册');
  expect(seconds()).toBe(0);

  await send(MOBILE);
  vi.spyOn(Date, 'now').mockReturnValue(state().loginCodeByMobileStore.startTime + 50_700);
  shop.dispatch(requstLoginCodeByMobileActionCountdownCreate());
  expect(seconds()).toBe(70);
  shop.dispatch(requstLoginCodeByMobileActionResetCreate());
  shop.dispatch(requstLoginCodeByMobileActionCountdownCreate());
  expect(seconds()).toBe(0);
});

test('a refused address isn’t reported as saved', async () => {
  await shop.logIn();
  const params = {
    appellation: '先生',
    accountName: '何小姐',
    mobilePhone: '123',
    localArea: '',
    postalAddress: '香港特别行政区广东道1号',
  };
  expect(await call(addNewUserAddressActionStartCreate, { params })).toEqual({
    code: 10002,
    data: '手机号码有误',
  });
  expect(await call(setUserDefaultAddressActionStartCreate, { params: { id: 1 } })).toEqual({
    code: 10002,
    message: '收货地址不存在',
  });

  await call(addNewUserAddressActionStartCreate, { params: { ...params, mobilePhone: '61112222' } });
  await shop.run(requstAddressListActionStartCreate());
  expect(state().addressListStore.ResultData.map(({ accountName }) => accountName)).toEqual([
    '陈嘉明',
    '李婉仪',
    '何小姐',
  ]);
});

test('the older captcha accepts only the digits of its picture', async () => {
  await shop.run(requstIamgeCodeActionStartCreate());
  const validateCodeEncrypt = state().iamgeCodeStore.validateCodeEncrypt!;
  const check = async (validateCode: string) =>
    (await call(getValidateResultActionStartCreate, { params: { validateCode, validateCodeEncrypt } }))
      .result;
  expect([await check('none'), await check((await lastCode())!)]).toEqual([false, true]);
});
