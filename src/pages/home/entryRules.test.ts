import { expect, test } from 'vitest';
import { cellColors, entryFor } from './menuCell';
import { unreadBadge } from './unreadBadge';

test.each([
  [0, undefined],
  [9, { text: '9', side: 12 }],
  [10, { text: '10', side: 16 }],
  [20, { text: '20', side: 16 }],
  [21, { text: '20+', side: 18 }],
])('%i unread messages', (unread, badge) => {
  if (badge) expect(unreadBadge(unread)).toMatchObject(badge);
  else expect(unreadBadge(unread)).toBeUndefined();
});

const cabinet = {
  Key: 'WineCabinetContain',
  Text: '智能酒柜',
  IconUrl: 'advert.png',
  IconW: 27,
  WC_IconUrl: 'own.png',
  WC_IconW: 0,
  PageName: 'VirWineCabinetContain',
  PageParams: { initialRouteName: 'GeneralBindCabinet' },
};

test('the cabinet entry leads its owner to the cabinets, and the stored entry stays as it was', () => {
  expect(entryFor(cabinet, false)).toBe(cabinet);
  expect(entryFor(cabinet, true)).toMatchObject({
    Text: '智能酒柜',
    IconUrl: 'own.png',
    IconW: 27,
    PageName: 'WineCabinetContain',
    PageParams: { needLogin: true },
  });
  const direct = {
    ...cabinet,
    PageName: 'WineCabinetContain',
    PageParams: { needLogin: true, from: 'home' },
  };
  expect(entryFor(direct, true).PageParams).toBe(direct.PageParams);
  expect(cabinet.IconUrl).toBe('advert.png');
  const other = { ...cabinet, Key: 'Other' };
  expect(entryFor(other, true)).toBe(other);
});

test.each([
  ['nothing given', {}, null, { background: '#e7ccb7', label: '#222' }],
  ['the former colour', { BackgroundColor: '#e66b35' }, null, { background: '#e7ccb7', label: '#222' }],
  ['a dark cell', { BackgroundColor: '#2057b3' }, null, { background: '#2057b3', label: '#fff' }],
  ['its own text', { TextColor: '#0a0' }, null, { background: '#e7ccb7', label: '#0a0' }],
  [
    'one colour for all',
    { BackgroundColor: '#2057b3' },
    { itemBackgroundColor: '#eee' },
    { background: '#eee', label: '#fff' },
  ],
])('a menu cell with %s', (_, item, unified, colors) => {
  expect(cellColors({ Text: '', ...item }, unified)).toEqual(colors);
});
