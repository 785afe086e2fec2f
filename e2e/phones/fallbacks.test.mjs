// The app as this repository builds it: no host app adds its modules.
import { expect, test, vi } from 'vitest';
import { SHOP } from '../scenes/samples';
import { MEMBER } from '../scenes/scene';
import { os, startApp, testOn } from './fixtures.mjs';
import { hostPushModule } from './simulator/nativeModules.mjs';

const modulesOf = app => app.require('src/platform/nativeModules/index.ts').nativeModules;

const startOnWebPage = async options => {
  const app = await startApp({ account: MEMBER, launchUrl: `${SHOP}/account/myorder`, ...options });
  await app.find('page:WebViewPage');
  return app;
};

const payments = [
  ['WXPay', { prepayId: 'p1' }, '调起微信支付失败,向微信注册App失败!'],
  ['Alipay', { orderInfo: 'o1' }, '发起支付宝支付失败!请联系客服'],
  ['CupApp', { tn: 't1' }, '发起银联支付失败!请联系客服'],
];

test('a release says in Chinese that a payment could not start, and plays no outcome', async () => {
  const app = await startOnWebPage({ isRelease: true });
  const view = await app.find('RNCWebView');
  for (const [command, payment, text] of payments) {
    await app.postFromPage(command, payment);
    await app.find(text);
  }
  app.send(view, 'topShouldStartLoadWithRequest', {
    url: 'alipays://platformapi/startapp',
    lockIdentifier: 1,
  });
  await app.find('发起支付宝支付失败!请联系客服');
  expect(app.alerts).toEqual([]);
});

test.each(payments)('in a stand-in build an alert plays the outcomes of %s', async (command, payment) => {
  const app = await startOnWebPage();
  const pay = async outcome => {
    await app.postFromPage(command, { ...payment, payResultUrl: `${SHOP}/account/paid` });
    (await app.waitUntil(() => app.alerts.shift(), 'the alert')).press(outcome);
  };
  await pay('取消支付');
  await app.find('支付取消');
  await pay('支付成功');
  await app.find('RNCWebView', ({ props }) => props.newSource?.uri.endsWith('/account/paid'));
});

test('a forced update is offered, and its address goes to the system', async () => {
  const url = 'https://downloads.test/marvessan';
  const lastForceUpdateVersion = os === 'ios' ? '9.0.0' : 300;
  const body = {
    showUpateAlert: true,
    lastForceUpdateVersion,
    serverVersion: '9.0.0',
    serverVersionCode: 300,
    url,
  };
  const app = await startApp({ rules: [{ path: '/app/update_', body }] });
  await app.tap('立即更新');
  await app.waitUntil(() => app.opened.includes(url), 'the download');
});

test('sharing opens the system’s sheet and needs no WeChat', async () => {
  const app = await startApp({ isRelease: true });
  const completion = vi.fn();
  const { ShareUtil } = app.require('src/utils/device/ShareUtil.ts');
  ShareUtil.shareByBoard('0', '', '拉菲', '2010', `${SHOP}/xproduct/1001`, '', completion);
  expect(await app.waitUntil(() => app.shared[0], 'the sheet')).toContain(
    `拉菲\n2010\n${SHOP}/xproduct/1001?st=`,
  );
  await app.settle();
  // Android can't tell whether anything was shared.
  expect(completion.mock.calls).toEqual(os === 'ios' ? [['success']] : []);
});

test('the badge is set, and clearing the cache spares photos', async () => {
  const app = await startApp();
  app.require('src/utils/nativeModules/RNBridgeModuleUtil.ts').RNBridgeModuleUtil.setAppIconBadgeNumber(150);
  await app.waitUntil(() => app.badge === 99, 'the badge');

  const [pictures, pages] =
    os === 'ios' ? ['com.hackemist.SDImageCache', 'WebKit'] : ['image_manager_disk_cache', 'WebView'];
  app.files.set(`file:///cache/${pictures}/a`, 300).set(`file:///cache/${pages}/b`, 20);
  app.files.set('file:///cache/Camera/label.jpg', 1);
  const { HttpCache } = modulesOf(app);
  expect([await HttpCache.getImageCacheSize(), await HttpCache.getHttpCacheSize()]).toEqual([300, 20]);
  await Promise.all([HttpCache.clearCache(), HttpCache.clearImageCache()]);
  expect([...app.files.keys()]).toEqual(['file:///cache/Camera/label.jpg']);
});

test('a host module may have single methods, such as the one that starts the analytics SDK', async () => {
  const initUMengSDK = vi.fn();
  const name = os === 'ios' ? 'RNBridgeModule' : 'VersionModule';
  const app = await startApp({ launch: 'first', hostModules: { [name]: { initUMengSDK } } });
  expect(initUMengSDK).not.toHaveBeenCalled();
  await app.tap('同意');
  await app.waitUntil(() => initUMengSDK.mock.calls.length === 1, 'the SDK to start');

  modulesOf(app)[name].setAppIconBadgeNumber(7);
  await app.waitUntil(() => app.badge === 7, 'the badge');
  app.require('src/utils/device/ShareUtil.ts').ShareUtil.authAndShareboardShareImage(`${SHOP}/a.png`);
  await app.waitUntil(() => app.shared[0], 'the system’s share sheet');
});

testOn('android')('settings pages open, and a package comes over https only', async () => {
  const app = await startApp({ settings: { notifications: false } });
  const { VersionModule, UpdateApp } = modulesOf(app);
  await VersionModule.gotoSetting();
  VersionModule.gotoSettingByName('android.settings.ACTION_LOCATION_SOURCE_SETTINGS');
  await app.require('src/utils/nativeModules/RNBridgeModuleUtil.ts').RNBridgeModuleUtil.gotoAppSetting();
  await new Promise(VersionModule.launchAppDetail);
  UpdateApp.downloadApkDialog('http://downloads.test/marvessan.apk');
  expect(app.opened).toEqual([
    'android.settings.APP_NOTIFICATION_SETTINGS',
    'android.settings.LOCATION_SOURCE_SETTINGS',
    'app settings',
    'market://details?id=com.marvessan.marvessan',
  ]);
  expect(app.toasts).toEqual(['下载失败，请前往应用市场更新']);
  expect(await new Promise(VersionModule.isNotificationEnabled)).toBe(false);
});

testOn('ios')('permissions are the system’s', async () => {
  const app = await startApp();
  const { checkPermission, requestPermission, Permissions } = app.require(
    'src/utils/device/PermissionUtil.ts',
  ).PermissionUtil;
  for (const permission of [Permissions.Camera, Permissions.Album, Permissions.Audio]) {
    app.permissionAnswers.push('denied', 'granted');
    const answers = [];
    for (const call of [requestPermission, checkPermission, requestPermission, checkPermission])
      answers.push(await call(permission));
    expect(answers).toEqual([false, false, true, true]);
  }
  expect(await checkPermission(Permissions.Notification)).toBe(true);
});

testOn('ios')('speech becomes text: a short run, a long one, and silence', async () => {
  const app = await startApp();
  const { SpeechRun } = app.require('src/components/media/voiceSearch/SpeechRun.ts');
  const speech = app.expo.modules.ExpoSpeechRecognition;
  const say = transcript => speech.emit('result', { isFinal: true, results: [{ transcript }] });
  const record = (isLong, speak) =>
    new Promise(resolve => {
      const run = new SpeechRun({
        onListening: () => speak(run),
        onPartialText() {},
        onText: resolve,
        onNoResult: resolve,
      });
      run.start(isLong);
    });

  expect(await record(false, () => say('拉菲'))).toBe('拉菲');
  const dictate = run => {
    say('拉菲');
    say('古堡');
    run.finish();
  };
  expect(await record(true, dictate)).toBe('拉菲古堡');
  expect(await record(false, () => speech.emit('end'))).toBe('no-speech');
});

test.each(['支付宝', '银联支付'])('a Hong Kong order paid by %s counts as paid', async channel => {
  const app = await startApp({ account: MEMBER, hostModules: { UmengPush: hostPushModule() } });
  app.push('HKContain', { initialRouteName: 'OrderListPage', initialRouteParams: { orderState: 'NotPay' } });
  await app.tap('去付款');
  await app.tap(channel);
  await app.tap('去付款');
  (await app.waitUntil(() => app.alerts.shift(), 'the alert')).press('支付成功');
  await app.tap('查看订单');
  await app.find('待发货');
});
