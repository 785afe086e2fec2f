import type { IncomingHttpHeaders } from 'node:http';
import { type hosts, requestSalt } from '@/config/settings';
import type { MainlandShopResult } from '@/store/api/records';
import { md5 } from './crypto';
import type { Member, Shop } from './shop';
import { layout, type Page } from './web/layout';

export type HostKind = keyof typeof hosts;

/** What a handler gets. Form fields and JSON bodies both arrive as `body`. */
export interface RouteRequest<Body = Record<string, unknown>> {
  body: Body;
  query: Record<string, string>;
  /** Path parameters: `/order/:id`. */
  params: Record<string, string>;
  headers: IncomingHttpHeaders;
  shop: Shop;
  /** Who is logged in, by the token headers or, on web pages, by the cookies. */
  member?: Member;
}
type Handler<Request> = (request: Request) => unknown;
type MemberRequest<Body> = RouteRequest<Body> & { member: Member };

export interface Route {
  host: HostKind;
  method: 'GET' | 'POST';
  path: string;
  /** The result is sent as JSON, unless it is a `Content`. */
  handler: (request: RouteRequest) => unknown;
}

/** A response that isn't JSON. */
export class Content {
  constructor(
    readonly type: string,
    readonly data: string | Buffer,
    /** How long a browser may keep it. */
    readonly maxAgeSeconds = 0,
    readonly httpStatus = 200,
  ) {}
}
export const jsonType = 'application/json; charset=utf-8';

/**
 * Rejects the request with a message. An API writes it into its envelope,
 * with HTTP 200 unless told otherwise; any other route responds with an HTTP error.
 */
export const refuse = (message: string, httpStatus?: number): never => {
  throw new Refusal(message, httpStatus);
};
class Refusal extends Error {
  readonly statusCode: number;
  constructor(
    message: string,
    readonly httpStatus?: number,
  ) {
    super(message);
    this.statusCode = httpStatus ?? 403;
  }
}

interface ShopApiOptions<Body> {
  /** The text that the request's `md5Code` signs; a wrong code is refused. */
  signed?: (body: Body) => string;
  /** The handler's result is the whole body, without the envelope. */
  bare?: boolean;
}

/** An operation of the main shop API: what the handler returns is sent as `ResultData`. */
export const shopApi = <Body>(
  path: string,
  handler: Handler<RouteRequest<Body>>,
  { signed, bare }: ShopApiOptions<Body> = {},
): Route => ({
  host: 'appApi',
  method: 'POST',
  path,
  handler: orRefusal(
    async untyped => {
      const request = untyped as RouteRequest<Body>; // Each operation names the body that its client sends.
      if (signed && signature(signed(request.body)) !== untyped.body.md5Code) refuse('签名错误');
      const result = await handler(request);
      return bare ? result : shopResult({ ResultData: result });
    },
    message => shopResult({ ResultState: false, ResultCode: 500, ResultMessage: message }),
  ),
});

/** Like `shopApi`, for members only. */
export const memberApi = <Body>(
  path: string,
  handler: Handler<MemberRequest<Body>>,
  options?: ShopApiOptions<Body>,
): Route =>
  shopApi<Body>(
    path,
    request => handler({ ...request, member: request.member ?? refuse('登录已失效，请重新登录') }),
    options,
  );

const shopResult = (fields: Partial<MainlandShopResult>): MainlandShopResult => ({
  ResultState: true,
  ResultCode: 200,
  ResultMessage: '',
  ...fields,
});

/** A route of any other service; the handler's result is the whole body. */
export const service = <Body>(
  host: HostKind,
  method: Route['method'],
  path: string,
  handler: Handler<RouteRequest<Body>>,
): Route => ({ host, method, path, handler: handler as Route['handler'] });

/** Writes a refusal into the envelope in which the server's callers look for it. */
export const orRefusal =
  (handler: Route['handler'], envelope: (message: string) => unknown): Route['handler'] =>
  async request => {
    try {
      return await handler(request);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return new Content(jsonType, JSON.stringify(envelope(error.message)), 0, error.httpStatus);
    }
  };

/** A web page of the shop, rendered inside the common layout. */
export const page = (
  host: HostKind,
  path: string,
  handler: (request: RouteRequest) => Page | Promise<Page>,
): Route => ({
  host,
  method: 'GET',
  path,
  handler: async request => new Content('text/html; charset=utf-8', layout(host, await handler(request))),
});

export const signature = (text: string, salt = requestSalt) => md5(text + salt).toUpperCase();
