import { expect, test } from 'vitest';
import { firstVintage } from './firstVintage';

const Vintages = [2015, '2018'].map(Year => ({ Id: `v${Year}`, WineId: 'wine', Year }));
const withOverview = ['概览', 2015, '2018'];

test.each([
  [
    'the wanted year, given as text',
    { year: '2015', noYearShowNoCheckYearItem: true },
    2018,
    'v2015',
    [2015, '2018'],
  ],
  ['no year after a recognition', { year: '', noYearShowNoCheckYearItem: true }, 2018, '', withOverview],
  ["an unknown year: the server's choice", { year: '1999' }, 2018, 'v2018', [2015, '2018']],
  ['the server prefers none', { year: '1999' }, 0, '', withOverview],
  ['the server prefers a missing one', {}, 2020, '', withOverview],
])('%s', (_, params, VintageShowYear, id, years) => {
  const { vintages, checkedYear } = firstVintage(
    { wineData: { Id: 'wine', Vintages }, VintageShowYear },
    { resId: 'wine', ...params },
  );
  expect(checkedYear).toMatchObject({ Id: id, WineId: 'wine' });
  expect(vintages.map(({ Year }) => Year)).toEqual(years);
});

test('a wine without vintages offers no overview, but is requested by it', () =>
  expect(firstVintage({ wineData: { Id: 'wine' } }, { resId: 'page', year: '2015' })).toMatchObject({
    vintages: [],
    checkedYear: { Id: '', WineId: 'page' },
  }));
