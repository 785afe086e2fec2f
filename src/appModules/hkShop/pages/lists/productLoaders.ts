/*
 * Builds the loaders and sort parameters for product lists. One loader keeps its items in a store
 * slice and works by dispatching actions; the other keeps them in the loader itself and wraps a
 * callback-style request in a promise. Both ask for pages of PAGE_SIZE.
 */
import { PagedLoader } from '@/components/screen/PagedLoader';
import { SliceLoader } from '@/components/screen/SliceLoader';
import type { HKApiResponse } from '@/store/api/records';
import { currentStore } from '@/store/currentStore';
import type { RootState } from '@/store/selectors';
import { sortDirection, sortTypes } from '../../constants/hkEnums';
import { listOf } from '../../store/kit/listOf';
import { objectOf } from '../../store/kit/replies';
import type { HKSaleProduct } from '../../store/product/types';
import {
  requstTopicProductsListDataActionResetCreate,
  requstTopicProductsListDataActionStartCreate,
} from '../../store/productList/actions';
import type { HKProductListParams, HKProductPage } from '../../store/productList/types';

export const PAGE_SIZE = 10;

export interface SortState {
  Sort: string;
  /** None after "综合" has been chosen. */
  Direction?: string;
}

export const defaultSort: SortState = { Sort: sortTypes.sortType, Direction: sortDirection.ascOrder };

/**
 * Renames the state fields to the request's names. A missing Direction stays undefined in sortWay.
 */
export const sortParams = ({ Sort, Direction }: SortState) => ({ sortCondition: Sort, sortWay: Direction });

const selectTopicProducts = (state: RootState) => listOf(state.hkRootStore.topicProductsListDataStore);

/** The list that the search page and the spot list share. `query` is read for every page. */
export const topicProductsLoader = (query: () => HKProductListParams) =>
  new SliceLoader({
    select: selectTopicProducts,
    // The store is looked up at each call, so the loader needs no connected props. Its users share
    // one slice, so a reset by one also affects what the other reads.
    reset: () => currentStore().dispatch(requstTopicProductsListDataActionResetCreate()),
    // The paging fields come after the spread, so they win over any that the query itself
    // contains.
    request: pageIndex =>
      currentStore().dispatch(
        requstTopicProductsListDataActionStartCreate({ ...query(), pageIndex, pageSize: PAGE_SIZE }),
      ),
  });

/**
 * A request must end by calling one of the two callbacks, since only they settle the loader's
 * promise; calling neither would leave the page loading. A body that yields no object resolves
 * with undefined items, not with a rejection.
 */
type RequestPage = (
  page: { pageIndex: number; pageSize: number },
  onSuccess: (body: HKApiResponse<HKProductPage>) => void,
  onError: () => void,
) => void;

/** A list that its page keeps, fed by the callbacks of a list request. */
export const ownProductsLoader = (request: RequestPage) =>
  new PagedLoader<HKSaleProduct>(
    pageIndex =>
      new Promise((resolve, reject) =>
        request(
          { pageIndex, pageSize: PAGE_SIZE },
          body => resolve({ items: objectOf(body)?.saleProductList }),
          reject,
        ),
      ),
  );
