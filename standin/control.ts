import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';

/** A fault to play: the next `times` requests whose host and path contain `path` meet it. */
export interface Rule {
  path: string;
  times?: number;
  delayMs?: number;
  status?: number;
  body?: unknown;
  drop?: boolean;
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

const kept = 5000;

/** What people and tests use to steer the servers and to see what reached them. */
export const createControl = (shop: { reset: () => void; outbox: () => unknown }) => {
  let rules: (Rule & { times: number })[] = [];
  let requests: LoggedRequest[] = [];

  return {
    /** Notes a request to one of the retailer's hosts and plays the first rule that fits it. */
    async meet(request: FastifyRequest, reply: FastifyReply) {
      const [, host = '', path = ''] = /^\/_host\/([^/?]+)([^?]*)/.exec(request.originalUrl) ?? [];
      const { method, query, headers, body } = request;
      requests.push({ time: new Date().toISOString(), method, host, path, query, headers, body });
      if (requests.length > kept) requests.shift();

      const address = (host + path).toLowerCase();
      const rule = rules.find(({ path, times }) => times > 0 && address.includes(path.toLowerCase()));
      if (!rule) return;
      rule.times--;
      if (rule.delayMs) await wait(rule.delayMs, undefined, { ref: false });
      if (rule.drop) {
        reply.hijack();
        request.raw.socket.destroy();
      } else if (rule.status || rule.body !== undefined) {
        return reply.code(rule.status ?? 200).send(rule.body ?? {});
      }
    },

    routes(app: FastifyInstance) {
      app.post('/_control/reset', () => {
        rules = [];
        requests = [];
        shop.reset();
        return { ok: true };
      });
      app.post<{ Body: Rule }>('/_control/rules', ({ body }) => {
        rules.push({ times: 1, ...body });
        return { ok: true };
      });
      app.get<{ Querystring: { path?: string } }>('/_control/requests', ({ query }) => {
        const wanted = (query.path ?? '').toLowerCase();
        return requests.filter(({ host, path }) => (host + path).toLowerCase().includes(wanted));
      });
      app.get('/_control/outbox', () => shop.outbox());
    },
  };
};
