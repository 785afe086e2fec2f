import { expect, test } from 'vitest';
import { bundleMakerKey } from '@/config/settings';
import { downloadOffered } from '../phone/offeredBundle';
import { phone } from '../phone/phone';
import { isGenuine } from './bundleSeal';

test.each([
  ['the announced bundle of the maker', 'good', true],
  ['one changed on its way', 'damaged', false],
  ['one that somebody else signed', 'forged', false],
] as const)('%s', async (_, download, genuine) => {
  phone.set('bundleUpdate', { download, delayMs: 0 });
  const { bundle, seal } = await downloadOffered();
  expect(await isGenuine(bundle, seal, bundleMakerKey)).toBe(genuine);
});
