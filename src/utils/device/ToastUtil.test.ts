import { beforeEach, expect, test, vi } from 'vitest';
import { showAlert } from '@/platform/systemAlert';
import { showSystemToast } from '@/platform/systemToast';
import { ToastUtil } from './ToastUtil';

const os = vi.hoisted(() => ({ osIsIos: false }));
vi.mock('@/platform/os', () => os);
vi.mock('@/platform/systemAlert', () => ({ showAlert: vi.fn() }));
vi.mock('@/platform/systemToast', () => ({ showSystemToast: vi.fn() }));
beforeEach(() => void vi.clearAllMocks());

test.each([
  ['a toast on Android', false, '已保存', false, { toasts: [['已保存', 'long']], alerts: [] }],
  [
    'an alert on Android when forced',
    false,
    '已保存',
    true,
    { toasts: [], alerts: [['温馨提示', '已保存']] },
  ],
  ['an alert on iOS', true, '已保存', false, { toasts: [], alerts: [['温馨提示', '已保存']] }],
  ['nothing without a text', true, '', true, { toasts: [], alerts: [] }],
])('shows %s', (_, isIos, text, forceAlert, shown) => {
  os.osIsIos = isIos;
  ToastUtil.showLong(text, forceAlert);
  expect({ toasts: vi.mocked(showSystemToast).mock.calls, alerts: vi.mocked(showAlert).mock.calls }).toEqual(
    shown,
  );
});

test('only the right button of the two-button alert calls back', () => {
  const onRight = vi.fn();
  ToastUtil.showAlertWithTwoButtion('', '请开启定位', undefined, undefined, onRight);
  expect(showAlert).toHaveBeenCalledExactlyOnceWith('温馨提示', '请开启定位', [
    { text: '知道了' },
    { text: '前往开启', onPress: onRight },
  ]);
});
