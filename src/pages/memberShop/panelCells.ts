import type { ShopCategoryConfig, ShopCategoryItemModel } from '@/store/category/records';

const MAX_CELLS = 12;

/** A group without a first row counts as empty. A cell without title and icon would be invisible. */
export const allCells = (config: ShopCategoryConfig) =>
  (config.categorys ?? [])
    .flatMap(group => (group?.items?.row1?.length ? [...group.items.row1, ...(group.items.row2 ?? [])] : []))
    .filter(cell => cell && !cell.hideInPanel && (cell.title || cell.iconName));

/** At most three rows; the last cell then leads to all the others. */
export const panelCells = (config: ShopCategoryConfig, requestType: number): ShopCategoryItemModel[] => {
  const cells = allCells(config);
  if (cells.length <= MAX_CELLS || cells[MAX_CELLS - 1]?.isMoreBtn) return cells.slice(0, MAX_CELLS);
  const more = {
    isMoreBtn: true,
    iconName: 'MoreAll',
    title: '更多',
    subtitle: null,
    pageName: 'AllCategoryPage',
    pageParams: { productType: requestType },
  };
  return [...cells.slice(0, MAX_CELLS - 1), more];
};
