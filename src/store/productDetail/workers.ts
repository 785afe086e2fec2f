/*
 * Carries out the product page's requests and answers through the callbacks in their params,
 * without putting anything in the store. Each worker sends its call through `request`, then looks
 * at the reply and at `paramsError` to choose a callback. The three ways of finding a product
 * share `loadModel`.
 */
import type { Reply } from '@/store/api/httpClient';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { MainlandShopResult } from '@/store/api/records';
import type { RequestCallbacks, Start } from '@/store/kit/actions';
import { dataOf, request, safeCall } from '@/store/kit/request';
import type {
  CheckCode,
  CheckStorehouse,
  CombinationParams,
  Footprint,
  GradesAndAwardsParams,
  MarkFavourite,
  ProductByIdParams,
  ProductByVintageParams,
  ProductParams,
  PromotionsParams,
} from './actions';
import type { ProductDetailModel } from './records';

/**
 * Shared by the product loaders, which differ only in the API call. The call comes as a function
 * so that the requesting callback can run before anything is sent.
 */
function* loadModel(
  callbacks: RequestCallbacks<ProductDetailModel>,
  operation: () => Promise<Reply<MainlandShopResult<{ Model?: ProductDetailModel }>>>,
) {
  safeCall(callbacks.callBackIsRequestingFn);
  const { body, paramsError } = yield* request(operation);
  // The product sits in `Model` inside the data, so a reply that has data but no `Model` also
  // counts as a failure.
  const model = dataOf(body)?.Model;
  if (model) safeCall(callbacks.callBackSuccessFn, model);
  else safeCall(callbacks.callBackFailFn, paramsError ? '请求商品数据失败!' : '请求商品数据失败');
}

export function* loadProduct({ params }: Start<ProductParams>) {
  yield* loadModel(params, () =>
    mainlandShopApi.getProductDetail(
      params.productId,
      params.productType,
      params.storeId,
      params.urlQueryParams,
    ),
  );
}

export function* loadProductByVintage({ params }: Start<ProductByVintageParams>) {
  yield* loadModel(params, () => mainlandShopApi.getProductDetailByGuidAndYear(params.wineGuid, params.year));
}

export function* loadProductById({ params }: Start<ProductByIdParams>) {
  yield* loadModel(params, () => mainlandShopApi.getProductDetailByProductId(params.productId));
}

export function* markFavourite({ params }: Start<MarkFavourite>) {
  const { body, paramsError } = yield* request(() =>
    mainlandShopApi.productFavoriteOrCancel(params.productId, params.productType, params.action),
  );
  // The reply is a number: 1 means the product is now a favourite, and another non-zero value that
  // it no longer is. Zero or no data is a failure, so test the value itself before comparing it
  // with 1.
  const state = dataOf(body);
  if (state) safeCall(params.callBackSuccessFn, state === 1);
  else safeCall(params.callBackFailFn, paramsError ? '收藏失败!' : '收藏失败');
}

export function* loadPromotions({ params }: Start<PromotionsParams>) {
  const { body } = yield* request(() => mainlandShopApi.getProductPromotions(params.productId, params.type));
  const promotions = dataOf(body);
  if (promotions) safeCall(params.callBackSuccessFn, promotions);
  else safeCall(params.callBackFailFn, '获取商品优惠信息失败!');
}

/**
 * The reply isn't read and the params have no callbacks, so the page learns nothing of the
 * outcome.
 */
export function* recordFootprint({ params }: Start<Footprint>) {
  yield* request(() => mainlandShopApi.recordFootprint(params.productId, params.type));
}

/**
 * Checks an invitation code or a code for buying again, each with its own API call, chosen by
 * `IsOnlyTwiceCDkeyBuy`.
 */
export function* checkCode({ params }: Start<CheckCode>) {
  const { body, paramsError } = yield* request(() =>
    params.IsOnlyTwiceCDkeyBuy
      ? mainlandShopApi.productCheckTwiceBuyCode(params.productId, params.CDKey)
      : mainlandShopApi.productCheckCDKey(params.productId, params.CDKey),
  );
  // Success depends on `ResultState` rather than on data, because a valid invitation code brings
  // none. The missing body has to be ruled out before `ResultState` is read.
  if (paramsError) safeCall(params.callBackFailFn, '发生错误!');
  else if (!body) safeCall(params.callBackFailFn, '检验失败');
  else if (body.ResultState) safeCall(params.callBackSuccessFn, dataOf(body));
  else safeCall(params.callBackFailFn, body.ResultMessage);
}

/** Stops a purchase only when the server names a reason. */
export function* checkStorehouse({ params }: Start<CheckStorehouse>) {
  const { body } = yield* request(() =>
    mainlandShopApi.checkProductStoreHouse(params.productId, params.quantity, params.type),
  );
  // Everything else continues the purchase: approval, a refusal with an empty message, no reply,
  // or a caller without a fail callback.
  if (body && !body.ResultState && body.ResultMessage && params.callBackFailFn)
    safeCall(params.callBackFailFn, body.ResultMessage);
  else safeCall(params.callBackSuccessFn);
}

export function* loadGradesAndAwards({ params }: Start<GradesAndAwardsParams>) {
  safeCall(params.callBackIsRequestingFn);
  const { body, paramsError } = yield* request(() =>
    mainlandShopApi.getProductAllGradeAndAward(params.productId),
  );
  // Scores and awards come together in `VintageModel`; a reply without it is a failure, though
  // either list inside may be null.
  const grades = dataOf(body)?.VintageModel;
  if (grades) safeCall(params.callBackSuccessFn, grades);
  else safeCall(params.callBackFailFn, paramsError ? '请求历年评价数据失败!' : '请求历年评价数据失败');
}

/**
 * Like `loadPromotions`, uses one failure text whatever the cause, and never calls the requesting
 * callback.
 */
export function* loadCombination({ params }: Start<CombinationParams>) {
  const { body } = yield* request(() =>
    mainlandShopApi.getCombinationRelatedProductList(params.combinationProductId, params.type),
  );
  const products = dataOf(body);
  if (products) safeCall(params.callBackSuccessFn, products);
  else safeCall(params.callBackFailFn, '获取关联商品列表失败!');
}
