// Memory leaks: one launch opens and closes the four pages in turn, and the home page is measured after 25
// rounds and after 50, each time after a garbage collection. This takes several minutes.
// The heap includes compiled code, which grows in the first rounds; after that only a leak grows.
import { close, launch, memberContext, open, PAGES } from './pages.mjs';
import { ratioRow } from './ratio.mjs';

export default async function measureHeap({ instance, origin }) {
  const context = await memberContext(instance, origin);
  const page = await launch(context, origin);
  const session = await context.newCDPSession(page);

  let rounds = 0;
  const usageAfter = async count => {
    for (; rounds < count; rounds++)
      for (const target of PAGES) {
        await open(page, target);
        await close(page, target);
      }
    // The last page's requests and timers end.
    await page.waitForTimeout(3000);
    await session.send('HeapProfiler.collectGarbage');
    const { usedSize } = await session.send('Runtime.getHeapUsage');
    const { jsEventListeners } = await session.send('Memory.getDOMCounters');
    return { heap: usedSize / 1024, listeners: jsEventListeners };
  };
  const early = await usageAfter(25);
  const late = await usageAfter(50);
  await context.close();

  const row = (name, field, unit) =>
    ratioRow({ name, limit: 1.05, unit, measured: [late[field]], baseline: [early[field]] });
  return [
    row('JavaScript heap after 50 rounds, against 25', 'heap', 'KiB'),
    row('Event listeners after 50 rounds, against 25', 'listeners', ''),
  ];
}
