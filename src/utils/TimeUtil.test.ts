import { expect, test } from 'vitest';
import { FormatUtil } from './FormatUtil';
import { TimeUtil } from './TimeUtil';

const date = new Date(2024, 2, 5, 9, 7, 3, 45);

test.each([
  [undefined, '2024年03月05日 09:07:03'],
  ['yyyy.MM.dd HH:mm', '2024.03.05 09:07'],
  ['yyyy年MM月dd日', '2024年03月05日'],
  ['yyyy.M.d', '2024.3.5'],
  ['yyyy-MM-ddTH:m:s', '2024-03-05T9:7:3'],
  ['dd.MM.yyyy', undefined],
])('time as %s', (pattern, text) => expect(TimeUtil.toString(date, pattern)).toBe(text));

test.each([
  ['yyyy-MM-dd hh:mm:ss', '2024-03-05 09:07:03'],
  ['yy/M/d h:m q S', '24/3/5 9:7 1 45'],
])('format %s', (pattern, text) => expect(FormatUtil.Format(date, pattern)).toBe(text));

test.each([
  [90_061_000, '1:01:01:01'],
  [999, '0:00:00:00'],
  [86_399_999, '0:23:59:59'],
])('%d ms left', (left, text) => expect(TimeUtil.countDown(left)).toBe(text));
