import { encipher } from '@standin/cabinet/api';
import { expect, test, vi } from 'vitest';
import { AesUtil, RegexUtil, SearchHistoryUtil } from './cabinetUtils';

vi.mock('@/platform/storage', () => {
  const items = new Map<string, string>();
  const storage = {
    getItem: async (key: string) => items.get(key) ?? null,
    setItem: async (key: string, value: string) => void items.set(key, value),
    removeItem: async (key: string) => void items.delete(key),
  };
  return { storage };
});

test.each([
  ['checkCabinetCode', 'A0:b1:C2:D3:E4:07', true],
  ['checkCabinetCode', 'A0B1C2D3E407', false],
  ['checkCabinetCodeWithoutColon', 'A0b1C2D3E407', true],
  ['checkCabinetCodeWithoutColon', 'test-1', true],
  ['checkCabinetCodeWithoutColon', 'A0B1C2D3E40_', false],
  ['checkCabinetCodeWithoutColon', 'A0B1C2D3E4077', false],
  ['checkTimestamp13', '1798287347000', true],
  ['checkTimestamp13', '-179828734700', false],
] as const)('%s of %s is %s', (check, text, expected) => expect(RegexUtil[check](text)).toBe(expected));

test.each([
  [encipher('酒柜&1'), '酒柜&1'],
  ['not Base64!', null],
  ['AAAA', null],
  ['AAAAAAAAAAAAAAAAAAAAAA==', null],
  ['', null],
])('%s deciphers to %s', (text, plain) => expect(AesUtil.decrypt(text)).toBe(plain));

test('each kind of cabinet keeps its own ten keywords', async () => {
  await SearchHistoryUtil.pushHistory([...'abcdefghijkl']);
  await SearchHistoryUtil.pushHistory(['x'], 'LB360');
  await SearchHistoryUtil.clearHistory('LB360');
  expect(await SearchHistoryUtil.getHistory('WithScreen')).toEqual([...'abcdefghij']);
  expect(await SearchHistoryUtil.getHistory('LB360')).toBeNull();
});
