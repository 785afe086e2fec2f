import { expect, test } from 'vitest';
import type { SearchPopEntry } from '@/store/search/records';
import { searchPopFor } from './searchPopFor';

const entry = (fields: Partial<SearchPopEntry> = {}): SearchPopEntry => ({
  words: '拉菲|期酒',
  wineids: 'w1|w2',
  begin: '2024-05-01 10:00:00',
  end: '2024-05-31 22:00:00',
  image: 'https://img.example/a.png',
  appurl: 'https://www.example/a',
  ...fields,
});
const noon = (day: number) => new Date(2024, 4, day, 12).getTime();

test.each([
  ['a longer phrase', { text: '2018年拉菲古堡' }, entry(), 15, true],
  ['a part of a word', { text: '拉' }, entry(), 15, false],
  ['a wine by its id', { wineId: 'w2' }, entry(), 15, true],
  ['a part of an id', { wineId: 'w' }, entry(), 15, false],
  ['the first day', { text: '拉菲' }, entry(), 1, true],
  ['before its time', { text: '拉菲' }, entry(), 0, false],
  ['after its time', { text: '拉菲' }, entry(), 32, false],
  ['without an end', { text: '拉菲' }, entry({ end: '' }), 15, false],
  ['without a picture', { text: '拉菲' }, entry({ image: '' }), 15, false],
  ['an empty word, which every keyword contains', { text: '木桐' }, entry({ words: '拉菲|' }), 15, true],
  ['no words at all', { text: '拉菲' }, entry({ words: '' }), 15, false],
  ['an entry for wines alone', { text: '拉菲' }, entry({ words: undefined }), 15, false],
])('%s', (_, looked, only, day, shows) => {
  expect(!!searchPopFor([only], looked, noon(day))).toBe(shows);
});

test('a match that does not count lets a later one through', () => {
  const entries = [entry({ image: '' }), entry({ image: 'https://img.example/b.png' })];
  expect(searchPopFor(entries, { text: '期酒' }, noon(15))).toEqual({
    AdType: 2,
    Data: { ImageUrl: 'https://img.example/b.png', Url: 'https://www.example/a' },
  });
});
