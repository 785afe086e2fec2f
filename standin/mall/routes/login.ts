import { randomInt } from 'node:crypto';
import { ScanningLoginStates } from '@/constants/enums';
import type { SmsCodeSent } from '@/store/login/actions';
import type { LoginSecrets, OneKeyLogin, ScanningLogin } from '@/store/login/records';
import { memberApi, refuse, shopApi } from '../../routing';
import { perShop, type Shop } from '../../shop';

const state = perShop(() => ({
  /** The newest code of each mobile number; each is good for one login. */
  smsCodes: new Map<string, string>(),
  /** Codes on computer screens that a member has confirmed or refused. */
  answeredScans: new Set<string>(),
}));

const useSmsCode = (shop: Shop, mobile: string, code: string) => {
  const { smsCodes } = state(shop);
  if (!code || smsCodes.get(mobile) !== code) refuse('短信验证码错误或已过期');
  smsCodes.delete(mobile);
};

export default [
  shopApi<{ userName: string; password: string }>(
    '/Account/AppApiLogin',
    ({ body, shop }): LoginSecrets => {
      const member = shop.member(body.userName);
      if (!member?.password || member.password !== body.password) return refuse('用户名或密码错误');
      return shop.signIn(member);
    },
    { signed: ({ userName, password }) => userName + password },
  ),

  shopApi<{ newMobile: string }>(
    '/Account/AppApiSendSmsCode',
    ({ body: { newMobile }, shop }): SmsCodeSent => {
      if (!/^1\d{10}$/.test(newMobile)) refuse('手机号格式不正确');
      const code = String(randomInt(100_000, 1_000_000));
      state(shop).smsCodes.set(newMobile, code);
      shop.send({
        to: newMobile,
        kind: 'sms',
        code,
        text: `【澄醴阁】您的验证码是${code}，10分钟内有效。请勿告诉他人。`,
      });
      return { type: shop.member(newMobile) ? 'login' : 'register' };
    },
    { signed: ({ newMobile }) => newMobile },
  ),

  shopApi<{ mobilePhone: string; smsCode: string }>(
    '/Account/AppApiSmsCodeLogin',
    ({ body: { mobilePhone, smsCode }, shop }): LoginSecrets => {
      const member = shop.member(mobilePhone) ?? refuse('该手机号尚未注册，请先获取验证码');
      useSmsCode(shop, mobilePhone, smsCode);
      return shop.signIn(member);
    },
    { signed: ({ mobilePhone }) => mobilePhone },
  ),

  shopApi<{ userName: string; validCode: string }>(
    '/Account/Reg',
    ({ body: { userName, validCode }, shop }): LoginSecrets => {
      if (shop.member(userName)) refuse('该手机号已注册');
      useSmsCode(shop, userName, validCode);
      return shop.signIn(shop.register(userName));
    },
    { signed: ({ userName }) => userName },
  ),

  shopApi<OneKeyLogin>(
    '/Account/AppApiOnekeyLogin',
    ({ body: { token }, shop }): LoginSecrets => {
      // A real carrier would look the number up; here it is part of the token.
      const [, mobile] = /^carrier-(1\d{10})$/.exec(token) ?? refuse('本机号码校验失败');
      return shop.signIn(shop.member(mobile!) ?? shop.register(mobile!));
    },
    { signed: ({ token, timestamp }) => `${token}${timestamp}` },
  ),

  memberApi<ScanningLogin>('/Account/ScanLogin', ({ body, member, shop }) => {
    const { answeredScans } = state(shop);
    if (body.userName !== member.UserName) refuse('登录信息不一致，请重新登录');
    if (!body.token || answeredScans.has(body.token)) refuse('二维码已失效，请刷新后重新扫描');
    if (body.state !== ScanningLoginStates.SCANNING) answeredScans.add(body.token);
  }),
];
