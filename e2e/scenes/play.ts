import type { Locator } from '@playwright/test';
import type { App, StartOptions } from '../harness';
import { accountOf, openingSteps, type Scene, type Step } from './scene';

/** On a busy machine a click takes longer than the short wait for a target that may be missing. */
const ACTION_TIMEOUT_MS = 8000;

/** Starts the app as the scene needs it, and runs its preparation. */
export const prepare = async (app: App, scene: Scene, os?: StartOptions['os']) => {
  await app.start({ member: accountOf(scene), launch: scene.launch, phone: scene.phone, os });
  await playSteps(app, scene.before ?? []);
};

/** Opens the scene's page in the prepared app and plays its steps. */
export const open = (app: App, scene: Scene, timeout?: number) =>
  playSteps(app, [...openingSteps(scene), ...(scene.steps ?? [])], timeout);

const playSteps = async (app: App, steps: Step[], timeout = 8000) => {
  for (const step of steps) {
    await playStep(app, step, timeout);
    if (!('answer' in step || 'fill' in step)) await app.settle();
  }
};

const playStep = async (app: App, step: Step, timeout: number) => {
  const { page } = app;
  if ('push' in step) return app.push(step.push, { ...step.params });
  if ('tab' in step) {
    // A product page's tabs are buttons.
    const productTab = page.getByLabel(step.tab, { exact: true }).and(page.locator('[aria-selected]'));
    const tab = page.getByRole('tab', { name: step.tab }).or(productTab).last();
    await tab.waitFor({ timeout });
    return tab.click({ timeout: ACTION_TIMEOUT_MS });
  }
  if ('waitFor' in step) return void (await find(app, step.waitFor, timeout));
  if ('tap' in step) {
    const target = await find(app, step.tap, timeout);
    await app.nextPress();
    return target.click({ timeout: ACTION_TIMEOUT_MS });
  }
  if ('fill' in step) {
    const field = page.getByLabel(step.fill, { exact: true }).or(page.getByPlaceholder(step.fill));
    await field.last().fill(step.text, { timeout });
    if (!step.submit) return;
    await field.last().press('Enter');
    return app.settle();
  }
  if ('scan' in step)
    return page.evaluate(data => window.phone.send('scan', { data, type: 'QR_CODE' }), step.scan);
  if ('answer' in step) return page.evaluate(({ answer, value }) => window.phone.answer(answer, value), step);
  await page.mouse.move(180, 500);
  for (let screen = 0; screen < step.scroll; screen++) {
    await page.mouse.wheel(0, 800);
    await app.settle(100);
  }
};

/** An exact label or text wins over a part of a text. Covered pages don't count. */
const find = async ({ page }: App, name: string, timeout: number) => {
  const uncovered = (matches: Locator) =>
    matches.locator('xpath=self::*[not(ancestor::*[@aria-hidden="true"])]').filter({ visible: true });
  const exact = uncovered(page.getByLabel(name, { exact: true }).or(page.getByText(name, { exact: true })));
  const partial = uncovered(page.getByText(name));
  await exact.or(partial).first().waitFor({ timeout });
  return (await exact.count()) > 0 ? exact.last() : partial.first();
};
