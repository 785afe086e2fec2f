import type { Id } from '@/store/api/params';
import type { MainlandShopResult } from '@/store/api/records';
import { requestActions } from '@/store/kit/actions';
import type { ProductConditions } from '@/store/productList/records';
import type { FilterDataResult, FilterQuery } from './records';

/** A phase of a request: the same action that the store receives. */
export interface Phase<Data> {
  type: string;
  /** Set only for a response with data. */
  responseData?: MainlandShopResult<Data>;
  errorMessage?: string;
}

export const hasEnded = ({ type }: Phase<unknown>) => !type.endsWith('_DOING');

/** `callBack` is called for every phase. */
export type FilterDataParams = FilterQuery & { callBack?: (phase: Phase<FilterDataResult>) => void };
/** `callBack` is called only with data. */
export type FilterSectionsParams = FilterQuery & {
  callBack?: (sections: FilterDataResult) => void;
  callBackFailFn?: () => void;
};

/** Counts come in the order of the ids, which are joined by commas. */
export interface CountByCountry {
  CountryIds: string;
  StoreId?: Id;
  Module: Id;
}
export interface CountByTopic {
  TopicIds: string;
  StoreId?: Id;
  Module: Id;
}
export interface ProductCounts {
  XnumInts: number[];
}

export interface MatchCount {
  Count: number;
}
export type CountMatches = ProductConditions & { callBack?: (reply: MainlandShopResult<MatchCount>) => void };

type Reply<Data> = MainlandShopResult<Data> | undefined;

export const filterDataActions = requestActions<FilterDataParams, Reply<FilterDataResult>>()(
  'filterData',
  'filter_Data',
);
export const productCountByCountryIdsActions = requestActions<CountByCountry, Reply<ProductCounts>>()(
  'productCountByCountryIds',
);
export const productCountByTopicIdsActions = requestActions<CountByTopic, Reply<ProductCounts>>()(
  'productCountByTopicIds',
);
export const productCountByFilterConditionsActions = requestActions<CountMatches, Reply<MatchCount>>()(
  'productCountByFilterConditions',
);

// The filter centre has its own copies, so that it never changes a list's filter.
export const wineSelectionFilterDataActions = requestActions<FilterSectionsParams, Reply<FilterDataResult>>()(
  'filterData',
  'wineSelectionFilter_Data',
);
export const wineSelectionProductCountByCountryIdsActions = requestActions<
  CountByCountry,
  Reply<ProductCounts>
>()('productCountByCountryIds', 'wineSelectionProductCountByCountryIds');
export const wineSelectionProductCountByTopicIdsActions = requestActions<
  CountByTopic,
  Reply<ProductCounts>
>()('productCountByTopicIds', 'wineSelectionProductCountByTopicIds');
export const wineSelectionProductCountByFilterConditionsActions = requestActions<
  ProductConditions,
  Reply<MatchCount>
>()('productCountByFilterConditions', 'wineSelectionProductCountByFilterConditions');
