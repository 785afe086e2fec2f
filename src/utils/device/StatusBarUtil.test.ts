import { expect, test, vi } from 'vitest';
import { StatusBarUtil } from './StatusBarUtil';

const os = vi.hoisted(() => ({ osIsAndroid: true }));
const statusBar = vi.hoisted(() => ({ setBackground: vi.fn(), setHidden: vi.fn() }));
vi.mock('@/platform/os', () => os);
vi.mock('@/platform/statusBar', () => ({ statusBar }));

test.each([
  ['Android ignores only a missing colour', true, ['#fff', '#fff0'], [true, false]],
  ['iOS ignores every call', false, [], []],
])('%s', (_, isAndroid, colours, hidden) => {
  vi.clearAllMocks();
  os.osIsAndroid = isAndroid;
  StatusBarUtil.setBackgroundColor('#fff');
  StatusBarUtil.setBackgroundColor();
  StatusBarUtil.showModalBar();
  StatusBarUtil.hide();
  StatusBarUtil.show();
  expect(statusBar.setBackground.mock.calls.flat()).toEqual(colours);
  expect(statusBar.setHidden.mock.calls.flat()).toEqual(hidden);
});
