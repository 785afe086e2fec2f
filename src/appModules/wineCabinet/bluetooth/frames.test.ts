import { expect, test } from 'vitest';
import { deviceDataFrame, deviceDataOf, temperatureFrame, wifiFailureOf, wifiFrame } from './frames';

test.each([
  [deviceDataFrame(), 'AA01050552'],
  [temperatureFrame(12), 'AA0106060C1F'],
  [temperatureFrame(8), 'AA0106060803'],
  [wifiFrame('abc', ''), 'AA010A06036162630080'],
  [wifiFrame('酒窖', '12345678'), 'AA01150606E98592E7AA96083132333435363738D5'],
])('frame %#', (frame, expected) => expect(frame).toBe(expected));

test('the size of a frame is counted in UTF-8 bytes', () => {
  expect(wifiFrame('窖'.repeat(80), '12345678')).toMatch(/^AA01FF06F0/);
  expect(wifiFrame('窖'.repeat(80), '123456789')).toBeUndefined();
  expect(wifiFrame('窖'.repeat(100), '')).toBeUndefined();
});

test.each([
  ['aa010c05010e0a0000000000', { doorState: 1, temperature: 14, setTemperature: 10 }],
  ['aa020c05010e0a0000000000', null],
  ['aa010605010e', null],
])('device data %s', (reply, expected) => expect(deviceDataOf(reply)).toEqual(expected));

test.each([
  ['aa0106060000', undefined],
  ['aa0106060100', '酒柜Wi-Fi设置失败，Wi-Fi密码错误'],
  ['aa0106060400', '酒柜Wi-Fi设置失败，请重试'],
  ['aa010706000000', '酒柜Wi-Fi设置失败，请重试'],
])('Wi-Fi reply %s', (reply, expected) => expect(wifiFailureOf(reply)).toBe(expected));
