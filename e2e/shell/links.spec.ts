import { UrlUtil } from '@/config/UrlUtil';
import { outsideTarget } from '@/navigation/outsideTarget';
import { expect, test } from '../harness';
import { scenes } from '../scenes';
import { openingSteps } from '../scenes/scene';

/** What the app reports whichever page opens. Anything else that isn't known to ask for data counts as a change. */
const reports = /visitRecord|RecordFootprint|SetUMPushDeviceToken|UpdateAllCabientPositionState|ClickModule/;
const questions =
  /\/(get|find)\w*(\/\w+)?$|(info|list|index|ByTopic|LatestOneMessage|ChineseWine|asmx\/Wine)$/i;

test('links to the pages of all scenes open those that the table lists, and change nothing for the member', async ({
  app,
  page,
}) => {
  test.setTimeout(240_000);
  const targets = scenes.flatMap(scene => {
    const [step] = openingSteps({ ...scene, via: undefined, launch: undefined });
    if (!step || !('push' in step)) return [];
    const query = `pagename=${step.push}&pageparams=${encodeURIComponent(JSON.stringify(step.params ?? {}))}`;
    const opened = outsideTarget({ routeName: step.push, params: step.params })?.routeName;
    const route = opened === step.push ? (scene.endsOn ?? scene.route) : opened;
    return { uri: `marvessan://x/?${query}`, route, isOpen: opened !== undefined };
  });
  const closed = targets.filter(({ isOpen }) => !isOpen);
  const open = targets.filter(({ isOpen }) => isOpen);
  expect(closed.length).toBeGreaterThan(20);

  // Two links to one route in a single tick open it once, so neighbours are kept apart.
  const rounds = Array.from({ length: 10 }, (_, round) => open.filter((_, index) => index % 10 === round));
  await app.start({ member: true, phone: { permissions: { camera: 'granted' } } });
  for (const links of [closed, ...rounds]) {
    await app.open();
    await app.settle();
    const before = (await app.requests('')).length;
    await page.evaluate(
      uris => {
        for (const uri of uris) window.phone.send('link', uri);
      },
      links.map(({ uri }) => uri),
    );
    await app.settle();
    const shown = page.locator('[data-testid^="page:"]');
    if (links === closed) await expect(shown).toHaveCount(1);
    else for (const { route } of links) await expect(page.getByTestId(`page:${route}`)).not.toHaveCount(0);
    await app.settle(500);
    const changes = (await app.requests(''))
      .slice(before)
      .filter(({ method, path }) => method !== 'GET' || /^\/(hkshop|api)\//.test(path))
      .map(({ host, path }) => host + path)
      .filter(address => !questions.test(address) && !reports.test(address));
    expect(changes).toEqual([]);
  }
});

test('a link to a page that the app lacks shows its web page, with a way back', async ({ app, page }) => {
  await app.start({ member: true, os: 'ios' });
  const points = { url: `${UrlUtil.getJFShopAppBaseUrl()}/Order/OrderList?hiddenBar=true` };
  for (const [uri, text] of [
    [`${UrlUtil.getHKShopBaseUrl()}/feedBackActivite`, '老客户回馈'],
    [
      `marvessan://x/?pagename=jfShopPage&pageparams=${encodeURIComponent(JSON.stringify(points))}`,
      '没有相关订单',
    ],
  ]) {
    await page.evaluate(url => window.phone.send('link', url!), uri);
    await app.topIs('WebViewPage');
    await expect(app.web.locator('body')).toContainText(text!);
    await app.top.getByLabel('后退').click();
    await app.topIs('AppMainTabContainer');
  }
});

test.describe('from the panel beside the phone', () => {
  test.use({ viewport: { width: 1200, height: 900 } });

  test('each shortcut opens its page, also as the start of the app', async ({ app, page }) => {
    test.setTimeout(120_000);
    await app.start({ phone: { permissions: { camera: 'granted' } } });
    const group = page.locator('section', { hasText: '桌面快捷方式' });
    for (const [name, route] of [
      ['拍照查酒', 'DiscernWineHome'],
      ['红酒知识', 'WineKnowledgeHome'],
      ['会员商城', 'MemberShopTabContainer'],
      ['跨境商城', 'MemberShopTabContainer'],
    ])
      for (const way of ['打开', '由它启动']) {
        await group.locator('select').selectOption(name!);
        await group.getByText(way).click();
        await app.topIs(route!);
        await app.back();
        await app.topIs('AppMainTabContainer');
      }
  });

  test('each sample code leads where it did', async ({ app, page }) => {
    test.setTimeout(120_000);
    await app.start({ member: '13800138002', phone: { permissions: { camera: 'granted' } } });
    const group = page.locator('section', { hasText: '扫描样例' });
    const results: Record<string, string | RegExp> = {
      '商品（类型）': 'ProductInfo',
      '商品（编号）': 'ProductInfo',
      '商品（酒款与年份）': 'ProductInfo',
      电脑端登录: 'ScanningLogin',
      小程序商城链接: 'WebViewPage',
      网页码: 'WebViewPage',
      本站网页: 'WebViewPage',
      外部链接: /链接：https:\/\/example.org/,
      未绑定的酒柜: /绑定成功/,
      他人的酒柜: /继续绑定/,
      酒柜屏幕上的码: 'WineDiscernIndex',
      智能标签: 'BindWineTipPage',
      无法识别的码: /不支持当前二维码,内容：你好/,
    };
    const names = await group.locator('select').last().locator('option').allTextContents();
    expect(names).toEqual(Object.keys(results));
    for (const [name, result] of Object.entries(results)) {
      await app.open();
      await app.push('ScanningPage');
      await app.topIs('ScanningPage');
      await group.locator('select').last().selectOption(name);
      await group.getByText('扫描样例').click();
      if (typeof result === 'string') await app.topIs(result);
      else await expect(page.getByText(result).last()).toBeVisible();
    }
  });
});
