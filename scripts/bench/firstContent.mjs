// The launch, against a bare page on the same libraries. Both load in turn, with an empty HTTP cache.
import { firstContent, giveConsent, HOME_CONTENT, PHONE, serveBarePage } from '../lib/firstLoad.mjs';
import { ratioRow } from './ratio.mjs';

const RUNS = 9;

export default async function measureFirstContent({ instance, origin }) {
  const barePage = await serveBarePage();
  const context = await instance.newContext(PHONE);
  await giveConsent(context, origin);

  const launch = async slowdown => {
    const runs = [];
    for (let run = 0; run <= RUNS; run++)
      runs.push({
        app: await firstContent(context, origin, HOME_CONTENT, slowdown),
        bare: await firstContent(context, barePage.url, '#root', slowdown),
      });
    // The first run warms up the browser and the servers.
    return runs.slice(1);
  };
  const normal = await launch(1);
  const slowed = await launch(4);
  await context.close();
  barePage.stop();

  const row = (name, runs, field, unit, limit) =>
    ratioRow({
      name,
      limit,
      unit,
      measured: runs.map(({ app }) => app[field]),
      baseline: runs.map(({ bare }) => bare[field]),
    });
  return [
    row('JavaScript before the first content (gzip)', normal, 'script', 'KiB', 1.2),
    row('Time to the first content', normal, 'time', 'ms', 1.3),
    row('Time to the first content, CPU slowed fourfold', slowed, 'time', 'ms', 1.3),
  ];
}
