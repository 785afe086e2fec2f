import { hkSignatureLabels } from '@/config/settings';
import type { HKApiResponse } from '@/store/api/records';
import { md5 } from '../crypto';
import { orRefusal, type Route, type RouteRequest, refuse } from '../routing';
import { perShop } from '../shop';
import { HkShop } from './HkShop';
import { seedAccounts } from './seed/accounts';
import { seedCoupons } from './seed/coupons';
import { seedHkProducts } from './seed/products';
import type { Account } from './types';

type Method = Route['method'];
type Handler<Request> = (request: Request) => unknown;
export type HkRequest<Body = Record<string, unknown>> = RouteRequest<Body> & { hk: HkShop };
export type AccountRequest<Body = Record<string, unknown>> = HkRequest<Body> & { account: Account };

interface Options {
  /** The handler's result is the whole body. This makes the body of a refusal. */
  bare?: (message: string) => unknown;
}

const hkShop = perShop(shop => {
  const hk = new HkShop(seedHkProducts(shop), seedCoupons());
  seedAccounts(hk);
  return hk;
});

const refusal = (message: string): HKApiResponse => ({ code: 10002, message });
export const bare = { bare: refusal };
/** For bodies that report success in `operator`. */
export const bareOperator = { bare: (errorMsg: string) => ({ operator: false, errorMsg }) };

/** An operation of the Hong Kong shop: what the handler returns is sent as `object`. */
export const hkApi = <Body = Record<string, unknown>>(
  method: Method,
  path: string,
  handler: Handler<HkRequest<Body>>,
  { bare }: Options = {},
): Route => ({
  host: 'hkWeb',
  method,
  path: `/hkshop${path}`,
  handler: orRefusal(async request => {
    const object = await handler({ ...(request as RouteRequest<Body>), hk: hkShop(request.shop) });
    return bare ? object : ({ code: 10001, object, message: '' } satisfies HKApiResponse);
  }, bare ?? refusal),
});

export const INVALID_TOKEN = '无效的认证信息';

/** Like `hkApi`, for customers who are logged in. */
export const hkAccountApi = <Body = Record<string, unknown>>(
  method: Method,
  path: string,
  handler: Handler<AccountRequest<Body>>,
  options?: Options,
) =>
  hkApi<Body>(
    method,
    path,
    request => handler({ ...request, account: accountOf(request) ?? refuse(INVALID_TOKEN) }),
    options,
  );

/** The caller's account. The token must be known, and signed with its key. */
export const accountOf = ({ headers, hk }: Pick<HkRequest, 'headers' | 'hk'>): Account | undefined => {
  const authToken = String(headers['x-vorn-authtoken']);
  const session = hk.sessions.get(authToken);
  const labels = hkSignatureLabels;
  const signed = [session?.secretKey, labels.authToken, authToken, labels.nonce, headers['x-vorn-nonce']];
  return md5(signed.join('')) === headers['x-vorn-signature'] ? session?.account : undefined;
};
