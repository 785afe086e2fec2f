import { Readable } from 'node:stream';
import { setTimeout as sleep } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { findProducts } from './mall/catalogue';
import { channels, moreOfSeries } from './mall/seed/products';
import { refuse } from './routing';
import type { Shop } from './shop';

/** A fault for the next `times` requests whose host and path contain `path`. */
export interface Rule {
  path: string;
  times?: number;
  delayMs?: number;
  status?: number;
  body?: unknown;
  drop?: boolean;
  /** The request takes effect first; only its response is late, replaced or cut. */
  afterHandling?: boolean;
}

export interface Login {
  UserName: string;
  AccountId: number;
  Secret: string;
  Aun: string;
}

interface LoggedRequest {
  time: string;
  method: string;
  host: string;
  path: string;
  query: unknown;
  headers: unknown;
  body: unknown;
}

const MAX_LOGGED_REQUESTS = 5000;

/** Fault rules, the request log, and the `/_control` routes that people and tests reach them by. */
export const createControl = (shop: { current: () => Shop; reset: () => void }) => {
  let rules: (Rule & { hits: number })[] = [];
  let requests: LoggedRequest[] = [];
  const faultyResponses = new WeakMap<FastifyRequest, Rule>();

  return {
    /** Logs a request to one of the retailer's hosts and applies the first rule that matches it. */
    async intercept(request: FastifyRequest, reply: FastifyReply) {
      const [, host = '', path = ''] = /^\/_host\/([^/?]+)([^?]*)/.exec(request.originalUrl) ?? [];
      const { method, query, headers, body } = request;
      requests.push({ time: new Date().toISOString(), method, host, path, query, headers, body });
      if (requests.length > MAX_LOGGED_REQUESTS) requests.shift();

      const address = (host + path).toLowerCase();
      const rule = rules.find(
        ({ path, hits, times = 1 }) => hits < times && address.includes(path.toLowerCase()),
      );
      if (!rule) return;
      rule.hits++;
      if (rule.afterHandling) return void faultyResponses.set(request, rule);
      if (rule.delayMs) await sleep(rule.delayMs, undefined, { ref: false });
      if (rule.drop) {
        reply.hijack();
        request.raw.socket.destroy();
      } else if (rule.status || rule.body !== undefined) {
        return reply.code(rule.status ?? 200).send(rule.body ?? {});
      }
    },

    /** Applies a rule with `afterHandling`. */
    async interceptResponse(request: FastifyRequest, reply: FastifyReply, payload: unknown) {
      const { delayMs, drop, status, body } = faultyResponses.get(request) ?? {};
      if (delayMs) await sleep(delayMs, undefined, { ref: false });
      if (drop) return Readable.from(brokenOff());
      if (!status && body === undefined) return payload;
      reply.code(status ?? 200);
      return JSON.stringify(body ?? {});
    },

    async routes(app: FastifyInstance) {
      // The log holds typed passwords, and the outbox login codes.
      app.addHook('onRequest', async request => {
        if (!isFromThisMachine(request)) refuse('The control routes serve this machine and this origin only');
      });
      app.post('/_control/reset', () => {
        rules = [];
        requests = [];
        shop.reset();
        return { ok: true };
      });
      app.post<{ Body: Rule | undefined }>('/_control/rules', ({ body }) => {
        if (typeof body?.path !== 'string' || !body.path) return refuse('A rule needs a path', 400);
        if (!body.delayMs && !body.drop && !body.status && body.body === undefined)
          refuse('A rule needs delayMs, status, body or drop', 400);
        rules.push({ ...body, hits: 0 });
        return { ok: true };
      });
      app.post('/_control/rules/clear', () => ({ unused: rules.splice(0).filter(({ hits }) => hits === 0) }));
      app.post<{ Body: { account: string } }>('/_control/login', ({ body }): Login => {
        const member = shop.current().member(body.account) ?? refuse('No such member', 404);
        return { UserName: member.UserName, AccountId: member.AccountId, ...shop.current().signIn(member) };
      });
      app.post<{ Body: { id: number; size: number } }>('/_control/series', ({ body: { id, size } }) => {
        const { products } = shop.current();
        const productsOfSeries = () => findProducts(products, { Type: channels.stock, TopicCategoryIds: id });
        const firstId = Math.max(...products.map(product => product.id)) + 1;
        products.push(...moreOfSeries(id, firstId, size - productsOfSeries().length));
        return { ids: productsOfSeries().map(product => product.id) };
      });
      app.get<{ Querystring: { path?: string } }>('/_control/requests', ({ query }) => {
        const wanted = (query.path ?? '').toLowerCase();
        return requests.filter(({ host, path }) => (host + path).toLowerCase().includes(wanted));
      });
      app.get('/_control/outbox', () => shop.current().outbox);
    },
  };
};

/** A response that begins and then breaks off. Without a beginning, browsers send the request again by themselves. */
async function* brokenOff() {
  yield ' ';
  throw new Error('The connection is cut');
}

/** The host name counts too: another site can point its own name at 127.0.0.1. */
const isFromThisMachine = ({ ip, headers: { host = '', origin } }: FastifyRequest) =>
  /^(::1$|(::ffff:)?127\.)/.test(ip) &&
  /^(localhost|127\.0\.0\.1|\[::1\])(:\d+)?$/.test(host) &&
  (origin === undefined || origin === `http://${host}`);
