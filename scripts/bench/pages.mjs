// The four pages whose opening is measured, and how a customer gets to each from the home page.
import { giveConsent, PHONE } from '../lib/firstLoad.mjs';

/** Longer than the double-tap guard, and than a page's slide. */
const PAUSE_MS = 600;
const CABINET_OWNER = { account: '13800138002', password: 'grape-2026' };
/** Finds more products than one page holds. */
const KEYWORD = '红葡萄酒';

const top = page => page.locator('[data-testid^="page:"]').last();
const arrive = (page, route) =>
  top(page)
    .and(page.getByTestId(`page:${route}`))
    .waitFor();

const tap = async target => {
  await target.page().waitForTimeout(PAUSE_MS);
  await target.tap();
};

const openSearch = async page => {
  await tap(top(page).getByText('葡萄酒搜索'));
  await arrive(page, 'Search');
};

/** A route's page is called "arriving" while it slides in. */
const pageOf = route => `[data-testid="page:${route}"], [data-testid="arriving"]`;

/**
 * `approach` returns the button that opens the page. `content` is what the customer came for: data from the
 * server that the tapped button didn't already know, so neither a title nor a spinner.
 * The search page and the cabinet list are on the way: the measured tap asks for the results or the cabinet.
 */
export const PAGES = [
  {
    name: 'Product page',
    approach: async page => top(page).getByRole('button', { name: /¥/ }).first(),
    content: { within: pageOf('ProductInfo'), texts: ['¥'] },
    depth: 1,
  },
  {
    name: 'Search results',
    async approach(page) {
      await openSearch(page);
      return top(page).getByTestId('search-history').getByText(KEYWORD);
    },
    content: { within: pageOf('Search'), texts: ['¥'] },
    depth: 1,
  },
  {
    name: 'Hong Kong home',
    // Its list waits for the slide, on purpose. The first visit also loads the whole sub-app's data layer.
    waitMs: 500,
    firstLimit: 1.3,
    approach: async page => top(page).getByLabel('香港商城', { exact: true }),
    content: { within: pageOf('HKContain'), texts: ['全部现货', 'HK$'] },
    depth: 1,
  },
  {
    name: 'Cabinet layers',
    async approach(page) {
      await tap(top(page).getByLabel('智能酒柜', { exact: true }));
      await arrive(page, 'BindCabinet');
      return top(page).getByText('客厅酒柜');
    },
    content: { within: '[data-testid="layer:2"]', texts: ['拉菲古堡'] },
    depth: 2,
  },
];

/** A phone on which a member who owns cabinets has given their consent, logged in and searched once. */
export const memberContext = async (instance, origin) => {
  const context = await instance.newContext(PHONE);
  await giveConsent(context, origin);
  const page = await launch(context, origin);
  await page.evaluate(() => window.phone.send('push', { page: 'Login', params: {}, opened: true }));
  await arrive(page, 'Login');
  await top(page).getByRole('checkbox').tap();
  await top(page).getByLabel('账号').fill(CABINET_OWNER.account);
  await top(page).getByLabel('密码').fill(CABINET_OWNER.password);
  await top(page).getByText('登 录').tap();
  await arrive(page, 'AppMainTabContainer');
  await openSearch(page);
  await top(page).getByLabel('搜索', { exact: true }).fill(KEYWORD);
  await page.keyboard.press('Enter');
  await page.waitForFunction(keyword => localStorage['persist:root'].includes(`"${keyword}\\"`), KEYWORD);
  await page.close();
  return context;
};

/** Starts the app with an empty HTTP cache, and waits for the home page's products. */
export const launch = async (context, origin) => {
  const page = await context.newPage();
  await (await context.newCDPSession(page)).send('Network.clearBrowserCache');
  await page.goto(origin);
  await top(page).getByText('¥').first().waitFor();
  return page;
};

/**
 * Opens a page. Returns the time in ms from the finger leaving the screen to the first frame that shows all of
 * its `content`. A page can be read while it slides in, so the end of the slide isn't waited for.
 */
export const open = async (page, { approach, content }) => {
  const button = await approach(page);
  await button.scrollIntoViewIfNeeded();
  await page.waitForTimeout(PAUSE_MS);
  await page.evaluate(startStopwatch, content);
  await button.tap();
  return page.evaluate(() => globalThis.timeToContent);
};

/** Runs in the page. */
const startStopwatch = ({ within, texts }) => {
  const find = text => {
    const area = document.querySelector(within);
    const nodes = area && document.createTreeWalker(area, NodeFilter.SHOW_TEXT);
    while (nodes?.nextNode())
      if (nodes.currentNode.data.includes(text)) return nodes.currentNode.parentElement;
  };
  const isOnScreen = text => {
    const element = find(text);
    if (!element?.checkVisibility({ opacityProperty: true, visibilityProperty: true })) return false;
    const { left, top, width } = element.getBoundingClientRect();
    return width > 0 && left < innerWidth && top < innerHeight;
  };
  if (texts.some(isOnScreen)) throw new Error(`On screen before the tap: ${texts}`);
  globalThis.timeToContent = new Promise((resolve, reject) => {
    const onTap = ({ timeStamp }) => {
      const onFrame = () => {
        if (texts.every(isOnScreen)) resolve(performance.now() - timeStamp);
        else if (performance.now() - timeStamp > 20_000) reject(new Error(`Never on screen: ${texts}`));
        else requestAnimationFrame(onFrame);
      };
      requestAnimationFrame(onFrame);
    };
    addEventListener('touchend', onTap, { capture: true, once: true });
  });
};

/** Returns to the home page by the back button. */
export const close = async (page, { depth }) => {
  const pages = page.locator('[data-testid^="page:"]');
  await page.getByTestId('arriving').first().waitFor({ state: 'detached' });
  for (let step = 0; step < depth; step++) {
    const last = pages.nth((await pages.count()) - 1);
    await page.evaluate(() => window.phone.send('back'));
    await last.waitFor({ state: 'detached' });
  }
  await arrive(page, 'AppMainTabContainer');
};
