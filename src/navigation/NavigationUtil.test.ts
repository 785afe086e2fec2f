import { expect, test, vi } from 'vitest';
import { DeviceEvents } from '@/constants/events';
import { eventBus } from '@/utils/eventBus';
import { NavigationUtil } from './NavigationUtil';
import type { RootNavigation } from './rootParams';

const trace = { traceRoute: 'AppHome/', pageCodeTag: 'AppHome/', parentPageCodeTag: 'Root/', location: 2 };
const tagged = { parentPageCodeTag: 'Root/AppHome/' };

test.each([
  ['without parameters', undefined, 'Privacy', tagged],
  [
    'logged in',
    { needLogin: true, loginState: true },
    'Privacy',
    { needLogin: true, loginState: true, ...tagged },
  ],
  [
    'logged out',
    { needLogin: true },
    'OneKeyLogin',
    { pageName: 'Privacy', params: { needLogin: true, ...tagged } },
  ],
  ['logged out, not to go on', { needLogin: true, noDirectEnter: true }, 'OneKeyLogin', undefined],
])('a tapped destination, %s', (_, params, routeName, opened) => {
  const open = vi.fn();
  const clicked = vi.fn();
  const { remove } = eventBus.on(DeviceEvents.AppMessageClick, clicked);
  const query = params ? `?params=${JSON.stringify(params)}` : '';
  NavigationUtil.customNavigateUtil({ open } as unknown as RootNavigation, 'Privacy', params, trace);
  remove();
  expect(clicked).toHaveBeenCalledExactlyOnceWith({
    location: 2,
    traceRoute: `AppHome/Privacy${query}`,
    remark: '',
  });
  expect(open.mock.calls[0]![0]).toEqual({ routeName, params: opened });
});
