import { expect, test } from 'vitest';
import { searchHistoryUtil } from './searchHistoryUtil';

const read = (...channels: string[]) =>
  new Promise(done => searchHistoryUtil.getSearchHistoryWithAllType(channels, done));

test('each channel keeps its ten newest words, and an old word keeps its place', async () => {
  await searchHistoryUtil.pushWithAllType([], 'all');
  for (const word of 'abcdefghija') await searchHistoryUtil.pushWithAllType(['SPOT'], word);
  await searchHistoryUtil.pushWithAllType(['FUTURE'], 'j');
  expect(await read('SPOT')).toEqual([...'jihgfedcba']);
  expect(await read('FUTURE', 'SPOT')).toEqual(['j', 'all', ...'ihgfedcba']);

  await searchHistoryUtil.removeHistoryWithAllType(['SPOT', 'FUTURE']);
  expect(await read()).toEqual(['all']);
});
