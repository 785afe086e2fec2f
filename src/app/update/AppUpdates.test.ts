import { beforeEach, expect, test, vi } from 'vitest';
import { DeviceEvents } from '@/constants/events';
import { eventBus } from '@/utils/eventBus';
import { AppUpdates } from './AppUpdates';

const service = vi.hoisted(() => ({
  check: vi.fn(),
  download: vi.fn(),
  switchNow: vi.fn(),
  switchLater: vi.fn(),
}));
vi.mock('@/platform/bundleUpdate', () => ({ bundleUpdate: service }));

const dialog = { open: vi.fn(), closeModel: vi.fn() };
const launch = { isShowHotUpdateModal: false, cancelForBundle: vi.fn(() => false) };
let updates: AppUpdates;

beforeEach(() => {
  vi.clearAllMocks();
  launch.isShowHotUpdateModal = false;
  launch.cancelForBundle.mockReturnValue(false);
  service.download.mockResolvedValue('hash');
  updates = new AppUpdates(launch, dialog);
});

const offer = async (metaInfo?: object | string) => {
  const text = typeof metaInfo === 'object' ? JSON.stringify(metaInfo) : metaInfo;
  service.check.mockResolvedValue({ update: true, metaInfo: text });
  await updates.checkAppHotUpdate();
};

test('while the launch waits for its advert, a new bundle starts at once, without a dialog', async () => {
  launch.cancelForBundle.mockReturnValue(true);
  await offer({ showUpateAlert: true });
  expect(service.switchNow).toHaveBeenCalledWith('hash');
  expect(dialog.open).not.toHaveBeenCalled();
});

test.each([
  ['nothing said', undefined],
  ['no question wanted', { showUpateAlert: false }],
  ['words that are no JSON', '{broken'],
])('later, with %s, they start at the next launch', async (_, metaInfo) => {
  await offer(metaInfo);
  expect(service.switchLater).toHaveBeenCalledWith('hash');
  expect(dialog.open).not.toHaveBeenCalled();
});

test('the bundle dialog closes the advert and suppresses a later store update', async () => {
  const closed = vi.fn();
  const listener = eventBus.on(DeviceEvents.SplashPageClose, closed);
  await offer({ showUpateAlert: true });
  listener.remove();
  expect(closed).toHaveBeenCalledOnce();
  const [title, , , restart, later, , ...buttons] = dialog.open.mock.calls[0]!;
  expect([title, ...buttons]).toEqual(['澄醴阁APP资源包已更新', '下次启动', '立即重启']);
  later();
  restart();
  expect(service.switchLater).toHaveBeenCalledOnce();
  expect(service.switchNow).toHaveBeenCalledOnce();

  await updates.onUpdateInfo({ lastForceUpdateVersion: 999 });
  expect(dialog.open).toHaveBeenCalledOnce();
});

test('a forced restart leaves no other button', async () => {
  await offer({ showUpateAlert: true, forceUpdate: true, title: '重要更新' });
  const [title, , more, , later] = dialog.open.mock.calls[0]!;
  expect([title, more, later]).toEqual(['重要更新', '', undefined]);
});

test('a download that fails, as one with a wrong signature does, switches nothing; the next check runs again', async () => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  service.download.mockRejectedValueOnce(new Error('not the announced one'));
  await offer();
  expect(service.switchLater).not.toHaveBeenCalled();
  await Promise.all([offer(), offer()]);
  expect(service.download).toHaveBeenCalledTimes(2);
  expect(service.switchLater).toHaveBeenCalledOnce();
});

test('only the first update file counts', async () => {
  await updates.onUpdateInfo(undefined);
  await updates.onUpdateInfo({ serverVersionCodeSub: 999, showUpateAlertNew: true });
  await updates.onUpdateInfo({ lastForceUpdateVersion: 999 });
  expect(dialog.open).toHaveBeenCalledOnce();
  expect(dialog.open.mock.calls[0]![4]).toBeTypeOf('function');
});
