import { expect, inject, test } from 'vitest';
import { scenes } from '../scenes';
import { accountOf, openingSteps } from '../scenes/scene';
import { os, startApp } from './fixtures.mjs';
import { KEYBOARD_TOP, namesOf } from './PhoneApp.mjs';
import { screenSize } from './simulator/layout.mjs';
import { hostPushModule } from './simulator/nativeModules.mjs';
import { descendants, frameOf } from './simulator/renderer.mjs';

const WAY_BACK = /^(后退|返回|关闭|取消|跳过)/;
/** A button's padding may reach under a system bar; this much around its middle may not. */
const TAP_RADIUS = 10;

const playStep = async (app, step) => {
  if ('push' in step) return app.push(step.push, step.params);
  if ('tab' in step) {
    // A text on the page may read the same as a product's tab.
    const isTab = ({ props }) => props.accessibilityState?.selected !== undefined;
    return app.tap(step.tab, app.query(step.tab, isTab) && isTab);
  }
  // Only Android explains a permission before the system asks.
  if ('tap' in step) return os === 'ios' && step.tap === '允许' ? undefined : app.tap(step.tap);
  if ('fill' in step) return app.fill(step.fill, step.text, step.submit);
  if ('waitFor' in step) return app.find(step.waitFor);
  if ('scan' in step) return app.scan(step.scan);
  if ('answer' in step) return step.answer === 'permission' && app.permissionAnswers.push(step.value);
  for (let screen = 0; screen < step.scroll; screen++) {
    app.scroll();
    await app.settle();
  }
};

const checkWayBack = (app, scene) => {
  const views = app.shown(app.topPage());
  const buttons = views.filter(node => namesOf(node).some(name => WAY_BACK.test(name)));
  // A web page may bring its own bar, and below tabs there need not be another page.
  const needsNone = ({ name, props }) =>
    name === 'RNCWebView' || (props.role ?? props.accessibilityRole) === 'tab';
  if (!scene.launch && !scene.allow?.noWayBack && !app.shown().some(needsNone))
    expect(buttons.length, `buttons labelled ${WAY_BACK}`).toBeGreaterThan(0);

  const { top, bottom } = app.insets;
  const underSystemBars = buttons
    .filter(button => !isInList(button.view))
    .map(button => ({ name: namesOf(button)[0], ...frameOf(button) }))
    .filter(({ x, y, width, height }) => {
      if (app.isLandscape) return x + width / 2 - TAP_RADIUS < Math.max(top, bottom);
      const middle = y + height / 2;
      return middle - TAP_RADIUS < top || middle + TAP_RADIUS > screenSize.height - bottom;
    });
  expect(underSystemBars).toEqual([]);
};

/** An iPhone's back swipe closes the page or the stack that it is the first page of, or nothing. */
const checkBackSwipe = app => {
  const { view } = app.topPage();
  // On a stack's first page the library turns the gesture off by itself, so read the page's own option.
  let fiber = view.handle;
  while (!fiber.memoizedProps?.scene) fiber = fiber.return;
  const { gestureEnabled } = fiber.memoizedProps.scene.descriptor.options;
  const around = [];
  for (let { parent } = view; parent; parent = parent.parent) around.push(parent.tag);
  const gestures = [...app.gestures.values()].filter(({ viewTag }) => around.includes(viewTag));
  expect(gestures.some(({ config }) => config.enabled)).toBe(gestureEnabled);
  expect(os === 'ios' || !gestureEnabled).toBe(true);
};

const isPager = ({ name, props, children }) =>
  props.scrollEnabled && (name === 'RNCViewPager' ? children.length > 1 : props.pagingEnabled);

/** After a swipe the new page has content, and no video plays on the others. */
const checkPagers = async app => {
  // A pager inside another's page comes first, before that page is swiped away.
  for (const pager of app.shown().filter(isPager).reverse()) {
    const [shown, ...others] = await app.swipe(pager);
    expect(descendants(shown).length, 'views on the new page').toBeGreaterThan(2);
    const videos = others
      .flatMap(page => descendants(page))
      .map(({ props }) => app.players.get(props.player));
    expect(
      videos.some(video => video?.isPlaying),
      'a video plays on a page that is swiped away',
    ).toBe(false);
  }
};

const scrollViewOf = ({ parent }) =>
  parent?.node.name === 'RCTScrollView' && !parent.node.props.horizontal
    ? parent.node
    : parent && scrollViewOf(parent);

const checkKeyboard = async app => {
  const fields = app.shown().filter(({ name }) => /TextInput/.test(name));
  if (fields.length === 0) return;
  await app.setKeyboard(true);
  const covered = fields.filter(({ name, view }) => {
    const scrollView = scrollViewOf(view);
    if (os === 'ios' && scrollView?.props.automaticallyAdjustKeyboardInsets) return false;
    // A field scrolls into what the keyboard leaves of its scroll view, but iOS does this for single lines only.
    const isRevealed = scrollView && !/Multiline/.test(name);
    return [view.node, ...(isRevealed ? [scrollView] : [])]
      .map(frameOf)
      .every(({ y, height }) => y + height > KEYBOARD_TOP);
  });
  await app.setKeyboard(false);
  expect(covered.map(field => namesOf(field)[0])).toEqual([]);
};

/** Such as "取消订单" on a card: it scrolls out from under the bars. */
const isInList = ({ parent }) => !!parent && (parent.node.name === 'RCTScrollView' || isInList(parent));

/** Scenes with the same key can follow each other in one run of the app. */
const startKeyOf = scene => JSON.stringify([accountOf(scene), scene.phone, scene.launch]);
const onlyOpensPage = ({ launch, before, via, steps, endsOn }) =>
  !(launch || before || via || steps || endsOn);

/** The app of the last scene, if that scene left it as it was. */
let reusable;

const appFor = async scene => {
  const last = reusable;
  reusable = undefined;
  if (last?.key === startKeyOf(scene)) return last.app;
  return startApp({
    launch: scene.launch,
    account: accountOf(scene),
    settings: scene.phone,
    hostModules: { UmengPush: hostPushModule() },
  });
};

const closePages = async app => {
  app.require('src/navigation/currentNavigation.ts').currentNavigation().popToTop();
  await app.waitUntil(() => app.openPages().length === 1, 'the pages to close');
};

const [shard, shards] = inject('shard');
const ownScenes = scenes
  .filter((_, index) => index % shards === shard)
  .sort((a, b) => startKeyOf(a).localeCompare(startKeyOf(b)) || onlyOpensPage(b) - onlyOpensPage(a));

for (const scene of ownScenes)
  test(scene.id, async () => {
    const app = await appFor(scene);
    for (const step of [...(scene.before ?? []), ...openingSteps(scene), ...(scene.steps ?? [])]) {
      await playStep(app, step);
      await app.settle();
    }
    await app.find(`page:${scene.endsOn ?? scene.route}`);
    await app.settle();
    checkWayBack(app, scene);
    checkBackSwipe(app);
    await checkKeyboard(app);
    await checkPagers(app);
    if (onlyOpensPage(scene)) {
      await closePages(app);
      reusable = { key: startKeyOf(scene), app };
    }
  });
