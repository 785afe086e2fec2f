import type { CDPSession, Page } from '@playwright/test';
import type { Fault } from './faults';

/** Nothing reads the responses of the analytics host. */
const IGNORED = /^log\./;

interface PausedRequest {
  requestId: string;
  request: { url: string };
  resourceType: string;
  responseStatusCode?: number;
}

/** Intercepts backend requests through DevTools: `page.route` would turn the cache off and slow every launch. */
export class FaultInjector {
  /** The requests since `begin`, by host and path. `body` is the true JSON response, where one was read. */
  seen = new Map<string, { isWebPage: boolean; body?: unknown }>();
  private plan?: { faultFor: (key: string) => Fault | undefined; only?: RegExp };

  private constructor(private readonly session: CDPSession) {}

  static async attach(page: Page) {
    const session = await page.context().newCDPSession(page);
    const injector = new FaultInjector(session);
    // Fails for a request that its page has cancelled meanwhile.
    session.on('Fetch.requestPaused', paused => injector.onPaused(paused).catch(() => {}));
    return injector;
  }

  async begin(faultFor: (key: string) => Fault | undefined, only?: RegExp) {
    this.plan = { faultFor, only };
    this.seen = new Map();
    await this.session.send('Fetch.enable', {
      patterns: (['XHR', 'Document'] as const).map(resourceType => ({
        urlPattern: '*/_host/*',
        resourceType,
      })),
    });
  }

  async end() {
    this.plan = undefined;
    await this.session.send('Fetch.disable');
  }

  /** Called before a request leaves, and for JSON requests again with the response. */
  private async onPaused({ requestId, request, resourceType, responseStatusCode }: PausedRequest) {
    const { session, plan, seen } = this;
    const key = new URL(request.url).pathname.replace('/_host/', '');
    const proceed = (interceptResponse = false) =>
      session.send('Fetch.continueRequest', { requestId, interceptResponse });
    const respond = (responseCode: number, type: string, body: string) =>
      session.send('Fetch.fulfillRequest', {
        requestId,
        responseCode,
        responseHeaders: [{ name: 'content-type', value: `${type}; charset=utf-8` }],
        body: Buffer.from(body).toString('base64'),
      });
    if (!plan || IGNORED.test(key) || plan.only?.test(key) === false) return proceed();

    const fault = plan.faultFor(key);
    const isWebPage = resourceType === 'Document';
    if (!seen.has(key)) seen.set(key, { isWebPage });
    if (fault && 'drop' in fault)
      return session.send('Fetch.failRequest', { requestId, errorReason: 'ConnectionReset' });
    if (fault && 'status' in fault) return respond(fault.status, fault.type, fault.body);
    if (!responseStatusCode) return proceed(!isWebPage);

    const body = await session
      .send('Fetch.getResponseBody', { requestId })
      .then(({ body, base64Encoded }) =>
        JSON.parse(Buffer.from(body, base64Encoded ? 'base64' : 'utf8').toString()),
      )
      .catch(() => undefined);
    if (body === undefined) return proceed();
    seen.get(key)!.body ??= body;
    return fault
      ? respond(responseStatusCode, 'application/json', JSON.stringify(fault.change(body)))
      : proceed();
  }
}
