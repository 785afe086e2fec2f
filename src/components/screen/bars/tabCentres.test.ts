import { expect, test } from 'vitest';
import { tabCentres } from './tabCentres';

test.each([
  [
    ['详情', '评分获奖', '酒庄'],
    [-76, 0, 76],
  ],
  [
    ['详情', '酒庄', '期酒报告'],
    [-76, -16, 60],
  ],
])('centres of %j', (labels, centres) => expect(tabCentres(labels, 16)).toEqual(centres));
