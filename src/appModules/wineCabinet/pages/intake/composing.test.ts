import { expect, test } from 'vitest';
import { composingAfterKey } from './composing';

test.each([
  ['Latin text never composes', 0, 'laf', 'i', { keyCount: 0, isComposing: false }],
  ['a Latin key after Chinese does', -2, '拉', 'f', { keyCount: 1, isComposing: true }],
  ['a Chinese character ends it', 3, '拉fei', '菲', { keyCount: 0, isComposing: false }],
  ['deleting a Latin key goes on', 1, '拉f', 'Backspace', { keyCount: 0, isComposing: true }],
  ['deleting a Chinese character ends it', 0, '拉菲', 'Backspace', { keyCount: -1, isComposing: false }],
])('%s', (_, keyCount, text, key, expected) =>
  expect(composingAfterKey({ keyCount, isComposing: true }, text, key)).toEqual(expected),
);
