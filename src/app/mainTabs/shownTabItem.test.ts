import { expect, test } from 'vitest';
import { localAppIndexTabItems, type TabKey } from '@/store/appCore/tabItems';
import { shownTabItem } from './shownTabItem';

test.each<[string, TabKey, { AppVersionCode?: number }, string]>([
  ['an older app', 'TwoTabItem', { AppVersionCode: 201 }, '会员福利'],
  ['any app', 'ThreeTabItem', {}, '酒柜助手'],
  ['this app', 'TwoTabItem', { AppVersionCode: 202 }, '新'],
  ['any app, elsewhere', 'FourTabItem', {}, '新'],
])('an item for %s', (_, key, sent, label) => {
  const item = { ...localAppIndexTabItems[key], ...sent, TabBarLabel: '新' };
  expect(shownTabItem(key, { [key]: item }).TabBarLabel).toBe(label);
});

test.each<unknown>([
  null,
  'Cart',
  { ...localAppIndexTabItems.FourTabItem, TabBarLabel: { text: '新' } },
  { ...localAppIndexTabItems.FourTabItem, NormalImage: 7 },
])('a stored item of the wrong type falls back to the built-in one: %#', item => {
  expect(shownTabItem('FourTabItem', { FourTabItem: item as never })).toBe(localAppIndexTabItems.FourTabItem);
});
