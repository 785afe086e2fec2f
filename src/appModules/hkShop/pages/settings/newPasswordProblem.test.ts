import { expect, test } from 'vitest';
import { newPasswordProblem } from './newPasswordProblem';

test.each([
  ['too short, before the repeat is compared', 'abcde', 'x', '新密码长度至少为6位'],
  ['another repeat, before the characters are checked', 'abc 12', 'abc12', '两次输入的新密码不一致'],
  ['a space', 'abc 12', 'abc 12', '新密码中不可包含非常用字符和汉字'],
  ['six characters with a full stop', 'abc。12', 'abc。12', undefined],
])('%s', (_, password, repeated, text) => expect(newPasswordProblem(password, repeated)?.text).toBe(text));
