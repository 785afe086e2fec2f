import { createHash } from 'node:crypto';
import type { IncomingHttpHeaders } from 'node:http';
import { type hosts, requestSalt } from '@/config/settings';
import type { HKApiResponse, MainlandShopResult } from '@/store/api/records';
import type { Member, Shop } from './shop';
import { layout, type Page } from './web/layout';

export type HostKind = keyof typeof hosts;

/** What a handler gets. Form fields and JSON bodies both arrive as `body`. */
export interface Ask<Body = Record<string, unknown>> {
  body: Body;
  query: Record<string, string>;
  /** The named pieces of the path: `/order/:id`. */
  params: Record<string, string>;
  headers: IncomingHttpHeaders;
  shop: Shop;
  /** Who is logged in, by the token headers or, on web pages, by the cookies. */
  member?: Member;
}
type Answer<Given> = (ask: Given) => unknown;
type MemberAsk<Body> = Ask<Body> & { member: Member };

export interface Route {
  host: HostKind;
  method: 'GET' | 'POST';
  path: string;
  /** Travels as JSON, unless it is a `Content`. */
  answer: (ask: Ask) => unknown;
}

/** An answer that isn't JSON. */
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
 * The server says no: `refuse('密码错误')` in a handler ends it with that message. An API writes it into its envelope,
 * with HTTP 200 unless told otherwise; any other address answers with an HTTP error.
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
  /** The answer is the whole body, without the envelope around it. */
  bare?: boolean;
}

/** An operation of the main shop API: what the handler returns travels as `ResultData`. */
export const shopApi = <Body>(
  path: string,
  answer: Answer<Ask<Body>>,
  { signed, bare }: ShopApiOptions<Body> = {},
): Route => ({
  host: 'appApi',
  method: 'POST',
  path,
  answer: orRefusal(
    async anyAsk => {
      const ask = anyAsk as Ask<Body>; // Each operation names the body that its client sends.
      if (signed && signature(signed(ask.body)) !== anyAsk.body.md5Code) refuse('签名错误');
      const result = await answer(ask);
      return bare ? result : shopResult({ ResultData: result });
    },
    message => shopResult({ ResultState: false, ResultCode: 500, ResultMessage: message }),
  ),
});

/** Like `shopApi`, for members alone. */
export const memberApi = <Body>(
  path: string,
  answer: Answer<MemberAsk<Body>>,
  options?: ShopApiOptions<Body>,
): Route =>
  shopApi<Body>(
    path,
    ask => answer({ ...ask, member: ask.member ?? refuse('登录已失效，请重新登录') }),
    options,
  );

const shopResult = (fields: Partial<MainlandShopResult>): MainlandShopResult => ({
  ResultState: true,
  ResultCode: 200,
  ResultMessage: '',
  ...fields,
});

/** An address of any other service; the answer is the whole body. */
export const service = <Body>(
  host: HostKind,
  method: Route['method'],
  path: string,
  answer: Answer<Ask<Body>>,
): Route => ({ host, method, path, answer: answer as Route['answer'] });

/** An operation of the Hong Kong shop: what the handler returns travels as `object`. */
export const hkApi = <Body>(
  path: string,
  answer: Answer<Ask<Body>>,
  { method = 'POST', bare }: { method?: Route['method']; bare?: boolean } = {},
): Route => ({
  host: 'hkWeb',
  method,
  path: `/hkshop${path}`,
  answer: orRefusal(
    async ask => {
      const object = await answer(ask as Ask<Body>);
      return bare ? object : ({ code: 10001, object, message: '' } satisfies HKApiResponse);
    },
    message => ({ code: 10002, message }) satisfies HKApiResponse,
  ),
});

/** Writes a refusal into the envelope in which the server's callers look for it. */
const orRefusal =
  (answer: Route['answer'], envelope: (message: string) => unknown): Route['answer'] =>
  async ask => {
    try {
      return await answer(ask);
    } catch (error) {
      if (!(error instanceof Refusal)) throw error;
      return new Content(jsonType, JSON.stringify(envelope(error.message)), 0, error.httpStatus);
    }
  };

/** A web page of the shop, drawn inside the common layout. */
export const page = (host: HostKind, path: string, answer: (ask: Ask) => Page | Promise<Page>): Route => ({
  host,
  method: 'GET',
  path,
  answer: async ask => new Content('text/html; charset=utf-8', layout(host, await answer(ask))),
});

const md5 = (text: string) => createHash('md5').update(text).digest('hex');
export const signature = (text: string, salt = requestSalt) => md5(text + salt).toUpperCase();
