import { expect, test, vi } from 'vitest';
import { pressBack } from '@/platform/backButton/index.web';
import { eventBus } from '@/utils/eventBus';
import { AndroidBackComponent } from './AndroidBackComponent';
import { BasePage } from './BasePage';

/** Mock navigations that record calls; those named in `open` have a page to close. */
const stacks = (open: string, covered = false) => {
  const calls: string[] = [];
  const stack = (name: string) => {
    const goBack = () => calls.push(name) > 0 && open.includes(name);
    return { goBack, close: goBack, isFocused: () => !covered, addListener: () => () => {} };
  };
  return { calls, own: stack('own'), hk: stack('hk'), home: stack('home') };
};

const mount = <Page extends BasePage | AndroidBackComponent>(page: Page) => {
  page.UNSAFE_componentWillMount();
  page.componentDidMount();
  return page;
};

test.each([
  ['its own stack', 'own home', true, ['own']],
  ['the stack around the first page', 'hk home', true, ['own', 'hk']],
  ['the root', 'home', true, ['own', 'hk', 'home']],
  ['nothing, which leaves the key to the system', '', false, ['own', 'hk', 'home']],
])('the back key on a main page closes %s', (_, open, handled, order) => {
  const { calls, own, hk, home } = stacks(open);
  const page = mount(
    new BasePage({ navigation: own, screenProps: { hkNavigation: hk, homeNavigation: home } }),
  );
  expect(pressBack()).toBe(handled);
  expect(calls).toEqual(order);
  page.componentWillUnmount();
  expect(pressBack()).toBe(false);
});

test.each([
  ['one page', 'own home', {}, ['own']],
  ['the sub-app from its first page', 'home', {}, ['own', 'home']],
  ['the whole sub-app when opened from outside', 'own home', { isHomeNavigation: true }, ['home']],
  ['nothing, and yet the app stays', '', {}, ['own', 'home']],
])('the back key in a sub-app closes %s', (_, open, params, order) => {
  const { calls, own, home } = stacks(open);
  const page = mount(
    new AndroidBackComponent({ navigation: own, params, screenProps: { homeNavigation: home } }),
  );
  expect(pressBack()).toBe(true);
  expect(calls).toEqual(order);
  page.componentWillUnmount();
});

test('a covered page leaves the key to the one above it', () => {
  const { calls, own } = stacks('own', true);
  const pages = [new BasePage({ navigation: own }), new AndroidBackComponent({ navigation: own })].map(mount);
  expect(pressBack()).toBe(false);
  expect(calls).toEqual([]);
  for (const page of pages) page.componentWillUnmount();
});

test('the lifecycle hooks run in order', () => {
  const seen: string[] = [];
  class Page extends BasePage {
    name = 'page';
    private note = (hook: string) => seen.push(`${this.name} ${hook} ${this.mounted}`);
    override doSomeThingBeforeWillMount = () => void this.note('before the first render');
    override doSomeThingBeforeDidMount = () => void this.note('mounted');
    override doSomeThingBeforeWillUnmount = () => void this.note('leaves');
  }
  mount(new Page({})).componentWillUnmount();
  expect(seen).toEqual(['page before the first render false', 'page mounted true', 'page leaves false']);
});

test('listeners, timeouts and callbacks end with the screen', () => {
  vi.useFakeTimers();
  const called = vi.fn();
  class Page extends BasePage {
    onResponse = this.whileMounted(called);
    override doSomeThingBeforeDidMount() {
      this.listen('cartReload', () => called('event'));
      this.after(100, () => called('early'));
      this.after(100, () => called('cancelled'))();
      this.after(300, () => called('late'));
    }
  }
  const page = mount(new Page({}));
  eventBus.emit('cartReload');
  vi.advanceTimersByTime(200);
  page.componentWillUnmount();
  eventBus.emit('cartReload');
  page.onResponse('response');
  vi.runAllTimers();
  vi.useRealTimers();
  expect(called.mock.calls.flat()).toEqual(['event', 'early']);
});
