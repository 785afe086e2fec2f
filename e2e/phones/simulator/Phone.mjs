// Runs a Metro bundle as a phone would: React Native's own scripts and renderer, on a simulated native side.
// The scripts see no global of Node or of a browser.
import vm from 'node:vm';
import { toStandInUrl } from '@/platform/backend/hostPaths';
import { BUNDLE_STAND_IN } from '../../../scripts/lib/phoneBundles.mjs';
import { loadBundle, recordModules } from './bundle.mjs';
import { createExpo } from './expoModules.mjs';
import { createNativeModules } from './nativeModules.mjs';
import { createPagers } from './pager.mjs';
import { createRenderer } from './renderer.mjs';

const LOG_LEVEL_ERROR = 3;

/** Node has these, and the types allow them. */
const LACKING_IN_HERMES = [
  'Array.prototype.toSorted',
  'WebAssembly',
  ...['DisplayNames', 'ListFormat', 'Locale', 'PluralRules', 'RelativeTimeFormat', 'Segmenter'].map(
    name => `Intl.${name}`,
  ),
];

const safeAreas = {
  android: { top: 24, right: 0, bottom: 48, left: 0 },
  ios: { top: 59, right: 0, bottom: 34, left: 0 },
};

export class Phone {
  /** Logged errors, uncaught exceptions and text outside a `Text`. */
  problems = [];
  /** What the app has handed to the system. */
  opened = [];
  shared = [];
  toasts = [];
  alerts = [];
  /** How the system showed the pushes that arrived while the app was open. */
  banners = [];
  cookies = [];
  bluetoothFrames = [];
  /** By the handler's tag: its config and its view's tag. */
  gestures = new Map();
  /** The players of videos, by the id that their views refer to. */
  players = new Map();
  badge = 0;
  /** As React Native's `StatusBar` sets it. */
  statusBar = { style: 'default', hidden: false };
  isBluetoothOpen = false;
  /** URI → size. */
  files = new Map();
  /** The user's next answers to permission prompts. Without one the permission is granted. */
  permissionAnswers = [];
  modulesRun = [];
  isSplashShown = true;
  /** Recorded only: the layout keeps the portrait size. */
  isLandscape = false;
  openRequests = 0;
  lastActivity = Date.now();

  #isOn = true;
  #timers = new Set();
  #callableModules = {};

  /**
   * `origin` is the stand-in server's. `settings` are those of the browser's simulated phone, `hostModules`
   * what a host app would add, and `isRelease` runs the bundle as if it were built without a stand-in.
   * `slowdown` stretches the app's timers of a second and more. With `isLaidOutLate` the scripts load before
   * the window's first layout. `insets` replaces parts of the safe area.
   */
  constructor({
    os,
    origin,
    disk = new Map(),
    settings = {},
    hostModules = {},
    isRelease = false,
    isLaidOutLate = false,
    insets,
    ...launch
  }) {
    const { launchUrl, launchShortcut, launchPush, component = 'main', onViewUpdate, slowdown = 1 } = launch;
    this.slowdown = slowdown;
    Object.assign(this, { os, origin, disk, settings, insets: { ...safeAreas[os], ...insets } });
    Object.assign(this, { launchUrl, launchShortcut, launchPush, isLaidOut: !isLaidOutLate });
    this.permissions = { ...settings.permissions };
    this.renderer = createRenderer({
      onProblem: problem => this.problems.push(problem),
      onViewUpdate: (node, previous) => {
        this.#loadContent(node, previous);
        onViewUpdate?.(node, this);
      },
      onCommand: (node, ...command) =>
        node.name === 'RNCViewPager' && this.defer(() => this.pagers.command(node, ...command)),
      defer: this.defer,
    });
    this.pagers = createPagers(this);
    this.expo = createExpo(this);

    const globals = this.#createGlobals({ ...createNativeModules(this), ...hostModules });
    recordModules(globals, this.modulesRun);
    this.context = vm.createContext(globals);
    vm.runInContext(LACKING_IN_HERMES.map(name => `delete ${name};`).join(''), this.context);
    loadBundle(os, isRelease).runInContext(this.context);
    this.isBundleLoaded = true;
    this.defer(() => (this.isLaidOut = true), 200);
    const initialProps = settings.launch ?? {};
    this.context.RN$AppRegistry.runApplication(component, { rootTag: 1, initialProps, fabric: true });
  }

  /** A module of the running app, by its path from the project's root. */
  require = path => this.context.__r(path);

  guard =
    callback =>
    (...args) => {
      try {
        if (this.#isOn) callback(...args);
      } catch (error) {
        this.problems.push(error?.stack ?? String(error));
      }
    };

  #timer =
    start =>
    (callback, ms, ...args) => {
      const id = Number(start(this.guard(callback), ms >= 1000 ? ms * this.slowdown : ms, ...args));
      this.#timers.add(id);
      return id;
    };

  defer = this.#timer(setTimeout);

  /** Sends a native module's event. */
  emit = this.guard((...event) => this.#callableModules.RCTDeviceEventEmitter().emit(...event));

  /** Sends a view's event. */
  send = this.guard((...event) => this.renderer.send(...event));

  /** No app of a partner is installed. */
  canOpen = url =>
    /^(https?|tel|sms|mailto|market):/.test(url) || (this.os === 'ios' && url === 'app-settings:');

  hasPermission = name => this.permissions[name] === 'granted';

  requestPermission(name) {
    if (!['granted', 'never'].includes(this.permissions[name]))
      this.permissions[name] = this.permissionAnswers.shift() ?? 'granted';
    return this.hasPermission(name);
  }

  /** No request leaves this machine. */
  resolveUrl(url) {
    const local = toStandInUrl(this.origin, url).replace(BUNDLE_STAND_IN, this.origin);
    if (local.startsWith(this.origin)) return local;
    this.problems.push(`A request to a foreign host: ${url}`);
    throw new Error('Unknown host');
  }

  /** The Cookie header that a web view sends to this URL. */
  cookieHeader(url) {
    const { protocol, hostname, pathname } = new URL(url);
    return this.cookies
      .filter(({ domain }) => `.${hostname}`.endsWith(domain.replace(/^\.?/, '.')))
      .filter(({ path, secure }) => pathname.startsWith(path) && (!secure || protocol === 'https:'))
      .map(({ name, value }) => `${name}=${value}`)
      .join('; ');
  }

  switchOff() {
    this.#isOn = false;
    for (const id of this.#timers) clearTimeout(id);
    // Promises of the app may still settle, and commit.
    setTimeout(this.renderer.dispose, 1000).unref();
  }

  /** Pictures, cameras and web pages are ready at once. A web page runs no script here. */
  #loadContent(node, previous) {
    const send = (event, payload) => this.defer(() => this.send(node, event, payload));
    if (!previous && /ExpoImage|RCTImageView/.test(node.name))
      send('topLoad', { source: { url: node.props.source?.[0]?.uri, width: 750, height: 750 } });
    if (!previous && /ExpoCamera/.test(node.name)) send('topCameraReady');
    if (!previous && node.name === 'ModalHostView') send('topShow');
    if (!previous && node.name === 'RNCViewPager') this.defer(() => this.pagers.mount(node));
    const url = node.props.newSource?.uri;
    if (url && url !== previous?.props.newSource?.uri) {
      const page = { url, title: '', canGoBack: false, canGoForward: false };
      send('topLoadingStart', { ...page, loading: true });
      send('topLoadingFinish', { ...page, loading: false });
    }
  }

  #createGlobals(nativeModules) {
    return {
      // The globals that Hermes adds.
      TextEncoder,
      atob,
      btoa,
      HermesInternal: { hasPromise: () => true },
      // The globals that React Native's native side adds.
      setTimeout: this.defer,
      setInterval: this.#timer(setInterval),
      requestAnimationFrame: callback => this.defer(() => callback(performance.now()), 16),
      clearTimeout,
      clearInterval,
      cancelAnimationFrame: clearTimeout,
      nativePerformanceNow: () => performance.now(),
      nativeLoggingHook: (text, level) => level >= LOG_LEVEL_ERROR && this.#isOn && this.problems.push(text),
      nativeModuleProxy: nativeModules,
      nativeFabricUIManager: this.renderer.uiManager,
      RN$Bridgeless: true,
      RN$registerCallableModule: (name, get) => (this.#callableModules[name] = get),
      __nativeComponentRegistry__hasComponent: () => true,
      RN$LegacyInterop_UIManager_getConstantsForViewManager: () => null,
      RN$LegacyInterop_UIManager_getConstants: () => ({}),
      expo: this.expo,
    };
  }
}
