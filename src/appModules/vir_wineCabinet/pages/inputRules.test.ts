import { expect, test } from 'vitest';
import { optionalYearProblem, yearToSend } from '../utils/virCabinetUtils';
import { newCabinetProblem } from './cabinets/newCabinetProblem';
import { findWineIds } from './search/layerSearch';
import { accountProblem } from './settings/accountProblem';
import { gradeRows } from './wine/gradeRows';

test.each([
  ['', '0', '请输入酒柜名称'],
  ['客厅', '', '酒柜层数不能为空'],
  ['客厅', '00', '酒柜层数必须大于0'],
  ['客厅', '21', '酒柜层数不能大于20'],
  [' 　', '20', '请输入酒柜名称'],
  ['客厅', '020', undefined],
])('a cabinet "%s" with "%s" layers', (name, layers, problem) =>
  expect(newCabinetProblem(name, layers)).toBe(problem),
);

test.each([
  ['13000000001', undefined],
  ['61234567', undefined],
  ['lin@mail.example.cn', undefined],
  ['', '请输入澄醴阁账号'],
  ['130 0000 0001', '澄醴阁账号为手机号/邮箱格式，格式错误'],
])('the account "%s"', (account, problem) => expect(accountProblem(account)).toBe(problem));

test.each([
  ['', ''],
  ['无年份', ''],
  ['2015', '2015'],
])('the year "%s" is sent as "%s"', (text, sent) =>
  expect([optionalYearProblem(text), yearToSend(text)]).toEqual([undefined, sent]),
);

test.each([
  ['拉菲', [1]],
  ['Opus', [3]],
  ['opus', []],
  ['', []],
])('searching "%s"', (keyword, ids) => {
  const wines = ['小拉菲', null, 'Opus One'].map((chineseName, index) => ({ id: index + 1, chineseName }));
  expect(findWineIds({ layerDetail: [{ wines }, {}] }, keyword)).toEqual(ids);
});

test('a vintage shows its first score, and one without scores is skipped', () => {
  const data = [98, 95].map(score => ({ chineseName: '酒评', score }));
  expect(
    gradeRows({
      tastingNoteModels: [
        { key: 2016, data: [] },
        { key: 2015, data },
      ],
    }),
  ).toEqual({
    scores: [{ text: '酒评  评分 : ', grade: '98', vintage: '2015年' }],
    awards: [],
  });
});
