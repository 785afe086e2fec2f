import { type ChildProcess, spawn } from 'node:child_process';
import { test as base, type FrameLocator, type Locator, type Page } from '@playwright/test';
import type { Rule } from '../standin/control';

interface Request {
  time: string;
  method: string;
  host: string;
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  // biome-ignore lint/suspicious/noExplicitAny: each request has a body of its own shape.
  body: any;
}

/** The running app on one server of its own, and what a test may do to both. */
export class App {
  constructor(
    readonly page: Page,
    readonly origin: string,
  ) {}

  /** The page on top; covered pages stay in the document and would be found too. */
  get top(): Locator {
    return this.page.locator('[data-testid^="page:"]').last();
  }

  /** The web page inside the page on top. */
  get web(): FrameLocator {
    return this.top.frameLocator('iframe');
  }

  topIs = (route: string) => this.top.and(this.page.getByTestId(`page:${route}`)).waitFor();

  /** Answers once the tabs are there: what a phone reports before, the app doesn't hear. */
  open = async (query = '') => {
    await this.page.goto(`${this.origin}/${query}`);
    await this.page.getByTestId('page:AppMainTabContainer').waitFor({ state: 'attached' });
  };

  /** Opens a page as a push message does. */
  push = (route: string, params: Record<string, unknown> = {}) =>
    this.page.evaluate(message => window.phone.send('push', message), { page: route, params, opened: true });

  /** Logs in on the login page, which is open. */
  logIn = async (account = '13800138000') => {
    await this.topIs('Login');
    const { top } = this;
    await top.getByRole('checkbox').click();
    await top.getByLabel('账号').fill(account);
    await top.getByLabel('密码').fill('grape-2026');
    await top.getByText('登 录').click();
  };

  /** The app drops a press that comes sooner after another. */
  nextPress = () => this.page.waitForTimeout(500);

  rule = (rule: Rule) => this.control('rules', rule);
  reset = () => this.control('reset', {});

  async requests(path: string): Promise<Request[]> {
    return (await fetch(`${this.origin}/_control/requests?path=${encodeURIComponent(path)}`)).json();
  }

  async outbox(): Promise<{ to: string; text: string }[]> {
    return (await fetch(`${this.origin}/_control/outbox`)).json();
  }

  private control = (name: string, body: unknown) =>
    fetch(`${this.origin}/_control/${name}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json' },
      body: JSON.stringify(body),
    });
}

const startServer = (): Promise<{ process: ChildProcess; origin: string }> =>
  new Promise((resolve, reject) => {
    const server = spawn(process.execPath, ['--import', 'tsx', 'standin/main.ts'], {
      env: { ...process.env, PORT: '0' },
      stdio: ['ignore', 'pipe', 'inherit'],
    });
    server.stdout.on('data', text => {
      const origin = /http:\/\/[^\s/]+/.exec(String(text))?.[0];
      if (origin) resolve({ process: server, origin });
    });
    server.on('exit', code => reject(new Error(`The server ended with ${code}`)));
  });

export const test = base.extend<{ app: App }, { server: string }>({
  server: [
    // biome-ignore lint/correctness/noEmptyPattern: the runner reads what a fixture needs from this pattern.
    async ({}, use) => {
      const { process, origin } = await startServer();
      await use(origin);
      process.removeAllListeners('exit');
      process.kill();
    },
    { scope: 'worker' },
  ],
  app: async ({ page, server }, use) => {
    const app = new App(page, server);
    await app.reset();
    await use(app);
  },
});

export { expect } from '@playwright/test';
