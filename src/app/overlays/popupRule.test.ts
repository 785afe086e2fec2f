import { expect, test } from 'vitest';
import type { AdvertImageAd } from '@/store/popup/records';
import { choosePopup, type PopupRecord } from './popupRule';

const now = Date.now();
const minutesAgo = (minutes: number) => now - minutes * 60_000;
const a: AdvertImageAd = { ImageUrl: 'a.png', ShowTimeInterval: 60 };
const b: AdvertImageAd = { ImageUrl: 'b.png', ShowTimeInterval: 60 };
const shown = (advert: AdvertImageAd, minutes: number) => ({ ...advert, LastShowTime: minutesAgo(minutes) });
const camera = 'App_PaiZhaoChaJiu_Result';

test.each<[string, AdvertImageAd[], PopupRecord | undefined, string | undefined, string?]>([
  ['nothing stored', [a, b], undefined, 'a.png'],
  ['its interval has passed', [a, b], [shown(a, 61)], 'a.png'],
  ['its interval runs: the next one', [a, b], [shown(a, 10)], 'b.png'],
  ['stored by position as a record', [a, b], { 0: shown(a, 10) }, 'b.png'],
  ['both run', [a, b], [shown(a, 10), shown(b, 5)], undefined],
  ['another picture at its place', [a], [shown(b, 10)], 'a.png'],
  ['without an interval each time', [{ ImageUrl: 'a.png' }], [shown(a, 0.01)], 'a.png'],
  ['without a picture never', [{}, b], undefined, 'b.png'],
  ['the camera page: once a day', [{ ImageUrl: 'a.png' }], [shown(a, 1439)], undefined, camera],
  ['the camera page: the next day', [{ ImageUrl: 'a.png' }], [shown(a, 1441)], 'a.png', camera],
])('%s', (_, adverts, stored, picture, pageCode = 'AppHome') =>
  expect(choosePopup(adverts, stored, pageCode, now)?.shown.ImageUrl).toBe(picture),
);

test('an advert that was skipped keeps the time when it was shown', () =>
  expect(choosePopup([a, b], [shown(a, 10)], 'AppHome', now)?.adverts).toMatchObject([
    { LastShowTime: minutesAgo(10), GetDataTime: now },
    { LastShowTime: now },
  ]));
