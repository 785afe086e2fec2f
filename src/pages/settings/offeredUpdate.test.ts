import { expect, test } from 'vitest';
import { offeredUpdate } from './offeredUpdate';

test.each([
  ['8.1.10', { serverVersion: '8.2.0' }, false],
  ['8.2.0', { serverVersion: '8.1.10' }, undefined],
  ['8.1.4', { serverVersion: '8.2.0', lastForceUpdateVersion: '8.1.5' }, true],
  ['8.1.4', { serverVersion: '8.1.4', lastForceUpdateVersion: '8.1.4' }, undefined],
])('iOS %s with %j', (versionName, file, isForced) =>
  expect(offeredUpdate(file, { versionName }, true)?.isForced).toBe(isForced),
);

const file = { serverVersionCode: 204, url: 'U', downloadApkFilePath: 'P', downloadApkFileName: 'F' };

test.each([
  ['current', { versionCode: 204 }, undefined],
  ['older', { versionCode: 203, umeng_channel_value: 'C' }, { isForced: false, address: 'P/C/release/F' }],
  ['too old, without a channel', { versionCode: 99 }, { isForced: true, address: 'U' }],
])('Android: %s', (_, installed, expected) =>
  expect(offeredUpdate({ ...file, lastForceUpdateVersion: '150' }, installed, false)).toEqual(
    expected && expect.objectContaining(expected),
  ),
);
