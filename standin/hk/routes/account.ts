import { createDecipheriv, createHash, randomBytes } from 'node:crypto';
import type { HomeAd } from '@/appModules/hkShop/store/home/actions';
import type { OrderNumGroup } from '@/appModules/hkShop/store/orderNumGroup/actions';
import type { HKSession, LoginSubject } from '@/appModules/hkShop/store/session/actions';
import { hkLoginKey, hkSignatureLabels } from '@/config/settings';
import { bannerPicture } from '../../pictures/addresses';
import { hkApi, type RouteRequest, refuse } from '../../routing';
import { perShop } from '../../shop';

interface Account {
  subject: LoginSubject;
  counts: OrderNumGroup;
}

const state = perShop(() => ({
  /** One-time texts by mobile number. */
  texts: new Map<string, string>(),
  accounts: new Map<string, Account>(),
  sessions: new Map<string, { secretKey: string; account: Account }>(),
}));

/** Whose request this is: the token has to be known and signed with the key that came with it. */
const accountOf = ({ headers, shop }: Pick<RouteRequest, 'headers' | 'shop'>): Account | undefined => {
  const authToken = String(headers['x-vorn-authtoken']);
  const session = state(shop).sessions.get(authToken);
  if (!session) return undefined;
  const { authToken: first, nonce: second } = hkSignatureLabels;
  const signed = [session.secretKey, first, authToken, second, headers['x-vorn-nonce']].join('');
  const signature = createHash('md5').update(signed).digest('hex');
  return signature === headers['x-vorn-signature'] ? session.account : undefined;
};

const invalidToken = '无效的认证信息';

/** An operation of the Hong Kong shop for customers who are logged in there. */
export const hkMemberApi = <Body>(
  path: string,
  handler: (request: RouteRequest<Body> & { account: Account }) => unknown,
  options?: Parameters<typeof hkApi>[2],
) =>
  hkApi<Body>(
    path,
    request => handler({ ...request, account: accountOf(request) ?? refuse(invalidToken) }),
    options,
  );

const getLoginSecret = ({ query: { mobile = '' }, shop }: RouteRequest) => {
  if (!shop.members.some(({ UserName }) => UserName === mobile)) refuse('用户不存在');
  const text = randomBytes(12).toString('hex');
  state(shop).texts.set(mobile, text);
  return text;
};

const secretLogin = ({ query: { sign = '' }, shop }: RouteRequest): HKSession => {
  const { texts, accounts, sessions } = state(shop);
  const [mobile = '', text] = decipher(sign).split('-');
  if (!text || texts.get(mobile) !== text) refuse('登录信息已失效');
  texts.delete(mobile);

  const account = accounts.get(mobile) ?? openAccount(mobile);
  accounts.set(mobile, account);
  const authToken = randomBytes(16).toString('hex');
  const secretKey = randomBytes(16).toString('hex');
  sessions.set(authToken, { secretKey, account });
  return { authToken, secretKey, loginSubject: account.subject };
};

const decipher = (sign: string) => {
  try {
    const aes = createDecipheriv('aes-128-ecb', hkLoginKey, null);
    return aes.update(sign, 'base64', 'utf8') + aes.final('utf8');
  } catch {
    return '';
  }
};

const openAccount = (mobile: string): Account => ({
  subject: { username: mobile, account: { accountRankType: 'NORMAL', email: '', availableCashLimit: 0 } },
  counts: { CartNum: 2, CouponNum: 3, CodeNum: 1, NotPay: 1, Paid: 1, Shipped: 1 },
});

const homeAds: HomeAd[] = [
  {
    appPicUrl: bannerPicture(750, 400, {
      eyebrow: '香港现货',
      title: '左岸列级名庄',
      text: '香港仓直发，三日可提',
      theme: 'wine',
    }),
    appRnUrl: 'topic|Bordeaux',
  },
  {
    appPicUrl: bannerPicture(750, 400, {
      eyebrow: '波尔多直购',
      title: '酒庄到香港',
      text: '原箱原瓶，整箱更优',
      theme: 'sea',
    }),
    appRnUrl: 'oversea',
  },
];

export default [
  hkApi('/getLoginSecret', getLoginSecret),
  hkApi('/SecretLogin', secretLogin),
  hkApi(
    '/web/getLoginSubject',
    request => {
      const account = accountOf(request);
      if (!account) throw Object.assign(new Error(invalidToken), { statusCode: 401 });
      return { result: true, subject: account.subject };
    },
    { bare: true },
  ),
  hkMemberApi('/web/account/getOrderNumGroup', ({ account }) => account.counts, { method: 'GET' }),
  hkApi('/IndexPage/getAllIndexPage', () => homeAds, { method: 'GET', bare: true }),
];
