/*
 * Carries out the home page's requests: each exported generator takes a start action, calls one
 * server method, then stores the answer by a success action, hands it to the page's callbacks, or
 * both. Where both happen, the store comes first, so a callback already finds the new state. A
 * request without a response yields no body rather than an exception, and so the checks on body
 * decide what a failure does. Most workers send nothing then, which keeps the old data on the
 * page.
 */
import { put } from 'typed-redux-saga';
import { jfShopApi } from '@/store/api/jfShopApi';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { marvessanApi2 } from '@/store/api/marvessanApi2';
import { marvessanMoblieApi } from '@/store/api/marvessanMoblieApi';
import type { MainlandShopResult } from '@/store/api/records';
import type { RequestCallbacks, Start } from '@/store/kit/actions';
import { isPresent } from '@/store/kit/isPresent';
import { dataOf, request, safeCall } from '@/store/kit/request';
import {
  type ArticlesParams,
  mainPageActions as actions,
  type ClickedModule,
  type ConfigurationParams,
  type DesignParams,
  type LiveAdvertParams,
  type PopupParams,
  type RecommendedProductsParams,
  type RecommendParams,
  type StationMessagesParams,
  type TileParams,
} from './actions';
import type { HomeTileAdvertModel } from './records';

/**
 * Of the workers here, this one alone moves the status in the store, from DOING to DONE or FAILED.
 */
export function* loadConfiguration({ params }: Start<ConfigurationParams | undefined>) {
  yield* put(actions.isRequesting());
  const { body, paramsError } = yield* request(() => mainlandShopApi.getAPPHomeConfigV3());
  const configuration = dataOf(body);
  // A response with ResultState but no data fails this check as well and is treated as an error.
  if (configuration) {
    yield* put(actions.requestSuccess(configuration));
    safeCall(params?.callBackSuccessFn, configuration);
    return;
  }
  // The page is told before the error is stored, so the callback can't yet read errorMessage from
  // the store.
  safeCall(params?.callBackFailFn);
  yield* put(actions.requestError(paramsError ?? '请求失败'));
}

/** The design comes without an envelope, an error with one. On a failure the stored design stays. */
export function* loadDesign({ params }: Start<DesignParams | undefined>) {
  safeCall(params?.callBackIsRequestingFn);
  const { body } = yield* request(() => mainlandShopApi.getAPPHomeDesign());
  // A design has no ResultState, so the field's presence marks an envelope. {} passes the check
  // and is stored as an empty design.
  if (!body || ('ResultState' in body && !body.ResultState)) return safeCall(params?.callBackFailFn);
  yield* put(actions.GetAPPHomeDesign_requestSuccess(body));
  safeCall(params?.callBackSuccessFn, body);
}

export function* loadTile({ params }: Start<TileParams>) {
  const adverts = yield* tileAdverts(params);
  // An empty list is truthy and empties the tile; undefined means failure and leaves the old
  // pictures.
  if (adverts) yield* put(actions.learnWineAdverts_requestSuccess(params.directionType, adverts));
}

/**
 * Gives the pictures in one common shape, or undefined when the response holds no list. The caller
 * relies on that difference.
 */
function* tileAdverts({ requestType, directionType, code = '' }: TileParams) {
  switch (requestType) {
    case 'none':
      // Needs no request: with a side given, the result is [], which clears that tile.
      return directionType && [];
    case 'learnWine': {
      const { body } = yield* request(() => marvessanApi2.getLearnWineAdverts());
      // The fields are picked one by one, so whatever else the server sends stays out of the
      // store.
      return listOf(body)?.map(
        ({ imgUrl, linkUrl, mainTitle, text, title }): HomeTileAdvertModel => ({
          imgUrl,
          linkUrl,
          mainTitle,
          text,
          title,
        }),
      );
    }
    case 'todayRecommend': {
      const { body } = yield* request(() => mainlandShopApi.getBannerAd(code));
      // This list lies inside an envelope, so it is unwrapped before the array check.
      return listOf(dataOf(body))?.map(
        ({ PictureUrl = '', AppLinkUrl = '', MainTitle, Text, Title }): HomeTileAdvertModel => ({
          imgUrl: PictureUrl,
          linkUrl: AppLinkUrl,
          mainTitle: MainTitle,
          text: Text,
          title: Title,
        }),
      );
    }
    case 'jfShop': {
      const { body } = yield* request(() => jfShopApi.getAppHomeSwiperAdverts());
      // Just the first slot is shown; an empty list of slots gives undefined and the tile stays as
      // it was.
      const place = listOf(body)?.[0];
      return place?.advertiseList.map(
        ({ imageUrl, link }): HomeTileAdvertModel => ({
          imgUrl: imageUrl,
          linkUrl: link,
          mainTitle: place.positionTitle,
        }),
      );
    }
  }
}

/** On an error some servers return a string or an object in place of the list. */
const listOf = <Item>(response?: Item[]) => (Array.isArray(response) ? response : undefined);

/**
 * Tests ResultState and not the data, so a positive response without a block clears the stored
 * one, while a rejection or a lost request keeps it.
 */
export function* loadRecommendBlock({ params: { code, pageSize } }: Start<RecommendParams>) {
  const { body } = yield* request(() => mainlandShopApi.getRecommendData(code, pageSize));
  if (body?.ResultState) yield* put(actions.requestSuccess_recommend(body.ResultData, code));
}

export function* loadStationMessages({ params: { pageIndex, pageSize } }: Start<StationMessagesParams>) {
  const { body } = yield* request(() => mainlandShopApi.getStationSystemMessage(pageIndex, pageSize));
  const messages = dataOf(body);
  if (messages) yield* put(actions.requestSuccess_StationSystemMessage(messages));
}

/**
 * The result is ignored, so a click that fails to reach the server goes unnoticed by the page.
 */
export function* sendClickedModule({ params }: Start<ClickedModule>) {
  yield* request(() =>
    mainlandShopApi.sendClickModule(params.moduleType, params.moduleName, params.userName),
  );
}

/**
 * The methods are called through this table, so inside them "this" is the table and not the API
 * object; they must not depend on it.
 */
const recommenders = {
  appHome: mainlandShopApi.getAIRecommendProductBySkip,
  memberShopIndex: mainlandShopApi.getXHAIRecommendProductBySkip,
  overseaShopIndex: mainlandShopApi.getKJAIRecommendProductBySkip,
};

export function* loadRecommendedProducts({ params }: Start<RecommendedProductsParams>) {
  safeCall(params.callBackIsRequestingFn);
  const { body } = yield* request(() => recommenders[params.pageType](params));
  // Nothing is stored: the page that asked collects the products through its callbacks.
  hand(params, dataOf(body));
}

export function* loadArticles({ params }: Start<ArticlesParams>) {
  safeCall(params.callBackIsRequestingFn);
  const { body } = yield* request(() => marvessanMoblieApi.getmrjdjson(params));
  // Passes the whole body, not dataOf(body), which would lose the page count beside the articles.
  hand(params, body?.ResultState ? body : undefined);
}

/**
 * Ends a request with exactly one of the two callbacks. No response, a rejection and missing data
 * all lead to fail with the same text.
 */
const hand = <Data>(params: RequestCallbacks<Data>, data?: Data) => {
  if (isPresent(data)) safeCall(params.callBackSuccessFn as (data: Data) => void, data);
  else safeCall(params.callBackFailFn, '请求失败');
};

export function* loadKnowledgeCounts() {
  const { body } = yield* request(() => marvessanMoblieApi.getHomePageJsonAllCount());
  const counts = dataOf(body);
  if (counts) yield* put(actions.requestSuccess_getHomePageJsonAllCount(counts));
}

export function* loadRecommendList({ params }: Start<RequestCallbacks<unknown[]> | undefined>) {
  const { body } = yield* request(() => mainlandShopApi.getAPPHomeRecommend());
  const list = dataOf(body);
  // Leaves without a word to the page, which therefore can't wait for this callback to learn of a
  // failure.
  if (!list) return;
  yield* put(actions.requestSuccess_getAPPHomeRecommend(list));
  safeCall(params?.callBackSuccessFn, list);
}

export function* loadHKProducts() {
  const { body } = yield* request(() => mainlandShopApi.getHKIndexProducts_hkShop());
  // This server puts its data under "object", so dataOf isn't used here.
  if (body?.object) yield* put(actions.requestSuccess_getHKIndexProducts(body.object));
}

export function* loadPopup({ params }: Start<PopupParams>) {
  const { body } = yield* request(() => mainlandShopApi.GetAppPopupAd(params));
  callBackWithAdvert(params, body);
}

export function* loadLiveAdvert({ params }: Start<LiveAdvertParams>) {
  const { body } = yield* request(() => mainlandShopApi.GetLiveAdver());
  callBackWithAdvert(params, body);
}

/** Only a response removes an advert; a failed request leaves it. */
const callBackWithAdvert = <Advert>(params: RequestCallbacks<Advert>, body?: MainlandShopResult<Advert>) => {
  // Without a response neither callback runs, so a page that shows an advert keeps it through a
  // network failure. A response without an advert goes on to the fail callback, the page's sign to
  // remove it.
  if (!body) return;
  const advert = dataOf(body);
  if (advert) safeCall(params.callBackSuccessFn as (advert: Advert) => void, advert);
  else safeCall(params.callBackFailFn);
};
