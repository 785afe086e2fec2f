/*
 * Checks the limits of the category panel and the target of a column's "更多" link. Both tables feed
 * plain records to pure functions, so no page is rendered and no store is needed.
 */
import { expect, test } from 'vitest';
import { UrlUtil } from '@/config/UrlUtil';
import type { ShopCategoryItemModel } from '@/store/category/records';
import { moreTarget } from './moreTarget';
import { panelCells } from './panelCells';

/**
 * `fill` puts the same object in each place, which works because `panelCells` doesn't change its
 * cells.
 */
const cells = (count: number, fields?: Partial<ShopCategoryItemModel>): ShopCategoryItemModel[] =>
  Array(count).fill({
    iconName: '',
    title: '系列',
    subtitle: null,
    pageName: '',
    pageParams: null,
    ...fields,
  });

// Seven and six cells make 13, so the first 11 stay and an added "更多" is the twelfth. With 11
// cells and the server's own, the twelfth is already a more cell and nothing is added.
test.each([
  ['twelve cells', cells(6), cells(6), 12, '系列'],
  ['thirteen cells', cells(7), cells(6), 12, '更多'],
  ['a hidden thirteenth', cells(12), cells(1, { hideInPanel: true }), 12, '系列'],
  ["the server's own more cell", cells(11), cells(3, { isMoreBtn: true, title: '全部' }), 12, '全部'],
  ['a group without a first row', [], cells(4), 0, undefined],
])('the panel with %s', (_, row1, row2, count, last) => {
  const shown = panelCells({ categorys: [{ items: { row1, row2 } }] }, 0);
  expect([shown.length, shown.at(-1)?.title]).toEqual([count, last]);
});

const webPage = (url: string) => ({
  routeName: 'WebViewPage',
  params: { url, title: '新品', showNavBar: true },
});

// In order: no `MoreUrl`, a named page winning over the URL, a relative URL joined to the base,
// and a full URL replacing the page's own params.
test.each([
  [{ PageName: 'Search' }, undefined],
  [
    { MoreUrl: '/new', PageName: 'Search', PageParams: { id: 3 } },
    { routeName: 'Search', params: { id: 3 } },
  ],
  [{ MoreUrl: '/new' }, webPage(`${UrlUtil.getAppBaseUrl()}/new`)],
  [
    { MoreUrl: 'https://a.example/', PageName: 'WebViewPage', PageParams: { url: '/old' } },
    webPage('https://a.example/'),
  ],
])('"更多" of the column %j', (column, target) =>
  expect(moreTarget({ Title: '新品', ...column })).toEqual(target),
);
