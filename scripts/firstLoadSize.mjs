// Fails when the JavaScript before the first content outgrows its budget. `npm test` runs it after the build.
import { chromium } from '@playwright/test';
import { browser } from './lib/browser.mjs';
import {
  firstContent,
  giveConsent,
  HOME_CONTENT,
  PHONE,
  SCRIPT_BUDGET,
  serveBarePage,
} from './lib/firstLoad.mjs';
import { startStandin } from './lib/standin.mjs';

const [barePage, standin, instance] = await Promise.all([
  serveBarePage(),
  startStandin(),
  chromium.launch({ executablePath: browser() }),
]);
try {
  const context = await instance.newContext(PHONE);
  await giveConsent(context, standin.origin);
  const bare = (await firstContent(context, barePage.url, '#root')).script;
  // On a busy machine a chunk that the first content doesn't wait for may arrive before it.
  const sizes = [];
  for (let run = 0; run < 3; run++)
    sizes.push((await firstContent(context, standin.origin, HOME_CONTENT)).script);
  const app = Math.min(...sizes);
  console.log(
    `${Math.round(app)} KiB, ${(app / bare).toFixed(2)} × the bare page; the budget is ${SCRIPT_BUDGET}`,
  );
  process.exitCode = app / bare <= SCRIPT_BUDGET ? 0 : 1;
} finally {
  await instance.close();
  barePage.stop();
  standin.stop();
}
