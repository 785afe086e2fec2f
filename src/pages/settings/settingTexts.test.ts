import { expect, test } from 'vitest';
import { cacheSizeText, maskedUserName, versionText } from './settingTexts';

test.each([
  ['8.1.4', '8.1.4', 0, 'V8.1.4'],
  ['8.1.3', '8.1.4', 2, 'V8.1.3 (8.1.4_2)'],
  ['8.1.3', '', 2, 'V8.1.3_2'],
  [undefined, '8.1.4', 2, 'Version=8.1.4_2'],
  [undefined, '', 2, '未知'],
])('installed %s, bundle %s, update %i', (installed, AppVersion, HotUpdateVersionCode, text) =>
  expect(versionText(installed, { AppVersion, HotUpdateVersionCode })).toBe(text),
);

test('sizes have at most two decimals', () =>
  expect([0, 1_048_576, 1_572_864, 5_000_000].map(cacheSizeText)).toEqual(['0M', '1M', '1.5M', '4.77M']));

test('only names above seven characters are masked', () =>
  expect(['1380013', '13800138'].map(maskedUserName)).toEqual(['1380013', '138****8']));
