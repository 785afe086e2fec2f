import { createCipheriv } from 'node:crypto';
import type { CabinetApiResponse } from '@/appModules/cabinetShared/store/createCabinetClient';
import { cabinetAuth } from '@/config/settings';
import { decrypt } from '../crypto';
import type { Route, RouteRequest } from '../routing';
import type { Shop } from '../shop';
import { type Cabinet, cabinetsOf } from './cabinets';

class CabinetRefusal extends Error {
  constructor(
    message: string,
    readonly code: number,
  ) {
    super(message);
  }
}

/** Rejects the request inside the envelope. 501 has a meaning for each operation; 502 is a foreign cabinet. */
export const decline = (message: string, code = 500): never => {
  throw new CabinetRefusal(message, code);
};

export const encipher = (text: string) => {
  const cipher = createCipheriv('aes-128-ecb', cabinetAuth.cipherKey, null);
  return cipher.update(text, 'utf8', 'base64') + cipher.final('base64');
};

/** The two parts of a token, or none when it wasn't made with our key. */
export const decipher = (token: unknown) => decrypt(cabinetAuth.cipherKey, String(token))?.split('&') ?? [];

/** A page whose total stands beside `resultData`. */
export class CountedRows<Row> {
  constructor(
    readonly rows: Row[],
    readonly count: number,
  ) {}
}

/** Form fields arrive as text, whatever the app's types say. */
export type Fields<Names extends string> = Partial<Record<Names, string>>;

type Handler<Request> = (request: Request) => unknown;

/** An operation that needs the app's token only. A GET's query arrives as `body`. */
export const openApi = <Body>(
  path: string,
  handler: Handler<RouteRequest<Body>>,
  method: Route['method'] = 'POST',
): Route => ({
  host: 'cabinetApi',
  method,
  path: `/api${path}`,
  async handler(request): Promise<CabinetApiResponse> {
    try {
      const [prefix, time = ''] = decipher(request.headers.authheaderkey);
      if (prefix !== cabinetAuth.tokenPrefix || !/^\d{13}$/.test(time)) decline('接口验证失败', 401);
      const body = (method === 'GET' ? request.query : request.body) as Body;
      const result = await handler({ ...request, body });
      const data =
        result instanceof CountedRows
          ? { resultData: result.rows, count: result.count }
          : { resultData: result ?? null };
      return { resultState: true, resultCode: 200, resultMessage: '', resultMsg: '', ...data };
    } catch (error) {
      if (!(error instanceof CabinetRefusal)) throw error;
      const { code: resultCode, message } = error;
      return { resultState: false, resultCode, resultMessage: message, resultMsg: message, resultData: null };
    }
  },
});

type UserRequest<Body> = RouteRequest<Body> & { userName: string; cabinetId: string };

/** An operation that needs `CurrUserHeaderKey`, which names the user and their current cabinet, if any. */
export const userApi = <Body>(path: string, handler: Handler<UserRequest<Body>>, method?: Route['method']) =>
  openApi<Body>(
    path,
    request => {
      const [userName, cabinetId] = decipher(request.headers.curruserheaderkey);
      if (cabinetId === undefined || userName !== (request.headers.uid ?? ''))
        return decline('用户验证失败', 401);
      return handler({ ...request, userName, cabinetId });
    },
    method,
  );

/** The user's cabinet with this id or code. */
export const ownCabinet = (shop: Shop, userName: string, idOrCode: unknown): Cabinet =>
  cabinetsOf(shop).find(
    ({ id, code, owner }) => owner === userName && [String(id), code].includes(String(idOrCode)),
  ) ?? decline('当前酒柜已被其他用户绑定', 502);

/** An operation on the current cabinet. Token, header and body must all name the same one. */
export const cabinetApi = <Body>(
  path: string,
  handler: Handler<UserRequest<Body> & { cabinet: Cabinet }>,
  method?: Route['method'],
) =>
  userApi<Body & Fields<'cabinetId' | 'cabinetCode'>>(
    path,
    request => {
      const { shop, userName, cabinetId, headers, body } = request;
      const cabinet = ownCabinet(shop, userName, cabinetId);
      const isSame =
        headers.cabinetid === cabinetId &&
        String(body.cabinetId ?? cabinetId) === cabinetId &&
        (body.cabinetCode ?? cabinet.code) === cabinet.code;
      if (!isSame) decline('酒柜验证失败', 502);
      return handler({ ...request, cabinet });
    },
    method,
  );

export const requireOnline = (cabinet: Cabinet) => {
  if (!cabinet.isOnLine || cabinet.standBy) decline('酒柜已离线，请检查酒柜网络');
};
