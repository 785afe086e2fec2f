import { put } from 'typed-redux-saga';
import { jfShopApi } from '@/store/api/jfShopApi';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { marvessanApi2 } from '@/store/api/marvessanApi2';
import { marvessanMoblieApi } from '@/store/api/marvessanMoblieApi';
import type { HomeTileAdvertModel, MainlandShopResult } from '@/store/api/records';
import type { RequestCallbacks, Start } from '@/store/kit/actions';
import { isPresent } from '@/store/kit/isPresent';
import { ask, dataOf, tell } from '@/store/kit/request';
import {
  type AskArticles,
  type AskConfiguration,
  type AskDesign,
  type AskLiveAdvert,
  type AskPopup,
  type AskRecommend,
  type AskRecommendedProducts,
  type AskStationMessages,
  type AskTile,
  mainPageActions as actions,
  type ClickedModule,
} from './actions';

export function* loadConfiguration({ params }: Start<AskConfiguration | undefined>) {
  yield* put(actions.isRequesting());
  const { body, refusal } = yield* ask(() => mainlandShopApi.getAPPHomeConfigV3());
  const configuration = dataOf(body);
  if (configuration) {
    yield* put(actions.requestSuccess(configuration));
    tell(params?.callBackSuccessFn, configuration);
    return;
  }
  tell(params?.callBackFailFn);
  yield* put(actions.requestError(refusal ?? '请求失败'));
}

/** The design comes without an envelope, a refusal in one. Without a design the page keeps the one that it has. */
export function* loadDesign({ params }: Start<AskDesign | undefined>) {
  tell(params?.callBackIsRequestingFn);
  const { body } = yield* ask(() => mainlandShopApi.getAPPHomeDesign());
  if (!body || ('ResultState' in body && !body.ResultState)) return tell(params?.callBackFailFn);
  yield* put(actions.GetAPPHomeDesign_requestSuccess(body));
  tell(params?.callBackSuccessFn, body);
}

export function* loadTile({ params }: Start<AskTile>) {
  const adverts = yield* tileAdverts(params);
  if (adverts) yield* put(actions.learnWineAdverts_requestSuccess(params.directionType, adverts));
}

function* tileAdverts({ requestType, directionType, code = '' }: AskTile) {
  switch (requestType) {
    case 'none':
      return directionType && [];
    case 'learnWine': {
      const { body } = yield* ask(() => marvessanApi2.getLearnWineAdverts());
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
      const { body } = yield* ask(() => mainlandShopApi.getBannerAd(code));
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
      const { body } = yield* ask(() => jfShopApi.getAppHomeSwiperAdverts());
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

/** Some servers answer a text or a record where something went wrong. */
const listOf = <Item>(answer?: Item[]) => (Array.isArray(answer) ? answer : undefined);

export function* loadRecommendBlock({ params: { code, pageSize } }: Start<AskRecommend>) {
  const { body } = yield* ask(() => mainlandShopApi.getRecommendData(code, pageSize));
  if (body?.ResultState) yield* put(actions.requestSuccess_recommend(body.ResultData, code));
}

export function* loadStationMessages({ params: { pageIndex, pageSize } }: Start<AskStationMessages>) {
  const { body } = yield* ask(() => mainlandShopApi.getStationSystemMessage(pageIndex, pageSize));
  const messages = dataOf(body);
  if (messages) yield* put(actions.requestSuccess_StationSystemMessage(messages));
}

export function* sendClickedModule({ params }: Start<ClickedModule>) {
  yield* ask(() => mainlandShopApi.sendClickModule(params.moduleType, params.moduleName, params.userName));
}

const recommenders = {
  appHome: mainlandShopApi.getAIRecommendProductBySkip,
  memberShopIndex: mainlandShopApi.getXHAIRecommendProductBySkip,
  overseaShopIndex: mainlandShopApi.getKJAIRecommendProductBySkip,
};

export function* loadRecommendedProducts({ params }: Start<AskRecommendedProducts>) {
  tell(params.callBackIsRequestingFn);
  const { body, refusal } = yield* ask(() => recommenders[params.pageType](params));
  if (!refusal) hand(params, dataOf(body));
}

export function* loadArticles({ params }: Start<AskArticles>) {
  tell(params.callBackIsRequestingFn);
  const { body } = yield* ask(() => marvessanMoblieApi.getmrjdjson(params));
  hand(params, body?.ResultState ? body : undefined);
}

const hand = <Data>(params: RequestCallbacks<Data>, data?: Data) => {
  if (isPresent(data)) tell(params.callBackSuccessFn as (data: Data) => void, data);
  else tell(params.callBackFailFn, '请求失败');
};

export function* loadKnowledgeCounts() {
  const { body } = yield* ask(() => marvessanMoblieApi.getHomePageJsonAllCount());
  const counts = dataOf(body);
  if (counts) yield* put(actions.requestSuccess_getHomePageJsonAllCount(counts));
}

export function* loadRecommendList({ params }: Start<RequestCallbacks<unknown[]> | undefined>) {
  const { body } = yield* ask(() => mainlandShopApi.getAPPHomeRecommend());
  const list = dataOf(body);
  if (!list) return;
  yield* put(actions.requestSuccess_getAPPHomeRecommend(list));
  tell(params?.callBackSuccessFn, list);
}

export function* loadHKProducts() {
  const { body } = yield* ask(() => mainlandShopApi.getHKIndexProducts_hkShop());
  if (body?.object) yield* put(actions.requestSuccess_getHKIndexProducts(body.object));
}

export function* loadPopup({ params }: Start<AskPopup>) {
  const { body } = yield* ask(() => mainlandShopApi.GetAppPopupAd(params));
  handAdvert(params, body);
}

export function* loadLiveAdvert({ params }: Start<AskLiveAdvert>) {
  const { body } = yield* ask(() => mainlandShopApi.GetLiveAdver());
  handAdvert(params, body);
}

/** Only a server that says so takes an advert off the page; a lost connection leaves it. */
const handAdvert = <Advert>(params: RequestCallbacks<Advert>, body?: MainlandShopResult<Advert>) => {
  if (!body) return;
  const advert = dataOf(body);
  if (advert) tell(params.callBackSuccessFn as (advert: Advert) => void, advert);
  else tell(params.callBackFailFn);
};
