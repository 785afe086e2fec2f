// Flicks through a series of 1,000 products on the series page, which loads them page by page as it goes.
import { giveConsent, newPage, PHONE } from '../lib/firstLoad.mjs';

const SERIES = { id: 3, size: 1000 };
const SINGLE_FLICKS = 15;
const MOMENTUM_MS = 1700;
const MOST_FLICKS = 1000;
/** Frame times are reported with a jitter of a fraction of a millisecond. */
const LATE_MS = 17.5;

export default async function measureLateFrames({ instance, origin }) {
  await fillSeries(origin);

  const row = async (name, limit, slowdown, scroll) => {
    const context = await instance.newContext(PHONE);
    await giveConsent(context, origin);
    const { page, session } = await newPage(context, slowdown);
    await openSeries(page, origin);
    await scroll(page, session);
    const { times, distance } = await page.evaluate(() => ({
      times: globalThis.frameTimes,
      distance: Math.round(globalThis.list.scrollTop),
    }));
    await context.close();
    const late = times.filter(time => time > LATE_MS).length;
    const detail = `${late} of ${times.length} frames, over ${distance} points`;
    return { name, limit, value: (100 * late) / times.length, detail };
  };
  return [
    await row('Late frames in single flicks, %', 1, 1, singleFlicks),
    await row('Late frames in flicks without a pause, %', 1, 1, flicksToTheEnd),
    await row('The same with the CPU slowed fourfold, %', undefined, 4, flicksToTheEnd),
  ];
}

const fillSeries = async origin => {
  const response = await fetch(`${origin}/_control/series`, {
    method: 'POST',
    headers: { 'content-type': 'application/json' },
    body: JSON.stringify(SERIES),
  });
  const { ids } = await response.json();
  // The stand-in draws a picture on its first request, and would do so on the browser's processors.
  const draw = async id => (await fetch(`${origin}/_host/image/thumbnail/${id}.jpg`)).arrayBuffer();
  while (ids.length > 0) await Promise.all(ids.splice(0, 20).map(draw));
};

/** Opens the page and from then on records the time of every frame in which its list moves. */
const openSeries = async (page, origin) => {
  await page.goto(origin);
  await page.getByTestId('home-content').waitFor();
  await page.evaluate(message => window.phone.send('push', message), {
    page: 'TopicProductList',
    params: { productType: 1, id: SERIES.id },
    opened: true,
  });
  const firstPrice = page.getByTestId('page:TopicProductList').getByText('¥').first();
  await firstPrice.waitFor();
  await page.waitForLoadState('networkidle');
  await firstPrice.evaluate(price => {
    let list = price;
    while (getComputedStyle(list).overflowY !== 'auto') list = list.parentElement;
    Object.assign(globalThis, { list, frameTimes: [] });
    let last = performance.now();
    let offset = 0;
    const frame = now => {
      if (list.scrollTop !== offset) globalThis.frameTimes.push(now - last);
      offset = list.scrollTop;
      last = now;
      requestAnimationFrame(frame);
    };
    requestAnimationFrame(frame);
  });
};

const singleFlicks = async (page, session) => {
  for (let count = 0; count < SINGLE_FLICKS; count++) {
    await flick(page, session);
    await page.waitForTimeout(MOMENTUM_MS);
  }
};

const flicksToTheEnd = async (page, session) => {
  const isAtEnd = () => page.evaluate(() => globalThis.list.textContent.includes('到底了'));
  for (let count = 0; count % 10 || !(await isAtEnd()); count++) {
    if (count === MOST_FLICKS) throw new Error('The list did not reach its end');
    await flick(page, session);
  }
};

/** A quick upward flick. */
const flick = async (page, session) => {
  const [steps, length, duration] = [8, 350, 130];
  const start = Date.now() / 1000;
  const touch = (type, step) => {
    const part = step / steps;
    // Accelerates: the momentum comes from the speed at the end.
    const y = 650 - length * (0.4 * part + 0.6 * part ** 2);
    return session.send('Input.dispatchTouchEvent', {
      type,
      touchPoints: type === 'touchEnd' ? [] : [{ x: 195, y }],
      timestamp: start + (duration * part) / 1000,
    });
  };
  await touch('touchStart', 0);
  for (let step = 1; step <= steps; step++) {
    await page.waitForTimeout(duration / steps);
    await touch('touchMove', step);
  }
  await touch('touchEnd', steps);
};
