import { test } from '@playwright/test';
import type { App, StartOptions } from '../harness';
import { open, prepare } from '../scenes/play';
import type { Scene } from '../scenes/scene';
import { FaultInjector } from './FaultInjector';
import type { Fault } from './faults';
import { inspectScreen, watchTexts } from './inspect';

interface Case {
  label: string;
  /** Left out for true responses. */
  faultFor?: (request: string) => Fault | undefined;
  withoutParams?: boolean;
  /** Don't reuse the running app: what it has cached would hide the fault. */
  relaunch?: boolean;
}

const SPINNER_LIMIT_MS = 6000;

/** Plays one scene again and again, and collects what is wrong on screen. */
export class Sweep {
  readonly findings: string[] = [];
  private isReusable = false;

  private constructor(
    private readonly app: App,
    private readonly injector: FaultInjector,
    private scene: Scene,
    private os: StartOptions['os'] = 'android',
  ) {}

  static async of(app: App, scene: Scene) {
    await app.page.addInitScript(watchTexts);
    return new Sweep(app, await FaultInjector.attach(app.page), scene);
  }

  switchTo(who: Scene['who'], os: StartOptions['os']) {
    this.scene = { ...this.scene, who };
    this.os = os;
    this.isReusable = false;
  }

  /** Returns the requests that the scene made. */
  async run(given: Case): Promise<FaultInjector['seen']> {
    const { app, injector, scene } = this;
    const { label, faultFor = () => undefined, withoutParams } = given;
    const reuses = this.isReusable && !given.relaunch;
    const requestsBefore = injector.seen.size;
    if (scene.launch) injector.begin(faultFor, scene.requests);
    if (!reuses) {
      await app.reset();
      await prepare(app, scene, this.os);
    }
    if (!scene.launch) injector.begin(faultFor, scene.requests);

    // With a fault, what a step taps may rightly be missing.
    const stepError = await open(
      app,
      withoutParams ? { ...scene, params: {}, steps: [] } : scene,
      given.faultFor && 1000,
    ).catch((error: Error) => error.message.split('\n').slice(0, 3).join(' '));
    if (scene.launch) await app.settle(600);

    const mustArrive = !withoutParams && (!given.faultFor || injector.seen.size === 0);
    const found = await this.inspect(mustArrive ? (scene.endsOn ?? scene.route) : undefined);
    if (mustArrive && stepError) found.push(`a step failed: ${stepError}`);
    found.push(...(await this.takeErrors()));
    if (found.length > 0) await this.screenshot();
    injector.end();

    const hasLeft = this.os === 'android' && !scene.launch && (await this.leave());
    if (this.os === 'android' && !scene.launch && !hasLeft && !scene.allow?.noWayBack)
      found.push("the back button doesn't leave the page");
    found.push(...(await this.takeErrors()));
    const variant = `${scene.who ?? 'member'}, ${this.os}, ${label}`;
    this.findings.push(...[...new Set(found)].map(finding => `[${variant}] ${finding}`));

    // Steps change more than going back undoes.
    this.isReusable = hasLeft && found.length === 0 && !scene.via && !scene.steps && !scene.before;
    const missedRequests = reuses && given.faultFor && injector.seen.size < requestsBefore;
    return missedRequests ? this.run({ ...given, relaunch: true }) : injector.seen;
  }

  private async inspect(expectedRoute?: string) {
    const { page } = this.app;
    const { allow = {} } = this.scene;
    for (const end = Date.now() + SPINNER_LIMIT_MS; ; await page.waitForTimeout(100)) {
      const { routes, blank, spinner } = await page.evaluate(inspectScreen);
      const found = [
        blank && !allow.blank && 'nothing below the top bar',
        spinner && !allow.spinner && 'endless spinner',
        expectedRoute && !routes.includes(expectedRoute) && `shows ${routes.at(-1)}, not ${expectedRoute}`,
      ].filter(finding => typeof finding === 'string');
      if (found.length === 0 || Date.now() > end) return found;
    }
  }

  private async takeErrors() {
    const texts = await this.app.page.evaluate(() => {
      const found = [...window.brokenTexts];
      window.brokenTexts.clear();
      return found;
    });
    return [
      ...this.app.errors.splice(0).map(error => error.split('\n').slice(0, 3).join('\n')),
      ...texts.map(text => `on screen: "${text}"`),
    ];
  }

  /** Goes back to the tabs. A press may close only a dialog or a web page, so each page gets three. */
  private async leave() {
    const { page, back } = this.app;
    const pages = page.locator('[data-testid^="page:"]');
    const { leaveBy } = this.scene;
    const exit = leaveBy ? page.getByRole('button', { name: leaveBy, exact: true }).last() : undefined;
    const closes = (count: number, presses: number) =>
      page
        .waitForFunction(open => document.querySelectorAll('[data-testid^="page:"]').length < open, count, {
          timeout: 1500 * (presses + 1),
        })
        .catch(() => false);
    for (let count = await pages.count(), presses = 0; count > 1; presses++) {
      if (presses === 3) return false;
      await back();
      if (!(await closes(count, presses)) && (await exit?.isVisible())) {
        await exit?.click();
        await closes(count, presses);
      }
      const left = await pages.count();
      if (left < count) presses = -1;
      count = left;
    }
    return true;
  }

  private async screenshot() {
    const path = test.info().outputPath(`${this.findings.length + 1}.png`);
    await this.app.page.screenshot({ path });
    await test.info().attach('finding', { path });
  }
}
