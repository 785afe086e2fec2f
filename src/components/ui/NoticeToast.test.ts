import { expect, test } from 'vitest';
import { toastFrame } from './NoticeToast';

const portrait = { width: 375, height: 812 };

test.each([
  ['short', portrait, 2, '', { width: 144, height: 120, top: 346 }],
  ['long, which leaves 20 on either side', portrait, 20, '', { width: 335, height: 120, left: 20 }],
  ['with a second text', portrait, 2, '稍后再试', { width: 182.4, height: 152 }],
  ['in landscape', { width: 812, height: 375 }, 2, '', { height: 121.8, top: 126.6 }],
])('the box of a text that is %s', (_, window, length, subText, frame) => {
  const { width, height, top, left } = toastFrame(window, '酒'.repeat(length), subText);
  const rounded = { width: +width.toFixed(1), height: +height.toFixed(1), top: +top.toFixed(1), left };
  expect(rounded).toMatchObject(frame);
});
