/*
 * Builds the plain action objects by which pages ask for home page data and workers hand the
 * answers to the reducer. A start action carries its parameters, the page's callbacks among them,
 * to the worker that watchers.ts pairs with it; a success action carries the response to the
 * reducer case with the same type string. Five requests have no success action: four give their
 * result to the callbacks alone and the click report gives none, so the store doesn't change for
 * them.
 */
import type { Id } from '@/store/api/params';
import type { ActionsOf, RequestCallbacks } from '@/store/kit/actions';
import type { PopupAdModel, PopupQuery } from '@/store/popup/records';
import type { RecommendedProducts } from '@/store/productList/records';
import type {
  HomeConfiguration,
  HomeDesign,
  HomeTileAdvertModel,
  LiveAdvertModel,
  MrjdArticle,
  RecommendBlockModel,
  StationMessage,
} from './records';

export type ConfigurationParams = RequestCallbacks<HomeConfiguration>;
export type DesignParams = RequestCallbacks<HomeDesign>;

/** The two picture tiles under the home page's header. */
export type TileSide = 'left' | 'right';

export interface TileParams {
  /**
   * Decides which of the store's two tile lists the result replaces; the other one stays as it is.
   */
  directionType: TileSide;
  /** Selects the tile's pictures; "none" empties it. */
  requestType: 'jfShop' | 'todayRecommend' | 'learnWine' | 'none';
  /** The banner's code, for "todayRecommend". */
  code?: string;
  /** Pages pass it, but the tiles are the same for everyone. */
  userName?: string | null;
}

/**
 * The code is needed twice: the server picks the block by it, and the reducer picks the field to
 * store the block in.
 */
export interface RecommendParams {
  code: string;
  pageSize: number;
}

export interface StationMessagesParams {
  pageIndex: number;
  pageSize: number;
}

/**
 * The three values go to the server as they are, and nothing comes back to the page.
 */
export interface ClickedModule {
  moduleType: Id;
  moduleName: string;
  userName?: string;
}

/**
 * pageType chooses one of three server methods in workers.ts, so a new page type needs an entry in
 * the table there too.
 */
export interface RecommendedProductsParams extends RequestCallbacks<RecommendedProducts> {
  pageType: 'appHome' | 'memberShopIndex' | 'overseaShopIndex';
  pageIndex: number;
}

/** A page of articles; `Count` is the number of pages. */
export interface ArticlePage {
  ResultData?: MrjdArticle[];
  Count: number;
}
/**
 * The success callback gets the whole response, because Count sits beside ResultData and not
 * inside it.
 */
export interface ArticlesParams extends RequestCallbacks<ArticlePage> {
  pageIndex: number;
}

export type PopupParams = PopupQuery & RequestCallbacks<PopupAdModel>;
export type LiveAdvertParams = RequestCallbacks<LiveAdvertModel>;

/** The home page's requests; other pages use some of them too. */
export const mainPageActions = {
  // "as const" keeps the type as a literal, not a string, which lets the reducer's switch tell the
  // payloads apart.
  requestStart: (params?: ConfigurationParams) => ({ type: 'MAINPAGE_REQUEST_START', params }) as const,
  isRequesting: () => ({ type: 'MAINPAGE_REQUEST_DOING' }) as const,
  requestSuccess: (responseData: HomeConfiguration) =>
    ({ type: 'MAINPAGE_REQUEST_DONE', responseData }) as const,
  // The message is the request's paramsError when there is one, and otherwise 请求失败.
  requestError: (errorMessage: string) => ({ type: 'MAINPAGE_REQUEST_ERROR', errorMessage }) as const,

  GetAPPHomeDesign_requestStart: (params?: DesignParams) =>
    ({ type: 'MAINPAGE_GetAPPHomeDesign_REQUEST_START', params }) as const,
  // An empty object is a valid design here and clears the stored one.
  GetAPPHomeDesign_requestSuccess: (responseData: HomeDesign) =>
    ({ type: 'MAINPAGE_GetAPPHomeDesign_REQUEST_DONE', responseData }) as const,

  learnWineAdverts_requestStart: (params: TileParams) =>
    ({ type: 'MAINPAGE_learnWineAdverts_REQUEST_START', params }) as const,
  // The side is sent along again because the adverts themselves don't say which tile they belong
  // to.
  learnWineAdverts_requestSuccess: (directionType: TileSide, responseData: HomeTileAdvertModel[]) =>
    ({ type: 'MAINPAGE_learnWineAdverts_REQUEST_DONE', directionType, responseData }) as const,

  requestStart_recommend: (params: RecommendParams) => ({ type: 'recommend_REQUEST_START', params }) as const,
  // A null or missing block is stored as "no block" under its code, so this action can also clear
  // one.
  requestSuccess_recommend: (responseData: RecommendBlockModel | null | undefined, code: string) =>
    ({ type: 'recommend_REQUEST_DONE', responseData, code }) as const,

  requestStart_StationSystemMessage: (params: StationMessagesParams) =>
    ({ type: 'StationSystemMessage_REQUEST_START', params }) as const,
  requestSuccess_StationSystemMessage: (responseData: { Data: StationMessage[]; Count: number }) =>
    ({ type: 'StationSystemMessage_REQUEST_DONE', responseData }) as const,

  requestStart_SendClickModule: (params: ClickedModule) =>
    ({ type: 'SendClickModule_REQUEST_START', params }) as const,
  requestStart_AIRecommendProductBySkip: (params: RecommendedProductsParams) =>
    ({ type: 'AIRecommendProductBySkip_REQUEST_START', params }) as const,
  /** Articles of the knowledge site. */
  requestStart_mrjd: (params: ArticlesParams) => ({ type: 'mrjd_REQUEST_START', params }) as const,

  requestStart_getHomePageJsonAllCount: (params?: object) =>
    ({ type: 'getHomePageJsonAllCount_REQUEST_START', params }) as const,
  requestSuccess_getHomePageJsonAllCount: (responseData: object) =>
    ({ type: 'getHomePageJsonAllCount_REQUEST_DONE', responseData }) as const,

  // Takes just the success callback, since the worker reports no failure to the page.
  requestStart_getAPPHomeRecommend: (params?: Pick<RequestCallbacks<unknown[]>, 'callBackSuccessFn'>) =>
    ({ type: 'getAPPHomeRecommend_REQUEST_START', params }) as const,
  requestSuccess_getAPPHomeRecommend: (responseData: unknown[]) =>
    ({ type: 'getAPPHomeRecommend_REQUEST_DONE', responseData }) as const,

  requestStart_getHKIndexProducts: (params?: object) =>
    ({ type: 'getHKIndexProducts_REQUEST_START', params }) as const,
  requestSuccess_getHKIndexProducts: (responseData: object) =>
    ({ type: 'getHKIndexProducts_REQUEST_DONE', responseData }) as const,

  requestStart_GetAppPopupAd: (params: PopupParams) =>
    ({ type: 'GetAppPopupAd_REQUEST_START', params }) as const,
  // The callbacks are the one way to the result: success with an advert, fail for a response
  // without one, and neither when the request gets no response.
  requestStart_GetLiveAdver: (params: LiveAdvertParams) =>
    ({ type: 'GetLiveAdver_REQUEST_START', params }) as const,

  /** The product page has shown the guide to the Plus membership. Months count from 1. */
  updateUnPlusFeeGuide_LastMonth: (month: number) =>
    ({ type: 'UPDATE_UnPlusFeeGuideLastHintMonth_STATE', month }) as const,
};

/**
 * Derived from the creators above, so a new creator joins the union that the reducer accepts
 * without a second edit.
 */
export type MainPageAction = ActionsOf<typeof mainPageActions>;
