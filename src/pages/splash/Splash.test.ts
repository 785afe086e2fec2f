import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DeviceEvents } from '@/constants/events';
import type { RootNavigation } from '@/navigation/rootParams';
import { eventBus } from '@/utils/eventBus';
import Splash from './Splash';

vi.mock('@/platform/splash', () => ({ hideSplash() {} }));
// The pulse of the button is drawn by the browser.
vi.stubGlobal('requestAnimationFrame', () => 0);
vi.stubGlobal('cancelAnimationFrame', () => {});

let log: string[];
let page: Splash;
/** A push has opened a page above. */
let isCovered: boolean;
let uncover: () => void;

const open = (advert: object) => {
  const navigation = {
    goBack: () => log.push('back'),
    isFocused: () => !isCovered,
    addListener(_: 'focus', listener: () => void) {
      uncover = () => {
        isCovered = false;
        listener();
      };
      return () => {};
    },
    open: ({ routeName }: { routeName: string }, how: string) => log.push(`${how} ${routeName}`),
  } as unknown as RootNavigation;
  const params = { advertModel: advert, callBackFn: () => void log.push('go on') };
  page = new Splash({ navigation, params, screenProps: undefined });
  page.setState = () => {};
  page.UNSAFE_componentWillMount();
  page.componentDidMount();
};

beforeEach(() => {
  vi.useFakeTimers();
  log = [];
  isCovered = false;
});
afterEach(() => page.componentWillUnmount());

test.each([
  [undefined, 4],
  [0, 4],
  [2, 3],
])('with SkipTime %s the advert stays for %i steps after its picture has come', (SkipTime, steps) => {
  open({ SkipTime });
  vi.advanceTimersByTime(4900);
  page.onLoadEnd_image();
  vi.advanceTimersByTime(steps * 1400 - 1);
  expect(log).toEqual([]);
  vi.advanceTimersByTime(60_000);
  expect(log).toEqual(['back', 'go on']);
});

test.each([
  ['a tap on the skip button', () => page._skipTimeJump()],
  ['the back key', () => void page.onAndroidBack()],
  ['the bundle update dialog', () => eventBus.emit(DeviceEvents.SplashPageClose, {})],
  ['a link to nowhere', () => page._clickScreenAdvertJump()],
])('%s ends it once, and the launch goes on', async (_, end) => {
  open({ LinkURL: '#' });
  page.onLoadEnd_image();
  vi.advanceTimersByTime(1400);
  await end();
  eventBus.emit(DeviceEvents.SplashPageClose, {});
  vi.advanceTimersByTime(60_000);
  expect(log).toEqual(['back', 'go on']);
});

test('below another page it waits until that one is closed', () => {
  open({});
  page.onLoadEnd_image();
  isCovered = true;
  vi.advanceTimersByTime(60_000);
  expect(log).toEqual([]);
  uncover();
  expect(log).toEqual(['back', 'go on']);
});

test('a picture that never comes doesn’t block the launch', () => {
  open({});
  vi.advanceTimersByTime(5000);
  expect(log).toEqual(['back', 'go on']);
});

test.each([
  ['a page takes its place, and the launch goes no further', 'Search', ['replace Search']],
  ['a page that this app lacks doesn’t stop the launch', 'New', ['replace New', 'back', 'go on']],
])('%s', async (_, PageName, expected) => {
  open({ PageName });
  page.onLoadEnd_image();
  await page._clickScreenAdvertJump();
  if (PageName === 'Search') page.componentWillUnmount();
  vi.advanceTimersByTime(60_000);
  expect(log).toEqual(expected);
});

test('opened without an advert or a callback, it can still be closed', () => {
  open({});
  page.componentWillUnmount();
  page = new Splash({ ...page.props, params: {} });
  page.onAndroidBack();
  expect(log).toEqual(['back']);
});
