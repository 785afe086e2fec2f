import { ProductTypes } from '@/constants/enums';
import type { Id } from '@/store/api/params';
import type { ProductFilterModel } from '@/store/productList/records';

export const ChannelSaleProduct = {
  xianHuo: ProductTypes.SPOT,
  future: ProductTypes.FUTURE,
  overSea: ProductTypes.CROSS_BORDER,
  airport: ProductTypes.OFFLINE,
} as const;

export const SortTypes = {
  defaultType: 'default',
  priceType: 'price',
  scoreType: 'score',
  yearType: 'year',
} as const;
export const SortDirection = { ascOrder: 'asc', descOrder: 'desc' } as const;

export const AIRPORT_STORE_ID = 1;
export const ALL_SERIES = -1;
export const CHINESE_WINES_SERIES = 51;

const conditionFields = [
  'Type',
  'VarietyIds',
  'AreaIds',
  'ProductAreaIds',
  'GrapeIds',
  'PriceIds',
  'ScoreId',
  'TopicCategoryIds',
  'TopicGradingIds',
  'JiFenIds',
] as const;
export type ConditionField = (typeof conditionFields)[number];

/** A plain number is fixed by the page and hides its filter section; a list is the customer's choice. */
export type Condition = number | number[];
export type Conditions = Record<ConditionField, number[]>;

/** The filter and sort order of one product list. */
export interface RetrievalState extends Record<ConditionField, Condition> {
  /** What a reset returns to. By default the first `Type`, and no variety or series. */
  InitType?: number;
  InitVarietyIds?: Condition;
  InitTopicCategoryIds?: Condition;
  Sort: string;
  Direction: string;
  SearchValue: string;
  Iscombination: string;
  PageSize: number;
  StoreId?: Id;
  Capacity?: string;
}

/** A vintage or capacity tab. */
export interface ValueTab {
  name: string;
  value: string | number;
}

export const noChoice = (field: ConditionField) => (field === 'TopicCategoryIds' ? ALL_SERIES : 0);

const eachCondition = <Value>(value: (field: ConditionField) => Value) =>
  Object.fromEntries(conditionFields.map(field => [field, value(field)])) as Record<ConditionField, Value>;

export const asList = (condition: Condition | undefined, none = 0) =>
  Array.isArray(condition) && condition.length > 0 ? condition : [Number(condition) || none];

/** Every condition as a list that is never empty. */
export const chosenConditions = (state: Partial<Record<ConditionField, Condition>>): Conditions =>
  eachCondition(field => asList(state[field], noChoice(field)));

/** Links and web pages may send ids as text, such as "3,5". */
const readCondition = (value: unknown, none: number): Condition => {
  const ids = String(value ?? '')
    .split(',')
    .map(Number)
    .filter(id => id > 0);
  if (ids.length === 0) return none;
  return Array.isArray(value) || ids.length > 1 ? ids : ids[0]!;
};

// Both end up in the request's address.
const oneOf = (allowed: Record<string, string>, value: unknown) =>
  Object.values(allowed).find(known => known === value);

/** A list's first state. `given` may come from a link or a web page, and is checked. */
export const initialRetrievalState = (given?: Partial<RetrievalState> | null): RetrievalState => ({
  ...eachCondition(field => readCondition(given?.[field], noChoice(field))),
  Sort: oneOf(SortTypes, given?.Sort) ?? SortTypes.defaultType,
  Direction: oneOf(SortDirection, given?.Direction) ?? '',
  SearchValue: '',
  Iscombination: given?.Iscombination ?? 'all',
  PageSize: 10,
});

const ProductFilterModelOfCreater = (PageIndex: number, state: RetrievalState): ProductFilterModel => {
  const { Sort, Direction, Capacity, PageSize, SearchValue, Iscombination } = state;
  return {
    ...eachCondition(field => state[field]),
    Sort,
    Direction,
    Capacity,
    PageIndex,
    PageSize,
    ...(SearchValue && { SearchValue, Iscombination }),
  };
};

/** The airport shop needs a store, which its series links don't name. */
export const storeOf = (Type: Condition, StoreId?: Id) =>
  StoreId || (String(Type) === String(ChannelSaleProduct.airport) ? AIRPORT_STORE_ID : undefined);

/** The request for one page. */
export const pageQuery = (pageIndex: number, state: RetrievalState, year?: ValueTab): ProductFilterModel => ({
  ...ProductFilterModelOfCreater(pageIndex, state),
  Year: year?.value,
  StoreId: storeOf(state.Type, state.StoreId),
});

export const getFilterDataModule = (productType: number) =>
  productType === ChannelSaleProduct.future
    ? 'Expect'
    : productType === ChannelSaleProduct.overSea
      ? 'CBP'
      : 'Filter';

/** Tabs from a response or from route params. */
export const readTabs = (tabs: ValueTab[] | null | undefined) =>
  Array.isArray(tabs) ? tabs.filter(Boolean) : [];

/** A second tap on the same column reverses the direction. */
export const sortAfterTap = (current: { Sort: string; Direction: string }, Sort: string) => {
  const turns =
    Sort === current.Sort && Sort !== SortTypes.defaultType && current.Direction === SortDirection.ascOrder;
  return { Sort, Direction: turns ? SortDirection.descOrder : SortDirection.ascOrder };
};
