import { expect, test } from 'vitest';
import { likeCountText, videoAspectRatio, videoFrame } from './videoRules';

test.each([
  [0, ''],
  [9999, '9999'],
  [10_000, '1w'],
  [12_345, '1.23w'],
  [15_000, '1.5w'],
  [19_999, '1.99w'],
])('%i likes read "%s"', (count, text) => expect(likeCountText(count)).toBe(text));

test.each([
  ['its own size', { Width: 1280, Height: 720 }, false, { top: 200, width: 360, height: 202.5 }],
  ['no size: portrait, at the top', {}, false, { top: 0, width: 360, height: 640 }],
  ['a height without a width', { Height: 720 }, false, { top: 0, width: 360, height: 640 }],
  ['a live recording without a size', { LiveType: 9 }, false, { top: 200, width: 360, height: 202.5 }],
  ['above the purchase modal', { Width: 100, Height: 200 }, true, { top: 0, width: 120.375, height: 240.75 }],
])('frame of a video with %s', (_, video, isModalOpen, frame) =>
  expect(videoFrame({ width: 360, height: 802.5 }, videoAspectRatio(video), isModalOpen)).toEqual(frame),
);
