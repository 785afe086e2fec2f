// From a tap to a page's content, against the home page's first content as firstContent.mjs measures it.
// "First time" is the first page after a launch with an empty HTTP cache; "again" follows in the same launch.
import { firstContent, giveConsent, HOME_CONTENT, PHONE } from '../lib/firstLoad.mjs';
import { close, launch, memberContext, open, PAGES } from './pages.mjs';
import { ratioRow } from './ratio.mjs';

const RUNS = 5;

export default async function measureTapToContent({ instance, origin }) {
  const guest = await instance.newContext(PHONE);
  await giveConsent(guest, origin);
  const member = await memberContext(instance, origin);

  const baseline = [];
  const results = PAGES.map(target => ({ target, first: [], again: [] }));
  for (let run = 0; run < RUNS; run++)
    for (const { target, first, again } of results) {
      baseline.push((await firstContent(guest, origin, HOME_CONTENT)).time);
      const page = await launch(member, origin);
      first.push(await open(page, target));
      await close(page, target);
      again.push(await open(page, target));
      await page.close();
    }
  await guest.close();
  await member.close();

  return results.flatMap(({ target, first, again }) => {
    const { name, waitMs = 0, firstLimit = 1 } = target;
    const row = (which, limit, times) =>
      ratioRow({
        name: `${name}, ${which}${waitMs ? `, beyond its ${waitMs} ms wait` : ''}`,
        limit,
        unit: 'ms',
        measured: times.map(time => time - waitMs),
        baseline,
      });
    return [row('first time', firstLimit, first), row('again', 0.5, again)];
  });
}
