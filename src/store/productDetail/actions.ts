/*
 * Declares what the product page's requests take and creates the actions that start or cancel
 * them. A page dispatches a start action whose params carry its own callbacks, a watcher passes it
 * to a worker, and the worker answers through those callbacks. Footprints are the exception: their
 * params have no callbacks.
 */
import type { Id } from '@/store/api/params';
import { getGiveCoupon_requestStart } from '@/store/cart/actions';
import { type RequestCallbacks, requestActions } from '@/store/kit/actions';
import type { CombinationProducts, GradesAndAwards, ProductDetailModel, ProductPromotions } from './records';

export interface ProductParams extends RequestCallbacks<ProductDetailModel> {
  productId: Id;
  productType?: number | null;
  storeId?: Id;
  /** The query of the link that led to the product. */
  urlQueryParams?: string | null;
}

export interface ProductByVintageParams extends RequestCallbacks<ProductDetailModel> {
  /** The wine's id in the wine database. */
  wineGuid: string;
  year: Id;
}

export interface ProductByIdParams extends RequestCallbacks<ProductDetailModel> {
  productId: Id;
}

/** The success callback gets whether the product is now a favourite. */
export interface MarkFavourite extends RequestCallbacks<boolean> {
  productId: Id;
  productType: number;
  /**
   * True marks the product as a favourite, false removes the mark.
   */
  action: boolean;
}

export interface PromotionsParams extends RequestCallbacks<ProductPromotions> {
  productId: Id;
  type: number;
}

export interface Footprint {
  productId: Id;
  type: number;
}

/**
 * The success callback can get undefined: an accepted invitation code brings no data, while a code
 * for buying again brings a quantity such as 6.
 */
export interface CheckCode extends RequestCallbacks<{ quantity?: number } | undefined> {
  productId: Id;
  CDKey: string;
  /** The code of someone who bought the product before. */
  IsOnlyTwiceCDkeyBuy: boolean;
}

/**
 * The fail callback runs only with a message from the server. A refusal without one, or no reply,
 * ends in the success callback.
 */
export interface CheckStorehouse extends RequestCallbacks {
  productId: Id;
  quantity: Id;
  type?: Id;
}

export interface GradesAndAwardsParams extends RequestCallbacks<GradesAndAwards> {
  productId: Id;
}

export interface CombinationParams extends RequestCallbacks<CombinationProducts> {
  combinationProductId: Id;
  type: number;
}

/**
 * The creator's name ends in `_requestCancel` but its action type in `_CANCEL_REQUEST`, so neither
 * can be derived from the other by changing case.
 */
type CancelActions<Name extends string> = Record<
  `${Name}_requestCancel`,
  (errorMessage?: string) => { type: `${Name}_CANCEL_REQUEST`; errorMessage?: string }
>;

/**
 * Adds a cancel action to the usual request actions. The empty first call takes `Params` and
 * `Data` explicitly so that the second can infer `Name` from its argument; TypeScript can't infer
 * only some type arguments of one call. For example, 'productDetail' adds
 * `productDetail_requestCancel`, which creates the type 'productDetail_CANCEL_REQUEST'.
 */
const cancellable =
  <Params, Data>() =>
  <Name extends string>(name: Name) => ({
    ...requestActions<Params, Data>()(name),
    ...({
      // TypeScript widens this computed key to a plain string, so the cast is what gives callers
      // the exact creator name.
      [`${name}_requestCancel`]: (errorMessage?: string) => ({
        type: `${name}_CANCEL_REQUEST`,
        errorMessage,
      }),
    } as CancelActions<Name>),
  });

/** No slice keeps a product: each page gets its own through its callbacks. */
export const productDetailActions = {
  ...cancellable<ProductParams, ProductDetailModel>()('productDetail'),
  ...cancellable<ProductByVintageParams, ProductDetailModel>()('productDetailByGuidAndYear'),
  ...cancellable<ProductByIdParams, ProductDetailModel>()('productDetailById'),
  ...cancellable<PromotionsParams, ProductPromotions>()('productPromotions'),
  ...cancellable<CombinationParams, CombinationProducts>()('combinationRelatedProductList'),
  ...requestActions<GradesAndAwardsParams, GradesAndAwards>()('productAllGradeAndAward'),
  ...requestActions<MarkFavourite, boolean>()('productFavoriteOrCancel'),
  recordFootprint_requestStart: (params: Footprint) =>
    ({ type: 'recordFootprint_REQUEST_START', params }) as const,
  // The action type lacks "Check". Don't correct it.
  productCheckCDKey_requestStart: (params: CheckCode) =>
    ({ type: 'productCDKey_REQUEST_START', params }) as const,
  checkProductStoreHouse_requestStart: (params: CheckStorehouse) =>
    ({ type: 'checkProductStoreHouse_REQUEST_START', params }) as const,
  getGiveCoupon_requestStart,
};
