import { newPage, PHONE, serveBenchPages } from '../lib/firstLoad.mjs';

/** A quick upward flick, and the momentum scroll after it. */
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
  await page.waitForTimeout(1700);
};

/** The share of late frames, in %, of those in which the list moves. */
const flungFrames = async (instance, pages, slowdown) => {
  const context = await instance.newContext(PHONE);
  const { page, session } = await newPage(context, slowdown);
  await page.goto(`${pages.origin}/list/list.html`);
  await page.getByText('¥').first().waitFor();
  await page.evaluate(() => {
    const list = [...document.querySelectorAll('*')].find(
      ({ clientHeight, scrollHeight }) => scrollHeight > 50 * clientHeight,
    );
    globalThis.frames = [];
    let last = performance.now();
    let offset = 0;
    const frame = now => {
      if (list.scrollTop !== offset) globalThis.frames.push(now - last);
      offset = list.scrollTop;
      last = now;
      requestAnimationFrame(frame);
    };
    requestAnimationFrame(frame);
  });
  for (let count = 0; count < 15; count++) await flick(page, session);
  const frames = await page.evaluate(() => globalThis.frames);
  await context.close();
  // Frame times are reported with a jitter of a fraction of a millisecond.
  return (100 * frames.filter(time => time > 17.5).length) / frames.length;
};

export default async function lateFrames({ instance }) {
  const pages = await serveBenchPages(['list']);
  const rows = [
    { name: 'Late frames in a fling, %', value: await flungFrames(instance, pages, 1), limit: 0 },
    {
      name: 'Late frames in a fling, CPU slowed fourfold, %',
      value: await flungFrames(instance, pages, 4),
      limit: 2,
    },
  ];
  pages.stop();
  return rows;
}
