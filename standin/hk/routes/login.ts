import { randomBytes, randomInt } from 'node:crypto';
import type { LoginTicket, TokenReply } from '@/appModules/hkShop/store/login/types';
import type { HKOperatorReply } from '@/appModules/hkShop/store/newOrder/types';
import type { HKSession, SubjectReply } from '@/appModules/hkShop/store/session/types';
import type { OlderImageCode } from '@/appModules/hkShop/store/verifyCode/types';
import { hkLoginKey, hkSignatureLabels } from '@/config/settings';
import { decrypt, md5 } from '../../crypto';
import { refuse } from '../../routing';
import { perShop, type Shop } from '../../shop';
import { checkedPassword, subjectOf } from '../account';
import type { HkShop } from '../HkShop';
import { accountOf, bare, bareOperator, type HkRequest, hkApi, INVALID_TOKEN } from '../routing';
import type { Account } from '../types';
import { isPhoneNumber } from '../units';

/** Each of these can be used once. */
const oneTime = perShop(() => ({
  /** By mobile number. */
  loginTexts: new Map<string, string>(),
  /** By frog. */
  tickets: new Map<string, { secretKey: string; account: Account }>(),
  /** The characters of an image, by its sign. */
  images: new Map<string, string>(),
  /** The number that has passed the image, by the sign for its SMS. */
  smsSigns: new Map<string, string>(),
  /** By purpose and number. */
  smsCodes: new Map<string, string>(),
}));

const takeFrom = <Value>(values: Map<string, Value>, key = '') => {
  const value = values.get(key);
  values.delete(key);
  return value;
};

const secret = () => randomBytes(16).toString('hex');
const fourDigits = () => String(randomInt(1000, 10_000));

const openSession = (hk: HkShop, account: Account, secretKey = secret()): HKSession => {
  const authToken = secret();
  hk.sessions.set(authToken, { secretKey, account });
  return { authToken, secretKey, loginSubject: subjectOf(account) };
};

const issueTicket = (shop: Shop, account: Account): LoginTicket => {
  const ticket = { secretKey: secret(), frog: secret() };
  oneTime(shop).tickets.set(ticket.frog, { secretKey: ticket.secretKey, account });
  return ticket;
};

const decipher = (sign: string) => decrypt(hkLoginKey, sign) ?? '';

const sendSms = ({ shop, hk }: HkRequest, to = '', purpose = '') => {
  if (!/^1\d{10}$/.test(to)) refuse('请输入内地手机号码');
  if (purpose === 'register' && hk.account(to)) refuse('该手机号已被注册');
  if (purpose !== 'register' && !hk.account(to)) refuse('该手机号尚未注册');
  const code = fourDigits();
  oneTime(shop).smsCodes.set(`${purpose} ${to}`, code);
  shop.send({ to, kind: 'sms', code, text: `【澄醴阁香港】您的验证码是${code}，请勿告诉他人。` });
};

const redeemSmsCode = (shop: Shop, purpose: string, mobile?: string, code?: string) => {
  const { smsCodes } = oneTime(shop);
  if (!code || smsCodes.get(`${purpose} ${mobile}`) !== code) refuse('验证码错误');
  smsCodes.delete(`${purpose} ${mobile}`);
};

/** Tests can't read the picture, so its characters go into the outbox too. */
const drawImageCode = async (shop: Shop) => {
  const [code, codeSign] = [fourDigits(), secret()];
  const digits = [...code].map(
    (digit, index) =>
      `<text transform="translate(${26 + index * 40} 58) rotate(${randomInt(-16, 16)})">${digit}</text>`,
  );
  const drawing = `<svg xmlns="http://www.w3.org/2000/svg" width="200" height="80" font-family="sans-serif" font-size="48" fill="#6b2233"><rect width="200" height="80" fill="#f4eee6"/>${digits.join('')}<path d="M0 52Q60 14 110 44T200 30" fill="none" stroke="#b08d57" stroke-width="2"/></svg>`;
  const { default: sharp } = await import('sharp');
  const img = (await sharp(Buffer.from(drawing)).png().toBuffer()).toString('base64');
  oneTime(shop).images.set(codeSign, code);
  shop.send({ to: 'hkImageCode', kind: 'mail', code, text: `图形验证码 ${code}` });
  return { img, codeSign };
};

/** A mistyped code leaves the image valid, since the page keeps showing it. */
const isImageCode = (shop: Shop, sign = '', code?: string) => {
  const { images } = oneTime(shop);
  return !!code && images.get(sign) === code && images.delete(sign);
};

export default [
  hkApi('POST', '/getLoginSecret', ({ query: { mobile = '' }, shop }) => {
    if (!shop.member(mobile)) refuse('用户不存在');
    const text = secret();
    oneTime(shop).loginTexts.set(mobile, text);
    return text;
  }),
  hkApi('POST', '/SecretLogin', ({ query: { sign = '' }, shop, hk }) => {
    const [mobile = '', text] = decipher(sign).split('-');
    const { loginTexts } = oneTime(shop);
    if (!text || loginTexts.get(mobile) !== text) refuse('登录信息已失效');
    loginTexts.delete(mobile);
    return openSession(hk, hk.account(mobile) ?? hk.openAccount(mobile));
  }),

  hkApi('POST', '/appLogin', ({ body, shop, hk }) => {
    const account = hk.account(body.userName);
    return account?.password && account.password === body.password
      ? issueTicket(shop, account)
      : refuse('账号或密码错误');
  }),
  hkApi<{ username: string; code: string }>('POST', '/messageLogin', ({ body, shop, hk }) => {
    redeemSmsCode(shop, 'login', body.username, body.code);
    return issueTicket(shop, hk.account(body.username) ?? refuse('该手机号尚未注册'));
  }),
  hkApi<{ frog: string; signature: string }>(
    'POST',
    '/get-token',
    ({ body: { frog, signature }, shop, hk }): Partial<TokenReply> => {
      const { secretKey, account } = takeFrom(oneTime(shop).tickets, frog) ?? refuse('登录信息已失效');
      if (signature !== md5(secretKey + hkSignatureLabels.frog + frog)) refuse('签名错误');
      const { authToken, loginSubject } = openSession(hk, account, secretKey);
      return { authToken, loginSubject };
    },
    bare,
  ),
  hkApi(
    'POST',
    '/web/getLoginSubject',
    (request): SubjectReply => ({
      result: true,
      subject: subjectOf(accountOf(request) ?? refuse(INVALID_TOKEN, 401)),
    }),
    bare,
  ),

  hkApi('GET', '/image/getCode', ({ shop }) => drawImageCode(shop)),
  hkApi('GET', '/image/verifyCode', ({ query, shop }) => {
    if (!isImageCode(shop, query.codeSign, query.code)) refuse('图形验证码错误');
    const sign = secret();
    oneTime(shop).smsSigns.set(sign, query.number ?? '');
    return sign;
  }),
  hkApi(
    'GET',
    '/image/code',
    async ({ shop }): Promise<OlderImageCode[]> => {
      const { img, codeSign } = await drawImageCode(shop);
      return [{ imageCode: img, validateCodeEncrypt: codeSign }];
    },
    bare,
  ),
  hkApi(
    'GET',
    '/image/getValidateResult',
    ({ query, shop }) => isImageCode(shop, query.validateCodeEncrypt, query.validateCode),
    bare,
  ),

  hkApi('GET', '/register/ishadexist', ({ query, hk }) => !!hk.account(query.username), bare),
  hkApi('GET', '/register/sendCodeToMobile', request => sendSms(request, request.query.mobile, 'login')),
  // The sign stays valid, so that the code can be sent again.
  hkApi('GET', '/register/sendMoblieVerifyCodeBySign', request => {
    const { sign = '', codeType } = request.query;
    sendSms(request, oneTime(request.shop).smsSigns.get(sign) ?? refuse('请重新输入图形验证码'), codeType);
  }),
  hkApi('GET', '/register/mobileRegister', ({ query: { mobile = '', code, password }, shop, hk }) => {
    if (!isPhoneNumber(mobile)) refuse('手机号码有误');
    if (hk.account(mobile)) refuse('该手机号已被注册');
    const checked = checkedPassword(password);
    if (mobile.length === 11) redeemSmsCode(shop, 'register', mobile, code);
    hk.openAccount(mobile, checked);
  }),
  hkApi(
    'GET',
    '/register/findPasswordByMobile',
    ({ query: { userName, code, pwd }, shop, hk }): HKOperatorReply => {
      const account = hk.account(userName) ?? refuse('该手机号尚未注册');
      const password = checkedPassword(pwd);
      redeemSmsCode(shop, 'findPassword', userName, code);
      account.password = password;
      return { operator: true };
    },
    bareOperator,
  ),
];
