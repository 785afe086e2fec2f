/*
 * Actions of the category request: one start, one success for each shop table and one error. A
 * success type ends in the name of the table that it replaces, for example
 * `Category_REQUEST_DONE_overseaShopIndexCategoryData`, and carries that table whole. The member
 * centre's menu, type 1, has no success action in this group.
 */
import type { ActionsOf, RequestCallbacks } from '@/store/kit/actions';
import type { ShopCategoryConfig } from './records';

export interface CategoriesParams
  extends Pick<RequestCallbacks<ShopCategoryConfig>, 'callBackSuccessFn' | 'callBackFailFn'> {
  /** 0 the stock shop, 3 futures, 4 cross-border, 6 the airport shop; 1 the member centre's menu. */
  type: number;
}

export const categoryActions = {
  getCategorysByType: (params: CategoriesParams) => ({ type: 'Category_REQUEST_START', params }) as const,
  requestSuccess_memberShopIndexCategoryData: (responseData: ShopCategoryConfig) =>
    ({ type: 'Category_REQUEST_DONE_memberShopIndexCategoryData', responseData }) as const,
  requestSuccess_overseaShopIndexCategoryData: (responseData: ShopCategoryConfig) =>
    ({ type: 'Category_REQUEST_DONE_overseaShopIndexCategoryData', responseData }) as const,
  requestSuccess_expectShopIndexCategoryData: (responseData: ShopCategoryConfig) =>
    ({ type: 'Category_REQUEST_DONE_expectShopIndexCategoryData', responseData }) as const,
  requestSuccess_airportShopIndexCategoryData: (responseData: ShopCategoryConfig) =>
    ({ type: 'Category_REQUEST_DONE_airportShopIndexCategoryData', responseData }) as const,
  // Carries no shop type: the error is shared by all of them, and the tables keep what they hold.
  requestError: (errorMessage: string) => ({ type: 'Category_REQUEST_ERROR', errorMessage }) as const,
};

/**
 * Derived from the creators above, so a new one joins the union by itself.
 */
export type CategoryAction = ActionsOf<typeof categoryActions>;
