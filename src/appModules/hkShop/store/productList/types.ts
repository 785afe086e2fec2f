import type { Loose } from '@/store/api/records';
import type { ConditionValue, HKConditionParams } from '../filter/types';
import type { HKSaleProduct } from '../product/types';

/** A `sortTypes` and a `sortDirection`. */
export type HKSortParams = Loose<{ sortCondition: string; sortWay: string }>;

/** Pages count from 1. */
export type HKProductListParams = HKConditionParams &
  HKSortParams &
  Loose<{ name: string; year: string; brand: ConditionValue[]; pageIndex: number; pageSize: number }>;

export type HKSpellListParams = Pick<
  HKProductListParams,
  'pageIndex' | 'pageSize' | 'sortCondition' | 'sortWay' | 'topicCategory'
> & {
  /** Only wines whose group buy is under way. */
  spell?: boolean;
};

/** Pages count from 1. */
export interface HKPushListParams {
  pushType: string;
  page: number;
  size: number;
}

export type HKProductPage = Loose<{ saleProductList: HKSaleProduct[] }>;
