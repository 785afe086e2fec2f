import { expect, test } from 'vitest';
import type { AppUpdateInfoFile } from '@/store/appCore/actions';
import { updateOfAndroid, updateOfIos } from './storeUpdate';

type Case = [
  what: string,
  installed: string | number,
  file: AppUpdateInfoFile,
  expected: 'forced' | 'asked' | 'none',
];

const answerOf = (update?: { isForced: boolean }) =>
  update ? (update.isForced ? 'forced' : 'asked') : 'none';

test.each<Case>([
  ['below the last forced version', '8.1.4', { lastForceUpdateVersion: '8.1.5' }, 'forced'],
  ['a shorter but newer name', '9.0', { lastForceUpdateVersion: '8.1.5' }, 'none'],
  ['two digits in a field', '8.1.10', { serverVersionSub: '8.2.0', showUpateAlertNew: true }, 'asked'],
  ['an older server version', '8.1.4', { serverVersionSub: '8.1.3', showUpateAlertNew: true }, 'none'],
  ['the same version', '8.1.4', { serverVersionSub: '8.1.4', showUpateAlertNew: true }, 'none'],
  ['below, but nobody is to be asked', '8.1.4', { serverVersionSub: '8.2.0' }, 'none'],
  [
    'named, above the forced one',
    '8.1.4',
    { SpecificVersionArray: ['8.1.4'], lastForceUpdateVersion: '8.1.0' },
    'asked',
  ],
  [
    'named and forced',
    '8.1.4',
    { SpecificVersionArray: ['8.1.3', '8.1.4'], specificVersionForceUpdateFlag: true },
    'forced',
  ],
  ['an empty file', '8.1.4', {}, 'none'],
])('iOS, %s', (_, versionName, file, expected) =>
  expect(answerOf(updateOfIos(file, { versionName: String(versionName) }))).toBe(expected),
);

test.each<Case>([
  [
    'below the last forced version',
    203,
    { lastForceUpdateVersion: 204, SpecificVersionArray: [203] },
    'forced',
  ],
  ['the last forced version itself', 204, { lastForceUpdateVersion: 204 }, 'none'],
  ['named', 203, { SpecificVersionArray: [203] }, 'asked'],
  ['named and forced', 203, { SpecificVersionArray: [203], specificVersionForceUpdateFlag: true }, 'forced'],
  ['below the newest', 203, { serverVersionCodeSub: 204, showUpateAlertNew: true }, 'asked'],
  ['below, but nobody is to be asked', 203, { serverVersionCodeSub: 204 }, 'none'],
])('Android, %s', (_, versionCode, file, expected) =>
  expect(answerOf(updateOfAndroid(file, { versionCode: Number(versionCode) }))).toBe(expected),
);

const packages: AppUpdateInfoFile = {
  content: '新版本',
  url: 'https://x/app.apk',
  lastForceUpdateVersion: 200,
  SpecificVersionArray: [203],
  specificVersionContent: '为您的版本准备',
  specificVersionUrl: 'https://x/specific.apk',
  specificVersionDownloadApkFileName: 'specific.apk',
  downloadApkFilePath: 'https://x/apk',
  downloadApkFileName: 'app.apk',
};

test.each([
  [
    'main package of the channel',
    199,
    'huawei',
    { content: '新版本', address: 'https://x/apk/huawei/release/app.apk' },
  ],
  ['main package without a channel', 199, '', { content: '新版本', address: 'https://x/app.apk' }],
  [
    'specific package of the channel',
    203,
    'huawei',
    { content: '为您的版本准备', address: 'https://x/apk/huawei/release/specific.apk' },
  ],
  [
    'specific package without a channel',
    203,
    '',
    { content: '为您的版本准备', address: 'https://x/specific.apk' },
  ],
])('%s', (_, versionCode, umeng_channel_value, update) =>
  expect(updateOfAndroid(packages, { versionCode, umeng_channel_value })).toMatchObject(update),
);

test('without texts of its own the file names the new version', () => {
  const file = { serverVersion: '8.2.0', lastForceUpdateVersion: 300 };
  expect(updateOfAndroid(file, { versionCode: 203 })).toEqual({
    title: '澄醴阁APP升级提示',
    content: '澄醴阁APP新版本(8.2.0)已发布，为获得更好的使用体验，请立即更新。',
    subContent: '',
    isForced: true,
    address: '',
  });
});
