import type { Loose } from '@/store/api/records';
import type { HKSaleProduct } from '../product/types';

/** It leads to `appRnUrl` (a kind and up to two arguments, separated by "|"), or to `pageName` with `params`. */
export type HKHomeAdvert = Loose<{ appPicUrl: string; appRnUrl: string; pageName: string; params: object }>;

/** A cell of a category panel, or an entry of a series menu. */
export type HKTopicCategory = Loose<{
  id: number;
  topicCategoryName: string;
  typeName: string;
  mobileIco: string;
  iconUrl: string;
  backgroundColor: string;
  width: number;
  height: number;
  pageName: string;
  /** An object, or its JSON text. */
  pageParams: object | string;
  urlParam: string;
  hideInPanel: boolean;
  isMoreBtn: boolean;
}>;

/** A block of products on the home page. */
export type HKPushBlock = Loose<{
  id: number;
  name: string;
  count: number;
  pushType: string;
  horizontal: boolean;
  showNewIcon: boolean;
  moreButtonVisible: boolean;
  appPicUrl: string;
  urlParam: string;
  saleProductMobileList: HKSaleProduct[];
}>;
