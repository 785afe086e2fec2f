import type { Loose } from '@/store/api/records';
import type { ConditionValue } from '../filter/types';
import type { HKSortParams } from '../productList/types';

export type HKActivity = Loose<{ name: string; appPic: string }>;

/** Pages count from 0. */
export type HKActivityListParams = HKSortParams & {
  code: string;
  interfaceType: string;
  page: number;
  size: number;
  /** Empty for all series. */
  topicCategory?: ConditionValue;
};
