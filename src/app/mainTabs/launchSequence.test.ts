import { beforeEach, expect, test, vi } from 'vitest';
import type { ScreenAdvertModel } from '@/store/appScreenAdvert/records';
import { LaunchSequence } from './launchSequence';

const picture = { AppFullPictureUrl: 'https://img/advert.png' };

/** What happened, each with its time since the start. */
let log: string[];
let respond: (advert?: Partial<ScreenAdvertModel>) => void;
let fail: () => void;
let leaveAdvert: () => void;

const launch = (withAdvert = true) => {
  const start = Date.now();
  const note = (what: string) => () => void log.push(`${what} ${Date.now() - start}`);
  const sequence = new LaunchSequence({
    hideSplash: note('hide'),
    requestAdvert: () =>
      new Promise((resolve, reject) => {
        respond = advert => resolve(advert as ScreenAdvertModel);
        fail = reject;
      }),
    cancelAdvert: note('cancel'),
    showAdvert: (_, callBackFn) => {
      note('advert')();
      leaveAdvert = callBackFn;
    },
    showGuideModal: note('popup'),
    checkAppUpdate: note('update'),
  });
  sequence.start(withAdvert);
  return sequence;
};
const pass = (ms: number) => vi.advanceTimersByTimeAsync(ms);

beforeEach(() => {
  vi.useFakeTimers();
  log = [];
});

test('an advert shows at once; popup and update follow half a second after it', async () => {
  launch();
  await pass(1000);
  respond(picture);
  await pass(5600);
  leaveAdvert();
  await pass(10_000);
  expect(log).toEqual(['advert 1000', 'popup 7100', 'update 7100']);
});

test('after a jump from the advert nothing follows', async () => {
  launch();
  respond(picture);
  await pass(60_000);
  expect(log).toEqual(['advert 0']);
});

test.each([
  ['without a picture', () => respond({ AppFullPictureUrl: '' })],
  ['empty', () => respond()],
  ['failed', () => fail()],
])('a response %s: the launch goes on', async (_, arrive) => {
  launch();
  await pass(1000);
  arrive();
  await pass(10_000);
  expect(log).toEqual(['hide 1200', 'popup 1200', 'update 1200']);
});

test('a response after three seconds comes too late', async () => {
  launch();
  await pass(3500);
  respond(picture);
  await pass(10_000);
  expect(log).toEqual(['hide 3000', 'cancel 3000', 'popup 3000', 'update 3000']);
});

test('a start on the way to a page or to the consent only hides the launch screen', async () => {
  const sequence = launch(false);
  await pass(10_000);
  expect(sequence.cancelForBundle()).toBe(false);
  // After the consent.
  sequence.checkIsShowGuideModal();
  sequence.checkIsShowGuideModal();
  expect(log).toEqual(['hide 200', 'popup 10000']);
});

test('a new bundle takes over while the advert is awaited', async () => {
  const sequence = launch();
  await pass(1000);
  expect(sequence.cancelForBundle()).toBe(true);
  respond(picture);
  await pass(10_000);
  expect(log).toEqual(['cancel 1000']);
});

test('the dialog about a new bundle suppresses popup and update', async () => {
  const sequence = launch();
  respond(picture);
  await pass(1000);
  expect(sequence.cancelForBundle()).toBe(false);
  sequence.isShowHotUpdateModal = true;
  leaveAdvert();
  await pass(10_000);
  expect(log).toEqual(['advert 0']);
});
