import { beforeEach, expect, test, vi } from 'vitest';
import { DeviceEvents } from '@/constants/events';
import { phone } from '@/platform/phone/phone';
import { eventBus } from '../eventBus';
import type { NoticeDialogOptions } from '../NoticeUtil';
import { PermissionUtil } from './PermissionUtil';

const { Permissions, checkPermission, requestPermission } = PermissionUtil;

let dialog: NoticeDialogOptions;
eventBus.on(DeviceEvents.NOTICE_OPERATIONS, operation => {
  if (operation.component === 'dialog' && operation.type === 'show') dialog = operation.params;
});
beforeEach(() => phone.set('permissions', {}));

test.each([
  ['allowed here and by the system', 'callbackConfirm', 'granted', true],
  ['refused by the system', 'callbackConfirm', 'never', false],
  ['refused here', 'callbackCancel', undefined, false],
] as const)('Android explains first: %s', async (_, press, system, granted) => {
  if (system) phone.answer('permission', system);
  const answer = requestPermission(Permissions.Camera);
  expect(dialog).toMatchObject({
    tipTitle: '申请相机权限',
    cancelButtonText: '禁止',
    confirmButtonText: '允许',
  });
  dialog[press]!();
  expect(await answer).toBe(granted);
  expect(await checkPermission(Permissions.Camera)).toBe(granted);
});

test('Android never asks for microphone and notices', async () => {
  expect(await checkPermission(Permissions.Notification)).toBe(true);
  expect(await requestPermission(Permissions.Audio)).toBe(true);
  await expect(requestPermission(Permissions.Notification)).rejects.toBe('不存在该权限');
});

test('iOS takes 1 or "1" for a grant when checking, "1" alone when requesting', async () => {
  vi.resetModules();
  vi.doMock('@/platform/os', () => ({ osIsIos: true, osIsAndroid: false, isBrowser: true }));
  const answers = { checkVideoAuthAction: 1, requestVideoAuthAction: 1 as number | string };
  vi.doMock('@/platform/nativeModules', () => ({
    nativeModules: {
      RNBridgeModule: {
        checkVideoAuthAction: (answer: (granted: unknown) => void) => answer(answers.checkVideoAuthAction),
        requestVideoAuthAction: (answer: (granted: unknown) => void) =>
          answer(answers.requestVideoAuthAction),
      },
    },
  }));
  const { PermissionUtil: onIos } = await import('./PermissionUtil');
  expect(await onIos.checkPermission(Permissions.Camera)).toBe(true);
  expect(await onIos.requestPermission(Permissions.Camera)).toBe(false);
  answers.requestVideoAuthAction = '1';
  expect(await onIos.requestPermission(Permissions.Camera)).toBe(true);
  await expect(onIos.checkPermission(Permissions.ACCESS_FINE_LOCATION)).rejects.toBe('不存在该权限');
});
