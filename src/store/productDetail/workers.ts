import type { Reply } from '@/store/api/httpClient';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { MainlandShopResult } from '@/store/api/records';
import type { RequestCallbacks, Start } from '@/store/kit/actions';
import { ask, dataOf, tell } from '@/store/kit/request';
import type {
  AskCombination,
  AskGradesAndAwards,
  AskProduct,
  AskProductById,
  AskProductByVintage,
  AskPromotions,
  CheckCode,
  CheckStorehouse,
  Footprint,
  MarkFavourite,
} from './actions';
import type { ProductDetailModel } from './records';

function* loadModel(
  callbacks: RequestCallbacks<ProductDetailModel>,
  operation: () => Promise<Reply<MainlandShopResult<{ Model?: ProductDetailModel }>>>,
) {
  tell(callbacks.callBackIsRequestingFn);
  const { body, refusal } = yield* ask(operation);
  const model = dataOf(body)?.Model;
  if (model) tell(callbacks.callBackSuccessFn, model);
  else tell(callbacks.callBackFailFn, refusal ? '请求商品数据失败!' : '请求商品数据失败');
}

export function* loadProduct({ params }: Start<AskProduct>) {
  yield* loadModel(params, () =>
    mainlandShopApi.getProductDetail(
      params.productId,
      params.productType,
      params.storeId,
      params.urlQueryParams,
    ),
  );
}

export function* loadProductByVintage({ params }: Start<AskProductByVintage>) {
  yield* loadModel(params, () => mainlandShopApi.getProductDetailByGuidAndYear(params.wineGuid, params.year));
}

export function* loadProductById({ params }: Start<AskProductById>) {
  yield* loadModel(params, () => mainlandShopApi.getProductDetailByProductId(params.productId));
}

export function* markFavourite({ params }: Start<MarkFavourite>) {
  const { body, refusal } = yield* ask(() =>
    mainlandShopApi.productFavoriteOrCancel(params.productId, params.productType, params.action),
  );
  const state = dataOf(body);
  if (state) tell(params.callBackSuccessFn, state === 1);
  else tell(params.callBackFailFn, refusal ? '收藏失败!' : '收藏失败');
}

export function* loadPromotions({ params }: Start<AskPromotions>) {
  const { body } = yield* ask(() => mainlandShopApi.getProductPromotions(params.productId, params.type));
  const promotions = dataOf(body);
  if (promotions) tell(params.callBackSuccessFn, promotions);
  else tell(params.callBackFailFn, '获取商品优惠信息失败!');
}

export function* recordFootprint({ params }: Start<Footprint>) {
  yield* ask(() => mainlandShopApi.recordFootprint(params.productId, params.type));
}

export function* checkCode({ params }: Start<CheckCode>) {
  const { body, refusal } = yield* ask(() =>
    params.IsOnlyTwiceCDkeyBuy
      ? mainlandShopApi.productCheckTwiceBuyCode(params.productId, params.CDKey)
      : mainlandShopApi.productCheckCDKey(params.productId, params.CDKey),
  );
  if (refusal) tell(params.callBackFailFn, '发生错误!');
  else if (!body) tell(params.callBackFailFn, '检验失败');
  else if (body.ResultState) tell(params.callBackSuccessFn, dataOf(body));
  else tell(params.callBackFailFn, body.ResultMessage);
}

/** Stops a purchase only when the server names a reason. */
export function* checkStorehouse({ params }: Start<CheckStorehouse>) {
  const { body } = yield* ask(() =>
    mainlandShopApi.checkProductStoreHouse(params.productId, params.quantity, params.type),
  );
  if (body && !body.ResultState && body.ResultMessage && params.callBackFailFn)
    tell(params.callBackFailFn, body.ResultMessage);
  else tell(params.callBackSuccessFn);
}

export function* loadGradesAndAwards({ params }: Start<AskGradesAndAwards>) {
  tell(params.callBackIsRequestingFn);
  const { body, refusal } = yield* ask(() => mainlandShopApi.getProductAllGradeAndAward(params.productId));
  const grades = dataOf(body)?.VintageModel;
  if (grades) tell(params.callBackSuccessFn, grades);
  else tell(params.callBackFailFn, refusal ? '请求历年评价数据失败!' : '请求历年评价数据失败');
}

export function* loadCombination({ params }: Start<AskCombination>) {
  const { body } = yield* ask(() =>
    mainlandShopApi.getCombinationRelatedProductList(params.combinationProductId, params.type),
  );
  const products = dataOf(body);
  if (products) tell(params.callBackSuccessFn, products);
  else tell(params.callBackFailFn, '获取关联商品列表失败!');
}
