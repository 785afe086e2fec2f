import { test } from '@playwright/test';
import type { App, StartOptions } from '../harness';
import { open, prepare } from '../scenes/play';
import type { Scene } from '../scenes/scene';
import { skipHomePictures } from './drawLess';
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
  /** The requests that the fault changes. If a reused app doesn't send them all, the case is repeated after a launch. */
  targets?: string[];
}

type Requests = FaultInjector['seen'];

const SPINNER_LIMIT_MS = 6000;
/** Set by `--case`: only the faults whose label contains it are injected. */
const ONLY_CASE = process.env.SWEEP_CASE;

/** Plays one scene again and again, and collects what is wrong on screen. */
export class Sweep {
  readonly findings: string[] = [];
  /** Whether the running app is back where the scene's preparation left it. */
  private isPrepared = false;
  private preparedPages = 1;
  private lastStepError: unknown;
  private stepsNeedLaunch = false;
  private readonly sentOncePerLaunch = new Set<string>();
  /** The same case after another launch would only repeat itself. */
  private readonly playedAfterLaunch = new Map<string, Requests>();

  private constructor(
    private readonly app: App,
    private readonly injector: FaultInjector,
    private scene: Scene,
    private os: StartOptions['os'] = 'android',
  ) {}

  static async of(app: App, scene: Scene) {
    await app.page.addInitScript(watchTexts);
    if (!scene.launch && scene.route !== 'AppMainTabContainer')
      await app.page.addInitScript(skipHomePictures);
    return new Sweep(app, await FaultInjector.attach(app.page), scene);
  }

  switchTo(who: Scene['who'], os: StartOptions['os']) {
    this.scene = { ...this.scene, who };
    this.os = os;
    this.isPrepared = false;
  }

  /** Returns the requests that the scene made. */
  async run(given: Case): Promise<Requests> {
    const { app, injector, scene } = this;
    const { label, faultFor = () => undefined, withoutParams, targets } = given;
    const variant = `${scene.who ?? 'member'}, ${this.os}, ${label}`;
    if (ONLY_CASE && given.faultFor && !variant.includes(ONLY_CASE)) return injector.seen;
    const reuses = this.canReuseApp(given);
    const playedBefore = !reuses && this.playedAfterLaunch.get(variant);
    if (playedBefore) return playedBefore;

    const requestsBefore = injector.seen.size;
    if (scene.launch) await injector.begin(faultFor, scene.requests);
    if (!reuses) {
      await app.reset();
      await prepare(app, scene, this.os);
      this.preparedPages = scene.before ? await this.pages.count() : 1;
    }
    if (!scene.launch) await injector.begin(faultFor, scene.requests);

    // With a fault, what a step taps may rightly be missing.
    const stepError = await open(
      app,
      withoutParams ? { ...scene, params: {}, steps: [] } : scene,
      given.faultFor && 1000,
    ).catch((error: Error) => error.message.split('\n').slice(0, 3).join(' '));
    if (scene.launch) await app.settle(600);

    const { seen } = injector;
    const missedTargets = targets?.filter(key => !seen.has(key)) ?? [];
    const missedRequests = targets ? missedTargets.length > 0 : seen.size < requestsBefore;
    const needsLaunch = reuses && !!given.faultFor && (missedRequests || !!stepError);
    const mustArrive = !withoutParams && !needsLaunch && (!given.faultFor || seen.size === 0);
    const allow = scene.allow?.cases?.test(variant) === false ? undefined : scene.allow;
    const found = await this.inspect(allow, mustArrive ? (scene.endsOn ?? scene.route) : undefined);
    if (mustArrive && stepError) found.push(`a step failed: ${stepError}`);
    found.push(...(await this.takeErrors()));
    if (found.length > 0) await this.screenshot();
    await injector.end();

    const canGoBack = this.os === 'android' && !scene.launch;
    const hasLeft = canGoBack && (await this.leave(targets ? this.preparedPages : 1));
    if (canGoBack && !hasLeft && !allow?.noWayBack) found.push("the back button doesn't leave the page");
    found.push(...(await this.takeErrors()));
    const note = reuses ? ' (reopened)' : '';
    this.findings.push(...[...new Set(found)].map(finding => `[${variant}]${note} ${finding}`));

    this.isPrepared = hasLeft && found.length === 0 && (!scene.before || !!targets);
    this.lastStepError = stepError;
    if (!reuses) this.playedAfterLaunch.set(variant, seen);
    if (!needsLaunch) return seen;

    const afterLaunch = await this.run({ ...given, relaunch: true });
    for (const key of missedTargets) if (afterLaunch.has(key)) this.sentOncePerLaunch.add(key);
    if (stepError && !this.lastStepError) this.stepsNeedLaunch = true;
    return afterLaunch;
  }

  /** Steps change more than going back undoes, so only a case that can tell whether it met its `targets` repeats them. */
  private canReuseApp({ relaunch, targets }: Case) {
    const { before, via, steps } = this.scene;
    if (relaunch || !this.isPrepared) return false;
    if (!targets) return !before && !via && !steps;
    return !this.stepsNeedLaunch && !targets.some(key => this.sentOncePerLaunch.has(key));
  }

  private get pages() {
    return this.app.page.locator('[data-testid^="page:"]');
  }

  private async inspect(allow: Scene['allow'] = {}, expectedRoute?: string) {
    const { page } = this.app;
    for (const end = Date.now() + SPINNER_LIMIT_MS; ; await page.waitForTimeout(100)) {
      const { routes, blank, spinner } = await page.evaluate(inspectScreen);
      const found = [
        blank && !allow.blank && 'nothing below the top bar',
        spinner && 'endless spinner',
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

  /** Goes back until `pagesLeft` are open. A press may close only a dialog or a web page, so each page gets three. */
  private async leave(pagesLeft: number) {
    const { page, back } = this.app;
    const { pages } = this;
    const { leaveBy } = this.scene;
    const exit = leaveBy ? page.getByRole('button', { name: leaveBy, exact: true }).last() : undefined;
    const closes = (count: number, presses: number) =>
      page
        .waitForFunction(open => document.querySelectorAll('[data-testid^="page:"]').length < open, count, {
          polling: 50,
          timeout: 1500 * (presses + 1),
        })
        .catch(() => false);
    for (let count = await pages.count(), presses = 0; count > pagesLeft; presses++) {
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
    await this.app.page.screenshot({ path, style: 'html { opacity: 1 !important }' });
    await test.info().attach('finding', { path });
  }
}
