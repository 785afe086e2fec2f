/*
 * Checks the rule for the birthday question with the month fixed at 5. Each case overrides at most
 * one field of a member last asked in month 4.
 */
import { expect, test } from 'vitest';
import { shouldAskForBirthday } from './shouldAskForBirthday';

const member = { LoginState: true, IsFillInBirthday: false, UnFillInBirthdayLastHintMonth: 4 };

test.each([
  ['a new month', {}, true],
  ['never asked before', { UnFillInBirthdayLastHintMonth: 0 }, true],
  ['asked this month', { UnFillInBirthdayLastHintMonth: 5 }, false],
  ['a guest', { LoginState: false }, false],
  ['on file', { IsFillInBirthday: true }, false],
])('%s', (_, account, asks) => expect(shouldAskForBirthday({ ...member, ...account }, 5)).toBe(asks));
