// The native implementations in src/platform, driven by the events that their libraries really send.
import { expect, test } from 'vitest';
import { IMAGES, SHOP, WINE_ID } from '../scenes/samples';
import { MEMBER } from '../scenes/scene';
import { control, os, startApp, testOn } from './fixtures.mjs';
import { hostPushModule } from './simulator/nativeModules.mjs';
import { descendants } from './simulator/renderer.mjs';

const CABINET_OWNER = '13800138002';

const startOn = async (page, params, options) => {
  const app = await startApp({ hostModules: { UmengPush: hostPushModule() }, ...options });
  app.push(page, params);
  await app.find(`page:${page}`);
  await app.settle();
  return app;
};

const startCabinetSearch = (permissions, settings) =>
  startOn(
    'WineCabinetContain',
    { initialRouteName: 'SelectCabinetLanYaPage' },
    { account: CABINET_OWNER, settings: { permissions, ...settings } },
  );

test('a cabinet is found over Bluetooth and gets the phone’s Wi-Fi name', async () => {
  const app = await startCabinetSearch(os === 'android' ? { location: 'granted' } : {});
  await app.tap('连接设备');
  await app.find('page:SetCabinetWifiPage');
  await app.find('请输入Wi-Fi名称', ({ props }) => props.text === 'Cellar-2.4G');
  await app.fill('请输入Wi-Fi密码(若无密码可不填)', '12345678');
  await app.tap('确定');
  await app.find('酒柜Wi-Fi已设置成功');
  expect(app.bluetoothFrames.at(-1).subarray(4, -1).toString()).toBe('\x0bCellar-2.4G\x0812345678');
  await app.waitUntil(() => !app.isBluetoothOpen, 'Bluetooth to be released');
});

testOn('android')('without the permission for nearby devices the search says so', async () => {
  const app = await startCabinetSearch({ location: 'granted', BLUETOOTH_SCAN: 'never' });
  await app.find('扫描酒柜需要允许附近设备权限');
});

testOn('android')('without the location service the search says so', async () => {
  const app = await startCabinetSearch({ location: 'granted' }, { locationService: 'off' });
  await app.find('扫描酒柜需要开启手机的位置信息');
});

testOn('android')('Bluetooth is asked for, and the search starts once the customer is back', async () => {
  const app = await startCabinetSearch({ location: 'granted' }, { bluetooth: 'off' });
  await app.waitUntil(() => /REQUEST_ENABLE/.test(app.opened[0]), 'the question');
  app.emit('appStateDidChange', { app_state: 'background' });
  app.emit('StateChangeEvent', 'PoweredOn');
  await app.settle();
  expect(app.query('正在扫描酒柜蓝牙中')).toBeUndefined();
  app.emit('appStateDidChange', { app_state: 'active' });
  await app.find('LBA0B1C2D3E423');
});

test('a picture from the album is compressed, uploaded and recognised', async () => {
  const settings = { lens: 'known', permissions: { camera: 'granted' } };
  const app = await startOn('DiscernWineHome', {}, { account: MEMBER, settings });
  await app.tap(/相册/);
  await app.find('page:WineRecognitionResultIndex');
  expect(await control('requests?path=/Common_Api/search')).toHaveLength(1);
});

test('a covered scanner leaves the camera to the page above, and scans again afterwards', async () => {
  const settings = { permissions: { camera: 'granted' } };
  const app = await startOn('ScanningPage', {}, { account: MEMBER, settings });
  const cameras = () => descendants(app.renderer.root()).filter(({ name }) => /ExpoCamera/.test(name));
  app.push('DiscernWineHome');
  await app.find('拍摄帮助');
  expect(cameras()).toHaveLength(1);

  await app.tap(/^(后退|返回)/);
  await app.waitUntil(() => !app.openPages().includes('DiscernWineHome'), 'the camera page to close');
  // Android's `data` is only a display text.
  const raw = `${SHOP}/activity/downloadapp?tltoken=computer`;
  const code = os === 'android' ? { data: SHOP, raw } : { data: raw };
  app.send(await app.find(/ExpoCamera/), 'topBarcodeScanned', { ...code, type: 'qr' });
  await app.find('page:ScanningLogin');
});

test('a refused camera leads to the system settings', async () => {
  const app = await startOn('ScanningPage', {}, { settings: { permissions: { camera: 'never' } } });
  await app.tap('请点击这前去允许');
  await app.waitUntil(() => /^app.settings/.test(app.opened[0]), 'the settings');
});

const startOnWebPage = () => startOn('WebViewPage', { url: `${SHOP}/account/myorder` }, { account: MEMBER });

test.each([
  ['topLoadingError', { code: -2 }],
  ['topHttpError', { statusCode: 502 }],
])('a web page that failed to load says so until a retry succeeds: %s', async (event, failure) => {
  const app = await startOnWebPage();
  const view = await app.find('RNCWebView');
  const page = { url: view.props.newSource.uri, title: '', loading: event === 'topHttpError' };
  app.send(view, event, { ...page, ...failure });
  // Android goes on to the error page.
  if (os === 'android') app.send(view, 'topLoadingStart', page);
  await app.settle();
  expect(app.query('重试')).toBeDefined();

  await app.tap('重试');
  let retried = view;
  if (os === 'ios' && event === 'topHttpError') {
    // `reload` could send an order again.
    retried = await app.find('RNCWebView', node => node.view !== view.view);
    expect(retried.props.newSource.uri).toBe(page.url);
  } else await app.waitUntil(() => view.view.commands?.at(-1)[0] === 'reload', 'the reload');
  app.send(retried, 'topLoadingStart', page);
  await app.waitUntil(() => !app.query('重试'), 'the notice to go');
});

testOn('android')('after the end of its process a new web view loads the page that was shown', async () => {
  const app = await startOnWebPage();
  const ended = await app.find('RNCWebView');
  const url = ended.props.newSource.uri.replace('myorder', 'mycoupon');
  app.send(ended, 'topLoadingStart', { url, title: '', loading: true });
  app.send(ended, 'topRenderProcessGone', { didCrash: false });
  const view = await app.find('RNCWebView', node => node.view !== ended.view);
  expect(view.props.newSource.uri).toBe(url);
});

test('a looping pager jumps off its padding, in whichever order the swipe’s end is reported', async () => {
  const app = await startApp();
  const pager = await app.find('RNCViewPager', ({ children }) => children.length > 3);
  const state = pageScrollState => () => app.send(pager, 'topPageScrollStateChanged', { pageScrollState });
  const select = position => () => app.send(pager, 'topPageSelected', { position });
  for (const events of [
    [select(0), state('idle')],
    [state('idle'), select(0)],
  ]) {
    pager.view.commands = [];
    for (const send of [state('dragging'), select(1), state('settling'), ...events]) send();
    expect(pager.view.commands).toEqual([['setPageWithoutAnimation', pager.children.length - 2]]);
  }
});

test('a swipe doesn’t press what it began on, and a tap on a moving pager counts', async () => {
  const app = await startOn('WineLabelSearchRecordList', {}, { account: MEMBER });
  const record = await app.find('拉菲古堡');
  const pager = await app.find('RNCViewPager');
  for (const [dx, openPage] of [
    [-100, 'WineLabelSearchRecordList'],
    [0, 'WineRecognitionResultIndex'],
  ]) {
    const lift = app.hold(record);
    // While the script is busy, no move follows this event, by which the library would end the press.
    app.send(pager, 'topPageScrollStateChanged', { pageScrollState: 'dragging' });
    lift(dx);
    await app.settle();
    expect(app.openPages().at(-1)).toBe(openPage);
  }
});

test('a zoomed picture keeps its drags from the pager', async () => {
  const images = [`${IMAGES}/images/unknown-label.png`, `${IMAGES}/images/unknown-label.png`];
  const app = await startOn('ImageShow', { images });
  const picture = () => app.shown(app.topPage()).find(({ name }) => /ExpoImage/.test(name));
  const doubleTap = () => {
    app.touch(picture());
    app.touch(picture());
  };
  doubleTap();
  await app.find('RNCViewPager', ({ props }) => props.scrollEnabled === false);
  const lift = app.hold(picture());
  // Android's pager ends a drag that isn't claimed by then.
  expect(app.shown().some(({ view }) => view.blocksNativeDrags)).toBe(os === 'android');
  lift();
  doubleTap();
  await app.find('RNCViewPager', ({ props }) => props.scrollEnabled);
});

test('a product’s detail pictures still open while they are zoomed', async () => {
  const app = await startOn('ProductInfo', { productId: 2011, productType: 1 });
  app.pinch(await app.find('详情图6'));
  await app.tap('详情图6');
  await app.find('page:ImageShow');
});

test('a scrolled list that becomes shorter keeps no row beyond its end', async () => {
  const app = await startApp();
  const { RecyclerViewManager } = app.require(
    'node_modules/@shopify/flash-list/dist/recyclerview/RecyclerViewManager.js',
  );
  const range = (from, to) => Array.from({ length: to - from }, (_, index) => from + index);
  let data = range(0, 14);
  const props = () => ({ data, keyExtractor: String });
  const list = new RecyclerViewManager(props());
  const indexes = () => [...list.getRenderStack().values()].map(({ index }) => index);
  const layOut = () => {
    let isChanged = true;
    while (isChanged) {
      list.updateLayoutParams({ width: 390, height: 700 }, 0);
      const rows = indexes().map(index => ({
        index,
        dimensions: { width: 390, height: 60 + ((data[index] * 37) % 200) },
      }));
      isChanged = list.modifyChildrenLayout(rows, data.length);
    }
    list.animationOptimizationsEnabled = false;
  };
  const show = items => {
    data = items;
    list.updateProps(props());
    list.processDataUpdate();
  };
  const scrollTo = (offset, direction) => {
    list.updateScrollOffset(offset, { x: 0, y: direction });
    layOut();
  };

  layOut();
  const kept = [0, 6, 7, 8, 11, 12, 13];
  show(kept);
  layOut();
  show([...kept, ...range(14, 24)]);
  layOut();
  scrollTo(1455, 0);
  scrollTo(460, -1);
  show([0, 7, 8, ...range(11, 23)]);
  expect(Math.max(...indexes())).toBeLessThan(data.length);
  expect(() => list.getLayout(data.length)).not.toThrow();
});

test('the status bar is readable on white and on black pages, and hidden in a full-screen video', async () => {
  const app = await startOn('AboutApp');
  const bars = [{ ...app.statusBarShown() }];
  for (const [page, params] of [['ShortVideoDetailPage'], ['VideoPage', { videoSrc: `${IMAGES}/a.mp4` }]]) {
    app.push(page, params);
    await app.find(`page:${page}`);
    bars.push({ ...app.statusBarShown() });
  }
  expect(bars).toEqual([
    { style: 'dark', hidden: false },
    { style: 'light', hidden: false },
    { style: 'light', hidden: true },
  ]);
});

const pagerLocksAround = (app, view) =>
  app
    .shown()
    .filter(node => node.name === 'RNCViewPager' && descendants(node).includes(view.node))
    .map(({ props }) => !props.scrollEnabled);

test('a video’s slider locks the pagers around it while it is held', async () => {
  const app = await startOn('ProductInfo', { productId: 1011, productType: 1 });
  await app.tap('播放视频');
  const slider = (await app.find('00:00')).view.parent.children[1];
  const locks = () => pagerLocksAround(app, slider);
  expect(locks()).toEqual([false, false]);
  const lift = app.hold(slider.children.at(-1).node);
  await app.settle();
  expect(locks()).toEqual([true, true]);
  lift();
  await app.settle();
  expect(locks()).toEqual([false, false]);
});

testOn('android')('a row of chips locks the pagers around it until its drag ends', async () => {
  const app = await startOn('WineRecognitionResultIndex', { resId: WINE_ID }, { account: MEMBER });
  await app.tap('资料');
  const { view } = await app.find('扩展信息');
  const row = await app.find(/HorizontalScrollView/, node => descendants(node).includes(view.node));
  for (const [events, isLocked] of [
    [['topTouchStart'], true],
    // Android sends both at once when the row begins to scroll, and no touch after them.
    [['topTouchCancel', 'topScrollBeginDrag'], true],
    [['topScrollEndDrag'], false],
  ]) {
    for (const event of events) app.send(row, event, { touches: [], changedTouches: [] });
    await app.settle();
    expect(pagerLocksAround(app, view)).toEqual([isLocked, isLocked]);
  }
});
