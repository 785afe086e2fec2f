// The native modules of React Native and of the libraries that aren't Expo's. No partner's SDK is among them.
import { createBluetooth } from './bluetooth.mjs';
import { screenSize } from './layout.mjs';
import { createNetworking } from './networking.mjs';
import { stub, stubs, withConstants } from './stubs.mjs';

export const createNativeModules = phone => ({
  ...coreModules(phone),
  ...(phone.os === 'android' ? androidModules(phone) : iosModules(phone)),
  ...libraryModules(phone),
});

const window = { ...screenSize, scale: 3, fontScale: 1 };

const coreModules = phone => ({
  PlatformConstants: withConstants({
    Version: 36,
    osVersion: '26.0',
    reactNativeVersion: { major: 0, minor: 88, patch: 2 },
  }),
  DeviceInfo: withConstants({ Dimensions: { window, screen: window } }),
  SourceCode: withConstants({ scriptURL: 'http://localhost:8081/index.bundle' }),
  AppState: withConstants({ initialAppState: 'active' }),
  StatusBarManager: withConstants(
    { HEIGHT: phone.insets.top, DEFAULT_BACKGROUND_COLOR: 0 },
    {
      setStyle: style => (phone.statusBar.style = style.replace('-content', '')),
      setHidden: hidden => (phone.statusBar.hidden = hidden),
    },
  ),
  I18nManager: withConstants({ isRTL: false }),
  Appearance: stub({ getColorScheme: () => 'light' }),
  NativeMicrotasksCxx: { queueMicrotask: callback => queueMicrotask(phone.guard(callback)) },
  NativeIdleCallbacksCxx: {
    requestIdleCallback: callback =>
      phone.defer(() => callback({ didTimeout: false, timeRemaining: () => 50 })),
    cancelIdleCallback: clearTimeout,
  },
  NativeDOMCxx: phone.renderer.dom,
  NativePerformanceCxx: stub({ now: () => performance.now() }),
  // Each flag keeps its default.
  NativeReactNativeFeatureFlagsCxx: new Proxy({}, { get: () => () => undefined }),
  ExceptionsManager: stub({
    reportException: ({ message, isFatal }) => isFatal && phone.problems.push(message),
  }),
  ImageLoader: stub({ getSize: async () => (phone.os === 'ios' ? [750, 400] : { width: 750, height: 400 }) }),
  Networking: createNetworking(phone),
  [phone.os === 'ios' ? 'NativeAnimatedTurboModule' : 'NativeAnimatedModule']: stub({
    // Every animation but an endless one ends with the next frame.
    startAnimatingNode: (_id, _node, { toValue, iterations }, done) =>
      iterations !== -1 && phone.defer(() => done({ finished: true, value: toValue }), 16),
    queueAndExecuteBatchedOperations: undefined,
  }),
  ...stubs(['DevSettings', 'DevMenu', 'LogBox', 'FileReaderModule', 'WebSocketModule']),
  ...stubs(['KeyboardObserver', 'ModalManager', 'Vibration']),
});

const linking = phone =>
  stub({
    getInitialURL: async () => phone.launchUrl ?? null,
    canOpenURL: async url => phone.canOpen(url),
    async openURL(url) {
      if (!phone.canOpen(url)) throw new Error(`Could not open URL '${url}'`);
      phone.opened.push(url);
    },
    openSettings: async () => phone.opened.push('app settings'),
    sendIntent: async action => phone.opened.push(action),
  });

const androidPermissionNames = { CAMERA: 'camera', WRITE_EXTERNAL_STORAGE: 'album' };
const permissionName = permission => {
  const name = permission.replace('android.permission.', '');
  return androidPermissionNames[name] ?? (name.endsWith('LOCATION') ? 'location' : name);
};

const androidModules = phone => {
  const request = permission => (phone.requestPermission(permissionName(permission)) ? 'granted' : 'denied');
  const dialogKeys = {
    buttonClicked: 'buttonClicked',
    buttonPositive: -1,
    buttonNegative: -2,
    buttonNeutral: -3,
  };
  return {
    IntentAndroid: linking(phone),
    ToastAndroid: withConstants({}, { show: text => phone.toasts.push(text) }),
    DialogManagerAndroid: withConstants(dialogKeys, {
      showAlert(alert, _onError, onAction) {
        const press = text => {
          const button = Object.keys(dialogKeys).find(key => alert[key] === text);
          onAction('buttonClicked', dialogKeys[button]);
        };
        phone.alerts.push({ title: alert.title, press });
      },
    }),
    PermissionsAndroid: stub({
      checkPermission: async permission => phone.hasPermission(permissionName(permission)),
      requestPermission: async permission => request(permission),
      requestMultiplePermissions: async permissions =>
        Object.fromEntries(permissions.map(permission => [permission, request(permission)])),
    }),
    ShareModule: stub({
      async share({ message }) {
        phone.shared.push(message);
        return { action: 'sharedAction' };
      },
    }),
    ...stubs(['DeviceEventManager', 'AccessibilityInfo', 'SoundManager']),
  };
};

const iosModules = phone => ({
  LinkingManager: linking(phone),
  AlertManager: stub({
    alertWithArgs({ title, buttons }, callback) {
      const press = text => callback(buttons.findIndex(button => Object.values(button).includes(text)));
      phone.alerts.push({ title, press });
    },
  }),
  ActionSheetManager: stub({
    showShareActionSheetWithOptions({ message, url }, _onFailure, onSuccess) {
      phone.shared.push(`${message}\n${url}`);
      onSuccess(true, 'copy');
    },
  }),
  AccessibilityManager: stub(),
  SettingsManager: withConstants({ settings: {} }),
});

const libraryModules = phone => {
  const { disk, insets } = phone;
  const forEachItem = operation => (items, done) => phone.defer(() => done(null, items.map(operation)));
  const removeCookies = isRemoved => (phone.cookies = phone.cookies.filter(cookie => !isRemoved(cookie)));
  return {
    RNCAsyncStorage: {
      multiGet: forEachItem(key => [key, disk.get(key) ?? null]),
      multiSet: forEachItem(([key, value]) => disk.set(key, value)),
      multiRemove: forEachItem(key => disk.delete(key)),
      getAllKeys: done => phone.defer(() => done(null, [...disk.keys()])),
    },
    RNCSafeAreaContext: stub({
      getConstants: () => ({
        initialWindowMetrics: phone.isLaidOut
          ? { insets: { ...insets }, frame: { x: 0, y: 0, ...screenSize } }
          : null,
      }),
    }),
    CookieManager: stub({
      async setCookie(url, { domain = new URL(url).hostname, path = '/', ...cookie }) {
        removeCookies(old => old.name === cookie.name && old.domain === domain && old.path === path);
        phone.cookies.push({ ...cookie, domain, path });
      },
      clearByName: async (url, name) =>
        removeCookies(old => old.name === name && new URL(url).hostname.endsWith(old.domain)),
    }),
    RNGestureHandlerModule: stub({
      install: () => true,
      createGestureHandler: (_name, tag, config) => phone.gestures.set(tag, { config }),
      attachGestureHandler: (tag, viewTag) => (phone.gestures.get(tag).viewTag = viewTag),
      setGestureHandlerConfig: (tag, config) => (phone.gestures.get(tag).config = config),
      dropGestureHandler: tag => phone.gestures.delete(tag),
    }),
    BlePlx: createBluetooth(phone),
    RNCNetInfo: stub({
      getCurrentState: async () => ({
        type: 'wifi',
        isConnected: true,
        isInternetReachable: true,
        details: { ssid: phone.hasPermission('location') ? 'Cellar-2.4G' : null },
      }),
    }),
    ...stubs(['RNCWebViewModule', 'RNSModule']),
  };
};

/** The push module of a host app that has one. */
export const hostPushModule = () =>
  withConstants({ DidOpenMessage: 'DidOpenMessage', DidReceiveMessage: 'DidReceiveMessage' });
