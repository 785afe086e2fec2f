import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { CABINET_SERVICE } from '@/platform/phone/cabinet';
import { phone } from '@/platform/phone/phone';
import { deviceDataFrame, wifiFailureOf, wifiFrame } from './frames';
import { MyBle } from './MyBle';

const ID = 'A0B1C2D3E423';
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

const connect = async () => {
  const outcomes: unknown[] = [];
  MyBle.ConnectBle(
    ID,
    CABINET_SERVICE,
    () => outcomes.push('ready'),
    reason => outcomes.push(reason),
  );
  await pass(1000);
  return outcomes;
};

const write = async (frame: string) => {
  const heard: unknown[] = [];
  MyBle.BleWrite(
    frame,
    reply => heard.push(reply),
    reason => heard.push(reason),
  );
  await pass(200);
  return heard;
};

beforeEach(() => {
  vi.useFakeTimers();
  phone.set('bluetooth', 'on');
  phone.set('cabinet', 'near');
  MyBle.Init(() => {});
});

afterEach(() => {
  MyBle.onDestroy();
  vi.useRealTimers();
});

test('a scan reports the devices with the prefix, in any case, until its time is up', async () => {
  const [found, stopped] = [vi.fn(), vi.fn()];
  MyBle.SearchBle('lb', [CABINET_SERVICE], ({ name }) => found(name), vi.fn(), stopped, 1000);
  await pass(5000);
  expect(found.mock.calls).toEqual([[`LB${ID}`], [`LB${ID}`]]);
  expect(stopped).toHaveBeenCalledOnce();
});

test.each([
  ['off', [true]],
  ['staysOff', [false]],
] as const)('an adapter that is %s is reported once', async (adapter, expected) => {
  const states: boolean[] = [];
  phone.set('bluetooth', adapter);
  MyBle.Init(() => states.push(MyBle.isBleOpen));
  await pass(10_000);
  expect(states).toEqual(expected);
});

test('nothing is reported after the manager is destroyed', async () => {
  const onState = vi.fn();
  phone.set('bluetooth', 'staysOff');
  MyBle.Init(onState);
  MyBle.onDestroy();
  phone.set('bluetooth', 'on');
  await pass(10_000);
  expect(onState).not.toHaveBeenCalled();
});

test('a failed and a cancelled attempt do not block the next one', async () => {
  phone.set('cabinet', 'noService');
  expect(await connect()).toEqual(['serviceUUID为空']);
  phone.set('cabinet', 'slow');
  const cancelled = await connect();
  MyBle.DisconnectBle();
  await pass(80_000);
  expect(cancelled).toEqual([]);
  phone.set('cabinet', 'near');
  expect(await connect()).toEqual(['ready']);
  expect(await connect()).toEqual(['当前设备蓝牙已经被连接']);
});

test('late device data are not taken for the reply to the Wi-Fi command', async () => {
  phone.set('cabinet', 'lateReply');
  phone.answer('cabinetWifi', 3, 8000);
  await connect();
  await write(deviceDataFrame());
  const heard = await write(wifiFrame('酒窖', '')!);
  await pass(10_000);
  expect(heard.map(reply => wifiFailureOf(String(reply)))).toEqual(['酒柜Wi-Fi设置失败，未找到要连接的wifi']);
});

test('a write needs a link, and the cabinet a valid frame', async () => {
  expect(await write(deviceDataFrame())).toEqual([]);
  await connect();
  expect(await write('AA01050553')).toEqual([]);
  expect(await write(deviceDataFrame())).toEqual([expect.stringMatching(/^aa010c05/)]);
  phone.set('cabinet', 'drops');
  expect(await write(deviceDataFrame())).toEqual(['酒柜蓝牙已经被其它设备连接']);
});
