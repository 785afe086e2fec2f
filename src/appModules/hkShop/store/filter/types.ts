import type { Loose } from '@/store/api/records';
import type { FilterDataTitle } from '../../constants/hkEnums';

/** Compare these by their text: the server sends some as numbers. */
export type ConditionValue = string | number;

export interface FilterCondition {
  title: string;
  searchCondition: ConditionValue;
  /** How many wines meet it. */
  number?: number | null;
}

export type FilterDimension = keyof typeof FilterDataTitle;

export type FilterConditions = Loose<Record<FilterDimension, FilterCondition[]>>;

/** A selection as requests carry it; a dimension without a choice is null. */
export type HKConditionParams = Loose<{
  saleProductType: ConditionValue[];
  country: ConditionValue[];
  grape: ConditionValue[];
  topicCategory: ConditionValue[];
  priceCategory: ConditionValue[];
  productCategory: ConditionValue[];
  rating: ConditionValue;
  productCapacity: string;
}>;

export type HKSearchTip = { id: number } & Loose<{
  name: string;
  nameEn: string;
  typeName: string;
  saleProductType: string;
}>;

export interface HKSearchTipParams {
  searchName: string;
  /** The sale channels; none means all. */
  type?: ConditionValue[];
}
