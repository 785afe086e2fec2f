import { setTimeout as sleep } from 'node:timers/promises';
import { screenSize } from './simulator/layout.mjs';
import { Phone } from './simulator/Phone.mjs';
import { descendants, frameOf, textOf } from './simulator/renderer.mjs';

const TIMEOUT = 30_000;
const PRESS_GUARD = 520;
export const KEYBOARD_TOP = 508;

const isShown = ({ props }) =>
  props.display !== 'none' &&
  !props.accessibilityElementsHidden &&
  props.importantForAccessibility !== 'no-hide-descendants';

export const namesOf = node =>
  [
    /^RCT(Virtual)?Text$/.test(node.name) && textOf(node),
    node.props.accessibilityLabel,
    node.props.placeholder,
    node.props.testID,
    node.name,
  ].filter(Boolean);

/** Drives the app on a simulated phone as a user would. */
export class PhoneApp extends Phone {
  #lastTap = 0;
  #edits = 0;

  /** The views on the screen, in drawing order. Covered pages don't count. */
  shown = (within = this.renderer.root()) => descendants(within, isShown);

  /** The routes of all stacks, lowest first. */
  openPages = () =>
    descendants(this.renderer.root()).flatMap(({ props }) => props.testID?.match(/^page:(.*)/)?.[1] ?? []);

  /** On iOS react-native-screens decides, by its innermost screen that has a style. */
  statusBarShown() {
    if (this.os === 'android') return this.statusBar;
    const screen = this.shown().findLast(({ props }) => props.statusBarStyle);
    return {
      style: screen?.props.statusBarStyle ?? 'default',
      hidden: screen?.props.statusBarHidden === true,
    };
  }

  /** The innermost page on top, once it takes taps. */
  topPage = () => this.shown().findLast(({ props }) => props.testID?.startsWith('page:'));

  async waitUntil(find, what) {
    for (const end = Date.now() + TIMEOUT; Date.now() < end; await sleep(25)) {
      const found = find();
      if (found) return found;
    }
    const texts = this.shown()
      .filter(({ name }) => name === 'RCTText')
      .map(textOf);
    throw new Error(
      [`Timed out waiting for ${what}.`, `On screen: ${texts.slice(-40).join(' | ')}`, ...this.problems].join(
        '\n',
      ),
    );
  }

  /** The last view with this text, label, placeholder, test id or native name; else the first that contains it. */
  query(name, isWanted = () => true) {
    const nodes = this.shown().filter(isWanted);
    if (name instanceof RegExp) return nodes.findLast(node => namesOf(node).some(own => name.test(own)));
    return (
      nodes.findLast(node => namesOf(node).includes(name)) ??
      nodes.find(node => node.name === 'RCTText' && textOf(node).includes(name))
    );
  }

  find = (name, isWanted) => this.waitUntil(() => this.query(name, isWanted), name);

  /** Waits until no request has been open for a moment and no page is sliding in. */
  settle() {
    const start = Date.now();
    const isQuiet = () => this.openRequests === 0 && Date.now() - Math.max(start, this.lastActivity) > 120;
    const isArriving = () =>
      this.shown().some(({ props }) => props.pointerEvents === 'box-only' && props.flex === 1);
    return this.waitUntil(
      () => (isQuiet() && !isArriving()) || Date.now() - start > 5000,
      'the app to settle',
    );
  }

  async tap(name, isWanted) {
    await sleep(Math.max(0, this.#lastTap + PRESS_GUARD - Date.now()));
    this.touch(await this.find(name, isWanted));
  }

  /** A tap at once, without waiting for the press guard. */
  touch(node) {
    this.hold(node)();
    this.#lastTap = Date.now();
  }

  #fingerOn(node, dx = 0, identifier = 0) {
    const { x, y, width, height } = frameOf(node);
    return {
      identifier,
      target: node.view.tag,
      pageX: x + width / 2 + dx,
      pageY: y + height / 2,
      locationX: width / 2 + dx,
      locationY: height / 2,
      timestamp: performance.now(),
    };
  }

  #sendTouches(node, event, touches, changedTouches = touches) {
    this.send(node, event, { ...changedTouches[0], touches, changedTouches });
  }

  /** Puts a finger on a view. Returns the function that lifts it, `dx` further right. */
  hold(node) {
    this.#sendTouches(node, 'topTouchStart', [this.#fingerOn(node)]);
    return dx => this.#sendTouches(node, 'topTouchEnd', [], [this.#fingerOn(node, dx)]);
  }

  /** Zooms in by two fingers. */
  pinch(node) {
    const fingers = spread => [this.#fingerOn(node, -spread), this.#fingerOn(node, spread, 1)];
    const [first, second] = fingers(40);
    this.#sendTouches(node, 'topTouchStart', [first]);
    this.#sendTouches(node, 'topTouchStart', [first, second], [second]);
    this.#sendTouches(node, 'topTouchMove', fingers(60));
    this.#sendTouches(node, 'topTouchEnd', [first], [second]);
    this.#sendTouches(node, 'topTouchEnd', [], [first]);
    this.#lastTap = Date.now();
  }

  async fill(name, text, submit) {
    const field = await this.find(name, node => /TextInput/.test(node.name));
    this.send(field, 'topFocus');
    this.send(field, 'topChange', { text, eventCount: ++this.#edits });
    if (!submit) return;
    await this.settle();
    this.send(field, 'topSubmitEditing', { text });
  }

  /** The keyboard slides in, and the layout follows. */
  async setKeyboard(isShown) {
    const { width, height } = screenSize;
    const screenY = isShown ? KEYBOARD_TOP : height;
    const endCoordinates = { screenX: 0, screenY, width, height: height - screenY };
    const event = { duration: 0, easing: 'keyboard', endCoordinates };
    const name = isShown ? 'Show' : 'Hide';
    if (this.os === 'ios') this.emit(`keyboardWill${name}`, event);
    this.emit(`keyboardDid${name}`, event);
    await this.settle();
  }

  /** Scrolls the tallest list on the screen down by its own height. */
  scroll() {
    const [list] = this.shown()
      .filter(({ name, props }) => name === 'RCTScrollView' && !props.horizontal)
      .sort((a, b) => frameOf(b).height - frameOf(a).height);
    if (!list) return;
    const [layoutMeasurement, contentSize] = [frameOf(list), frameOf(list.children.at(-1))];
    const end = Math.max(0, contentSize.height - layoutMeasurement.height);
    list.view.offset = Math.min((list.view.offset ?? 0) + layoutMeasurement.height, end);
    this.send(list, 'topScroll', {
      contentOffset: { x: 0, y: list.view.offset },
      layoutMeasurement,
      contentSize,
    });
  }

  /** Swipes a pager to its next page, or back from the last one. Returns all its pages, the shown one first. */
  async swipe(pager) {
    const isNative = pager.name === 'RNCViewPager';
    const pages = () => (isNative ? pager.view.node : pager.view.node.children[0]).children;
    const page = pager.view.page ?? 0;
    const next = page + 1 < pages().length ? page + 1 : page - 1;
    if (isNative) this.pagers.swipe(pager, next);
    else {
      const { width, height } = frameOf(pager);
      pager.view.page = next;
      const contentOffset = pager.props.horizontal ? { x: next * width, y: 0 } : { x: 0, y: next * height };
      this.send(pager, 'topScroll', { contentOffset });
    }
    await this.settle();
    return [pages()[next], ...pages().filter((_, index) => index !== next)];
  }

  async scan(data, type = 'qr') {
    this.send(await this.find(/ExpoCamera/), 'topBarcodeScanned', { data, type });
  }

  /** The user taps a push message. Needs the host's push module. */
  push(page, params = {}) {
    const payload = { page, params: JSON.stringify(params) };
    this.emit('DidOpenMessage', this.os === 'ios' ? { aps: {}, ...payload } : { body: {}, extra: payload });
  }

  /** The open web page posts to the bridge. Android reports only the sender's origin. */
  async postFromPage(command, payload, sender) {
    const view = await this.find('RNCWebView');
    await this.settle();
    const { origin, href } = new URL(sender ?? view.props.newSource.uri);
    const url = this.os === 'android' ? origin : href;
    this.send(view, 'topMessage', { url, data: JSON.stringify({ command, payload }) });
  }
}
