import { setTimeout as sleep } from 'node:timers/promises';
import type { FrameLocator, Locator, Page, Request } from '@playwright/test';
import type { PhoneSettings } from '@/platform/phone/phone.types';
import type { Login, Rule } from '../../standin/control';
import { MEMBER, PASSWORD } from '../scenes/scene';
import { writeStoredState } from './storedState';

export interface StartOptions {
  /** True for 13800138000, or another seeded account. A guest otherwise. */
  member?: boolean | string;
  os?: 'android' | 'ios';
  /** 'first' asks for consent. Only an 'old' installation gets the launch advert and popups, and slow timers. */
  launch?: 'first' | 'recent' | 'old';
  /** Settings of the simulated phone. */
  phone?: Partial<PhoneSettings>;
}

interface LoggedRequest {
  time: string;
  method: string;
  host: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: each request has a body of its own shape.
  body: any;
}

const PRESS_GUARD_MS = 500;

/** Runs in the page: timers of a second and more take five times as long. */
const stretchTimers = () => {
  for (const name of ['setTimeout', 'setInterval'] as const) {
    const start = window[name].bind(window);
    const stretched = (handler: TimerHandler, ms = 0, ...args: unknown[]) =>
      start(handler, ms >= 1000 ? ms * 5 : ms, ...args);
    Object.assign(window, { [name]: stretched });
  }
};

/** The app in a browser page, and the stand-in server that only this test uses. */
export class App {
  /** Uncaught errors and `console.error` calls. */
  readonly errors: string[] = [];
  private readonly expectedErrors: RegExp[] = [];
  private readonly unusedRules: Rule[] = [];
  private readonly pending = new Set<Request>();
  private lastActivity = 0;
  private areTimersStretched = false;

  constructor(
    readonly page: Page,
    readonly origin: string,
  ) {
    page.on('pageerror', error => this.errors.push(error.stack || String(error)));
    page.on('console', message => {
      // The browser itself logs every failed request.
      if (message.type() === 'error' && !message.text().startsWith('Failed to load resource'))
        this.errors.push(message.text());
    });
    page.on('request', request => {
      if (/^https?:\/\/(?!127\.0\.0\.1:)/.test(request.url()))
        this.errors.push(`A request to a foreign host: ${request.url()}`);
      if (!['xhr', 'fetch', 'document', 'script'].includes(request.resourceType())) return;
      if (request.isNavigationRequest() && request.frame() === page.mainFrame()) this.pending.clear();
      this.pending.add(request);
    });
    const onEnd = (request: Request) => {
      if (this.pending.delete(request)) this.lastActivity = Date.now();
    };
    page.on('requestfinished', onEnd).on('requestfailed', onEnd);
  }

  /** The page on top; covered pages stay in the document and would be found too. */
  get top(): Locator {
    return this.page.locator('[data-testid^="page:"]').last();
  }

  /** The web page inside the page on top. */
  get web(): FrameLocator {
    return this.top.frameLocator('iframe');
  }

  topIs = (route: string) => this.top.and(this.page.getByTestId(`page:${route}`)).waitFor();

  /** Launches the app with the consent given and, for a member, the login stored. Resolves once it is idle. */
  start = async ({ member, os = 'android', launch = 'recent', phone = {} }: StartOptions = {}) => {
    const account = member === true ? MEMBER : member;
    const login = account ? await this.control<Login>('login', { account }) : undefined;
    // Any file of the origin gives access to its storage, and ends an app that is running.
    await this.page.goto(`${this.origin}/_page/pageScript.js`);
    await this.page.context().clearCookies();
    const consentTime = { first: undefined, recent: Date.now(), old: Date.UTC(2024, 0) }[launch];
    await writeStoredState(this.page, { consentTime, login, phone });
    // On a busy machine the launch advert would miss its deadline, or end before the test has seen it.
    if (launch === 'old' && !this.areTimersStretched) {
      this.areTimersStretched = true;
      await this.page.addInitScript(stretchTimers);
    }
    await this.open(`?os=${os}`);
    await this.page.locator('#splash').waitFor({ state: 'hidden' });
    await this.settle(100);
  };

  /** Loads the app with whatever is stored. Resolves once the tabs are there: until then it ignores pushes. */
  open = async (query = '') => {
    await this.page.goto(`${this.origin}/${query}`);
    await this.page.getByTestId('page:AppMainTabContainer').waitFor({ state: 'attached' });
  };

  /** Waits until no request has been open for a moment and no page is sliding in, but at most 5 s. */
  settle = async (quietMs = 200) => {
    this.lastActivity = Date.now();
    for (const end = Date.now() + 5000; Date.now() < end; await sleep(25)) {
      const isQuiet = () => this.pending.size === 0 && Date.now() - this.lastActivity >= quietMs;
      // The round trip also waits for a page that is busy rendering.
      if (isQuiet() && (await this.page.getByTestId('arriving').count()) === 0 && isQuiet()) return;
    }
  };

  /** Opens a page as a push message does. */
  push = (route: string, params: Record<string, unknown> = {}) =>
    this.page.evaluate(message => window.phone.send('push', message), { page: route, params, opened: true });

  /** Presses Android's back button. */
  back = () => this.page.evaluate(() => window.phone.send('back'));

  /** Fills in and submits the password login page. */
  logIn = async (account = MEMBER) => {
    await this.topIs('Login');
    const { top } = this;
    await top.getByRole('checkbox').click();
    await top.getByLabel('账号').fill(account);
    await top.getByLabel('密码').fill(PASSWORD);
    await top.getByText('登 录').click();
  };

  /** Waits out the double-tap guard. */
  nextPress = () => sleep(PRESS_GUARD_MS);

  /** Presses a guarded button after the guard of the previous press has ended. */
  press = async (button: Locator) => {
    await this.nextPress();
    await button.click();
  };

  /** Presses the topmost button with exactly this name, a dialog's before the page's, or the nth of several. */
  pressButton = (name: string | RegExp, nth = -1) =>
    this.press(this.page.getByRole('button', { name, exact: true }).nth(nth));

  /** Presses the topmost control with exactly this text or label; it may also be a row or a tab. */
  pressText = async (text: string) => {
    const { page } = this;
    const uncovered = page.locator(':not([aria-hidden="true"] *):visible');
    const target = page
      .getByLabel(text, { exact: true })
      .or(page.getByText(text, { exact: true }))
      .and(uncovered)
      .last();
    await target.waitFor();
    await this.press(target);
  };

  /** Lets errors that match pass. The test fails if there is none. */
  expectError = (pattern: RegExp) => void this.expectedErrors.push(pattern);

  /** Injects a fault. The test fails if no request meets it. */
  rule = (rule: Rule) => this.control('rules', rule);

  /** Ends all faults; the shop's data, logins and the request log stay. */
  clearRules = async () => {
    this.unusedRules.push(...(await this.control<{ unused: Rule[] }>('rules/clear', {})).unused);
  };

  /** Restores the seed, which also ends every login. */
  reset = async () => {
    await this.clearRules();
    await this.control('reset', {});
  };

  requests = (path: string) => this.control<LoggedRequest[]>(`requests?path=${encodeURIComponent(path)}`);

  /** The newest request to this path, if there is one. */
  lastRequest = async (path: string) => (await this.requests(path)).at(-1);

  outbox = () => this.control<{ to: string; text: string; code?: string }[]>('outbox');

  /** Problems that fail a test even though its assertions passed. */
  async problems() {
    await this.clearRules();
    const { errors, expectedErrors, unusedRules } = this;
    return [
      ...errors.filter(error => !expectedErrors.some(pattern => pattern.test(error))),
      ...expectedErrors
        .filter(pattern => !errors.some(error => pattern.test(error)))
        .map(pattern => `No error matched ${pattern}`),
      ...unusedRules.map(({ path }) => `No request met the rule for "${path}"`),
    ];
  }

  private async control<Result>(path: string, body?: object): Promise<Result> {
    const response = await fetch(
      `${this.origin}/_control/${path}`,
      body && { method: 'POST', headers: { 'Content-Type': 'application/json' }, body: JSON.stringify(body) },
    );
    if (!response.ok) throw new Error(`/_control/${path}: ${await response.text()}`);
    return response.json();
  }
}
