import type { MenuConfig } from '@/store/accountIndex/records';

/** One entry of a shop's category panel. */
export interface ShopCategoryItemModel {
  /** A picture's address. The built-in tables have symbolic names, for which only the square shows. */
  iconName: string;
  iconBgColor?: string;
  title: string;
  /** The shop's name in brackets. */
  subtitle: string | null;
  /** The page that it opens; a series of wines opens "TopicProductList". */
  pageName: string;
  pageParams: Record<string, unknown> | null;
  hideInPanel?: boolean;
  isMoreBtn?: boolean;
  width?: number;
  height?: number;
}

/** What a shop's category panel shows, page by page in two rows. */
export interface ShopCategoryConfig {
  categorys: { items: { row1: ShopCategoryItemModel[]; row2: ShopCategoryItemModel[] } }[];
}

/** One operation returns both: the member centre's menu for type 1, a shop's categories for any other. */
export type ShopConfiguration = ShopCategoryConfig & MenuConfig;
