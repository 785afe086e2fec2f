import { expect, test } from 'vitest';
import { timeLeftText } from './orderTexts';

test.each([
  [86_700_000, '还剩1天5分钟'],
  ['7200000', '还剩2小时'],
  [40_000, '还剩0分钟'],
  [-1, ''],
  [null, ''],
])('%j ms left', (deadline, text) => expect(timeLeftText(deadline, 0)).toBe(text));
