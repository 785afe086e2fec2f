import { StoreStatusCode, sliceReducer, statusOf } from '@/store/kit/slice';
import type { CategoryAction } from './actions';
import { airportShop, expectShop, memberShop, overseaShop } from './defaultCategories';
import type { ShopCategoryConfig } from './records';

export interface CategoryStore {
  statusTip: string;
  statusCode: StoreStatusCode;
  memberShopIndexCategoryData: ShopCategoryConfig;
  overseaShopIndexCategoryData: ShopCategoryConfig;
  expectShopIndexCategoryData: ShopCategoryConfig;
  airportShopIndexCategoryData: ShopCategoryConfig;
  errorMessage: string | null;
}

const { IDLE, DONE, FAILED } = StoreStatusCode;

export const initialState: CategoryStore = {
  ...statusOf(IDLE),
  memberShopIndexCategoryData: memberShop,
  overseaShopIndexCategoryData: overseaShop,
  expectShopIndexCategoryData: expectShop,
  airportShopIndexCategoryData: airportShop,
  errorMessage: null,
};

export const categoryStore = sliceReducer(initialState, (slice, action: CategoryAction): CategoryStore => {
  switch (action.type) {
    case 'Category_REQUEST_DONE_memberShopIndexCategoryData':
      return { ...slice, ...statusOf(DONE), memberShopIndexCategoryData: action.responseData };
    case 'Category_REQUEST_DONE_overseaShopIndexCategoryData':
      return { ...slice, ...statusOf(DONE), overseaShopIndexCategoryData: action.responseData };
    case 'Category_REQUEST_DONE_expectShopIndexCategoryData':
      return { ...slice, ...statusOf(DONE), expectShopIndexCategoryData: action.responseData };
    case 'Category_REQUEST_DONE_airportShopIndexCategoryData':
      return { ...slice, ...statusOf(DONE), airportShopIndexCategoryData: action.responseData };
    case 'Category_REQUEST_ERROR':
      return { ...slice, ...statusOf(FAILED), errorMessage: action.errorMessage };
    default:
      return slice;
  }
});
