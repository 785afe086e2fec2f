import { setTimeout as sleep } from 'node:timers/promises';
import { expect, test } from 'vitest';
import { hostName } from '@/config/hosts';
import { mainDomain } from '@/config/settings';
import { HK_SHOP, SHOP } from '../scenes/samples';
import { MEMBER, PASSWORD } from '../scenes/scene';
import { control, os, restartApp, startApp, testOn } from './fixtures.mjs';
import { screenSize } from './simulator/layout.mjs';
import { hostPushModule } from './simulator/nativeModules.mjs';
import { descendants, frameOf } from './simulator/renderer.mjs';
import { stub } from './simulator/stubs.mjs';

const isField = ({ name }) => /TextInput/.test(name);

const feedRequests = () => control('requests?path=GetIndexTopicCategory');

const openWebPage = async (app, path) => {
  app.emit('url', { url: SHOP + path });
  await app.find('page:WebViewPage');
};

test('a new user agrees, logs in, finds their own cart, and the page commands the app', async () => {
  const app = await startApp({ launch: 'first' });
  await app.tap('同意');
  await app.find(/¥/);
  await app.tap('会员中心');
  await app.tap('点击登录/注册');
  await app.find('page:SmsLogin');
  await app.tap('账号密码登录');
  await app.find('page:Login');
  await app.tap('我已阅读并同意');
  await app.fill('账号', MEMBER);
  await app.fill('密码', PASSWORD);
  await app.tap('登 录');
  await app.find('林疏影');
  await app.tap('购物车');

  const { uri } = (await app.find('RNCWebView')).props.newSource;
  const cartWith = async cookie => (await fetch(app.resolveUrl(uri), { headers: { cookie } })).text();
  expect(await cartWith('')).toContain('登录后可查看');
  expect(await cartWith(app.cookieHeader(uri))).not.toContain('登录后可查看');

  await app.postFromPage('openAppPage', { pageName: 'AboutApp' });
  await app.find('page:AboutApp');
});

test.each([
  ['a stand-in build', false],
  ['a release', true],
])('in %s only the retailer’s https pages reach the bridge', async (_, isRelease) => {
  const app = await startApp({ isRelease });
  await openWebPage(app, '/account/myorder');
  for (const sender of [`https://evil.test/_host/${hostName('appWeb')}/x`, `http://${hostName('appWeb')}/x`])
    await app.postFromPage('openAppPage', { pageName: 'Privacy' }, sender);
  await app.postFromPage('openAppPage', { pageName: 'AboutApp' });
  await app.find('page:AboutApp');
  expect(app.openPages()).not.toContain('Privacy');
});

test('a release sends the login to https hosts only, and a page can’t add cookie attributes', async () => {
  const app = await startApp({ isRelease: true, account: MEMBER });
  await app.waitUntil(() => app.cookieHeader(SHOP).includes('WINE.AUTH='), 'the login cookie');
  expect(app.cookieHeader(`http://${hostName('labelRecognition')}/`)).toBe('');

  await openWebPage(app, '/account/myorder');
  await app.postFromPage('setCookie', { name: 'note', value: 'a;\r\nb' });
  const cookie = await app.waitUntil(() => app.cookies.find(({ name }) => name === 'note'), 'the cookie');
  expect(cookie).toEqual({
    name: 'note',
    value: 'a%3B%0D%0Ab',
    domain: `.${mainDomain}`,
    path: '/',
    secure: true,
  });
});

const startRefusingLogin = disk => {
  disk.get = key => {
    if (key.startsWith('secure:')) throw new Error('The phone is locked');
    return Map.prototype.get.call(disk, key);
  };
  return restartApp();
};

const startRefusingAll = async disk => {
  const stored = disk.get('persist:root');
  const RNCAsyncStorage = {
    multiGet: (_keys, done) => setImmediate(done, [{ message: 'The phone is locked' }]),
    multiSet(entries, done) {
      for (const [key, value] of entries) disk.set(key, value);
      setImmediate(done);
    },
  };
  const app = await restartApp({ hostModules: { RNCAsyncStorage } });
  await app.tap('同意');
  await app.settle();
  expect(disk.get('persist:root')).toBe(stored);
  return app;
};

test.each([
  ['the login', startRefusingLogin],
  ['anything', startRefusingAll],
])('a phone that refuses to read %s shows a guest, and at the next start the member', async (_, start) => {
  const { disk } = await startApp({ account: MEMBER });
  const guestApp = await start(disk);
  await guestApp.tap('会员中心');
  await guestApp.find('点击登录/注册');

  delete disk.get;
  const app = await restartApp({ isRelease: true });
  await app.tap('会员中心');
  await app.find('林疏影');
  await app.waitUntil(() => app.cookieHeader(SHOP).includes('WINE.AUTH='), 'the login cookie');
});

test('a link in a foreign page counts as one from outside', async () => {
  const hostModules = { UmengPush: hostPushModule() };
  const app = await startApp({ hostModules, isRelease: true, account: MEMBER });
  // After a logout Android's cookie says "null".
  const isLoggedIn = () => /WINE\.AUTH=(?!null)/.test(app.cookieHeader(SHOP));
  await app.waitUntil(isLoggedIn, 'the login cookie');
  const foreignPage = 'https://foreign.test/order/cashier';
  app.push('WebViewPage', { url: `${SHOP}/order/list`, title: '账户安全', showNavBar: false });
  const view = await app.find('RNCWebView');
  await app.settle();
  const show = url => {
    app.send(view, 'topLoadingStart', { url, loading: true, canGoBack: true });
    app.send(view, 'topLoadingFinish', { url, loading: false, canGoBack: true });
  };
  const follow = url =>
    app.send(view, 'topShouldStartLoadWithRequest', {
      url,
      isTopFrame: true,
      navigationType: 'click',
      lockIdentifier: 1,
    });
  show(foreignPage);
  await app.tap('后退');
  await app.settle();
  expect(['账户安全', '确认放弃支付？'].filter(text => app.query(text))).toEqual([]);
  if (os === 'android') {
    app.send(view, 'topLoadingStart', { url: `${SHOP}/order/list`, loading: true, canGoBack: true });
    await app.waitUntil(() => !app.query('后退'), 'the page without a second bar');
    show(`${SHOP}/order/list`);
    app.emit('hardwareBackPress');
    // The foreign page is back, but Android hasn't reported it yet.
    follow(`${SHOP}/account/login`);
    show(foreignPage);
  }
  // The foreign page stays until this one has loaded, which may be never.
  follow(`${SHOP}/order/list`);
  // iOS reports a load that begins, and Android one that was cancelled, as if the view had finished loading it.
  const report = os === 'ios' ? 'topLoadingStart' : 'topLoadingFinish';
  app.send(view, report, { url: `${SHOP}/order/list`, title: '澄醴阁', loading: false });
  await app.find('后退');
  follow(`${SHOP}/account/login`);
  follow(`${HK_SHOP}/x?pagename=PaymentNavigator&pageparams=`);
  follow(`${HK_SHOP}/goods/8001?st=1`);
  await app.find('page:ProductInfo');
  await app.settle();
  expect(app.openPages()).toEqual(['AppMainTabContainer', 'HKContain', 'ProductInfo']);
  expect(isLoggedIn()).toBe(true);
});

test('a link starts the app on its page, without the launch advert', async () => {
  const app = await startApp({
    launch: 'old',
    launchUrl: `marvessan://${hostName('appWeb')}/account/myorder`,
  });
  await app.find('page:WebViewPage');
  expect(app.openPages()).toEqual(['AppMainTabContainer', 'WebViewPage']);
});

testOn('android')('links still open after Android has opened the app anew before it closed it', async () => {
  const app = await startApp();
  const { currentNavigation } = app.require('src/navigation/currentNavigation.ts');
  const before = currentNavigation();
  app.context.RN$AppRegistry.runApplication('main', { rootTag: 11, initialProps: {}, fabric: true });
  await app.waitUntil(() => ![before, undefined].includes(currentNavigation()), 'the second start');
  app.context.RN$stopSurface(1);
  await app.settle();
  await openWebPage(app, '/account/myorder');
});

test('a link that the host’s push module reports too opens once', async () => {
  const app = await startApp({ hostModules: { UmengPush: hostPushModule() } });
  const uri = `${SHOP}/account/myorder`;
  await openWebPage(app, '/account/myorder');
  app.emit('DidOpenMessage', os === 'ios' ? { uri } : { extra: JSON.stringify({ uri }) });
  app.push('AboutApp');
  await app.find('page:AboutApp');
  await app.settle();
  expect(app.openPages()).toEqual(['AppMainTabContainer', 'WebViewPage', 'AboutApp']);
});

testOn('ios')('a push that arrives while the app is open is shown by the app alone', async () => {
  const app = await startApp({ hostModules: { UmengPush: hostPushModule() } });
  const push = { aps: { alert: { title: '会员日', body: '全场九折' } } };
  const notification = { request: { content: {}, trigger: { type: 'push', payload: push } } };
  app.expo.modules.ExpoNotificationsHandlerModule.emit('onHandleNotification', { id: 'push', notification });
  app.emit('DidReceiveMessage', push);
  await app.find('会员日：全场九折');
  expect(app.banners).toEqual([]);
});

test('a quantity is checked by the tap that buys it, although the tap doesn’t blur its field', async () => {
  const app = await startApp({ account: MEMBER, hostModules: { UmengPush: hostPushModule() } });
  app.push('FastDeliveryShop', { saleChannel: { SaleChannelId: 12, Name: '徐汇店', OnSale: true } });
  await app.tap('增加');
  await app.fill('数量', '999');
  await app.tap('去结算');
  await app.find('库存不足');
  expect(app.openPages()).not.toContain('WebViewPage');
});

test.each([
  ['Login', {}, '密码'],
  ['HKContain', { initialRouteName: 'AddressAddOrEdit' }, '手机号码'],
])('on %s a field that is tapped while the page slides in keeps the focus', async (page, params, name) => {
  const app = await startApp({ hostModules: { UmengPush: hostPushModule() } });
  app.push(page, params);
  // iOS reports the keyboard only once it has slid in.
  app.send(await app.find(name, isField), 'topFocus');
  await sleep(700);
  const fields = descendants(app.topPage()).filter(isField);
  expect(fields.length).toBeGreaterThan(1);
  expect(fields.flatMap(({ view }) => view.commands ?? [])).toEqual([]);
});

test('a list shows that it is refreshing from the pull on, until another page covers it', async () => {
  const app = await startApp({ account: MEMBER });
  const navigation = app.require('src/navigation/currentNavigation.ts').currentNavigation();
  navigation.navigate('HKContain', { initialRouteName: 'OrderListPage' });
  await app.find('page:OrderListPage');
  const { view } = await app.find(/^(PullToRefreshView|AndroidSwipeRefreshLayout)$/);
  await app.settle();
  await control('rules', { path: 'getOrderListByOrderState', delayMs: 5000 });
  app.send(view.node, 'topRefresh', {});
  await app.waitUntil(() => view.node.props.refreshing, 'the spinner');
  expect(view.commands).toBeUndefined();
  navigation.navigate('AboutApp');
  await app.waitUntil(() => !view.node.props.refreshing, 'its end');
  expect(app.openRequests).toBeGreaterThan(0);
});

testOn('ios')('a shortcut opens its page, at the start and later', async () => {
  const app = await startApp({ launchShortcut: 'com.marvessan.marvessan.WineKnowledge' });
  await app.find('page:WineKnowledgeHome');
  app.expo.modules.ExpoQuickActions.emit('onQuickAction', { id: 'com.marvessan.marvessan.MemberShop' });
  await app.find('page:MemberShopTabContainer');
});

testOn('ios')('a tapped push starts the app on its page', async () => {
  const launchPush = { aps: { alert: '订单已发货' }, page: 'AboutApp', params: '{}' };
  const app = await startApp({ launchPush, hostModules: { UmengPush: hostPushModule() } });
  await app.find('page:AboutApp');
});

test('under the launch advert the home page loads only its first page', async () => {
  const app = await startApp({ launch: 'old' });
  await app.find('page:Splash');
  await app.find(/^跳过/);
  await app.waitUntil(() => Date.now() - app.lastActivity > 1500, 'the requests to end');
  expect(await feedRequests()).toHaveLength(1);
});

test('under the one-key page the home page keeps its height, without which it loads every page', async () => {
  const ShanYanModule = stub({ openLoginPage: () => new Promise(() => {}) });
  const app = await startApp({ hostModules: { UmengPush: hostPushModule(), ShanYanModule } });
  const home = await app.find('page:AppMainTabContainer');
  app.push('OneKeyLogin');
  await app.find('page:OneKeyLogin');
  await app.settle();
  expect(frameOf(home).height).toBeGreaterThan(0);
  expect(await feedRequests()).toHaveLength(1);
});

testOn('android')('the tabs keep clear of the system bar when the window is laid out late', async () => {
  const app = await startApp({ isLaidOutLate: true });
  const { y, height } = frameOf(await app.find('会员中心'));
  expect(y + height).toBeLessThan(screenSize.height - app.insets.bottom);
});

testOn('android')('the top bar makes room for the status bar of a window that grows', async () => {
  const app = await startApp({ account: MEMBER, insets: { top: 0 } });
  await app.tap('会员中心');
  await app.tap('设置');
  const title = await app.find('设置', ({ name }) => name === 'RCTText');
  const before = frameOf(title).y;
  app.insets.top = 24;
  const window = { ...screenSize, height: screenSize.height + 1, scale: 3, fontScale: 1 };
  app.emit('didUpdateDimensions', { window, screen: window });
  await app.waitUntil(() => frameOf(title).y === before + 24, 'the title below the status bar');
});

test('a cabinet that opens over a landscape video fits the phone held upright', async () => {
  const app = await startApp({ account: '13800138002', hostModules: { UmengPush: hostPushModule() } });
  const turn = (width, height) => {
    const window = { width, height, scale: 3, fontScale: 1 };
    app.emit('didUpdateDimensions', { window, screen: window });
  };
  turn(screenSize.height, screenSize.width);
  app.push('WineCabinetContain');
  await app.find('page:BindCabinet');
  await app.settle();
  turn(screenSize.width, screenSize.height);
  await app.settle();
  const widths = descendants(app.topPage()).map(node => frameOf(node).width);
  expect(Math.max(...widths)).toBe(screenSize.width);
});

test('in the member centre badges stand at their icons, and icons within their cards', async () => {
  const app = await startApp({ account: MEMBER });
  await app.tap('会员中心');
  const badge = (await app.find('count')).view;
  expect(badge.box.layout.x).toBeLessThan(badge.parent.box.layout.width);
  const card = (await app.find('会员权益')).view.parent.parent.node;
  const { x, width } = frameOf(card);
  for (const part of descendants(card).map(frameOf)) {
    expect(part.x).toBeGreaterThanOrEqual(x);
    expect(part.x + part.width).toBeLessThanOrEqual(x + width + 1);
  }
});

test('before the first content no page but the first screen has run, under the host’s name too', async () => {
  let first;
  const app = await startApp({
    component: 'RN_MarvessanApp',
    onViewUpdate(node, { modulesRun, renderer }) {
      if (node.props.testID === 'home-content')
        first ??= { modules: [...modulesRun], views: renderer.viewCount() };
    },
  });
  await app.find(/¥/);
  const isOtherPage = path => /^src\/(pages\/(?!home\/)|webContainer\/|appModules\/\w+\/pages\/)/.test(path);
  expect(first.modules).toContain('src/pages/home/Index.tsx');
  expect(first.modules.filter(isOtherPage)).toEqual([]);
  await app.settle();
  console.log(`${os}, first content: ${first.modules.length} modules run, ${first.views} views made`);
  console.log(`${os}, settled: ${app.modulesRun.length} modules run, ${app.renderer.viewCount()} views made`);
});

testOn('android')('back closes a dialog before the page that opened under it', async () => {
  const app = await startApp({ account: MEMBER, hostModules: { UmengPush: hostPushModule() } });
  const question = '确定要退出登录？';
  app.push('MemberSetting');
  await app.tap('退出登录');
  await app.find(question);
  app.push('AboutApp');
  await app.find('page:AboutApp');
  app.emit('hardwareBackPress');
  await app.waitUntil(() => !app.query(question), 'the dialog to close');
  expect(app.openPages()).toContain('AboutApp');
  app.emit('hardwareBackPress');
  await app.waitUntil(() => !app.openPages().includes('AboutApp'), 'the page to close');
});

testOn('ios')('a web page that is swiped away tells its opener, as the back button does', async () => {
  const app = await startApp();
  const heard = [];
  const navigation = app.require('src/navigation/currentNavigation.ts').currentNavigation();
  navigation.navigate('WebViewPage', { url: SHOP, callback: ({ type }) => heard.push(type) });
  await app.find('page:WebViewPage');
  navigation.pop();
  await app.waitUntil(() => heard.includes('backRefresh'), 'the message');
});

testOn('android')('search results stay when Android gives back the focus, and go with a tap', async () => {
  const app = await startApp();
  const navigation = app.require('src/navigation/currentNavigation.ts').currentNavigation();
  navigation.navigate('Search', { contentShowViewType: 'searchResultView', searchText: '拉菲' });
  await app.find('page:Search');
  await app.find(/¥/);
  app.send(await app.find('搜索', isField), 'topFocus');
  await app.settle();
  expect(app.query(/¥/)).toBeDefined();
  await app.tap('搜索', isField);
  await app.waitUntil(() => !app.query(/¥/), 'the suggestions');
});
