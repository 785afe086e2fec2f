/*
 * Keeps the home page's part of the store: request status, share texts, tiles, menu, design and
 * product blocks. It starts from the built-in defaults, so the page can be drawn before a
 * response, and success actions from workers.ts then replace single fields. The three status
 * actions belong to the configuration request alone; other requests leave the status as it is. The
 * helpers below the reducer decide which field a response goes to and whether an absent value
 * keeps or clears the old one.
 */
import { isPresent } from '@/store/kit/isPresent';
import { StoreStatusCode, sliceReducer, statusOf } from '@/store/kit/slice';
import type { CouponGuideModal } from '@/store/popup/records';
import type { ProductItemModel } from '@/store/productList/records';
import type { MainPageAction, TileSide } from './actions';
import { localHomeBars, localMenu, localPlusFeeGuide, production } from './homeDefaults';
import type {
  HomeConfiguration,
  HomeDesign,
  HomeMenuItemModel,
  HomeTileAdvertModel,
  RecommendBlockModel,
  StationMessage,
} from './records';

interface MainPageStore {
  statusTip: string;
  /**
   * Tells about the configuration request and no other, so it can't show whether the design or a
   * tile has loaded.
   */
  statusCode: StoreStatusCode;
  errorMessage: string | null;

  shareTitle: string;
  shareDesc: string;
  sharePath: string;
  shareImageUrl: string;

  /** Milliseconds that a tile shows one picture. */
  appHomeTopSwiperIntervalTime: number;
  /**
   * An empty list means an empty tile; a failed request doesn't cause it, as the worker then sends
   * no action.
   */
  leftTopSwiperAdverts: HomeTileAdvertModel[];
  rightTopSwiperAdverts: HomeTileAdvertModel[];
  MenuConfigV3: HomeMenuItemModel[];
  menuConfigUnifiedStyle: HomeConfiguration['menuConfigUnifiedStyle'];
  /**
   * Replaced as a whole, so a design without homeBars also drops the built-in bars.
   */
  mainContentList: HomeDesign;
  /** Blocks of recommended products, each requested by its own code. */
  guessYouLikeModel: RecommendBlockModel | null;
  BZTH_DModel: RecommendBlockModel | null;
  overseaShopSuitProductList: ProductItemModel[];
  stationSystemMessageList: StationMessage[];
  /**
   * The total on the server, which can exceed the length of the list: three for a page of two.
   */
  stationSystemMessageSumCount: number;
  appHomeRecommendList: unknown[];
  appHomeHKRecommendProducts: object;
  homePageWineKnowledageAllCount: object;

  /** Whether the Hong Kong cart has a tab for futures. */
  showHKShopQiJiuTab: boolean;
  /** For product pages: the benefits of the Plus membership. */
  UnPlusFeeGuide: CouponGuideModal | null;
  /** From 1 to 12; 0 for never. */
  UnPlusFeeGuideLastHintMonth: number;
}

const { IDLE, DOING, DONE, FAILED } = StoreStatusCode;

/**
 * Also the base that the first configuration is merged into, so a default here lasts as long as
 * the server leaves that field empty.
 */
export const initialState: MainPageStore = {
  ...statusOf(IDLE),
  errorMessage: null,
  shareTitle: '澄醴阁APP',
  shareDesc: '会员商城，精选全球名庄葡萄酒',
  sharePath: `${production.getMmallBaseUrl()}/activity/downloadapp`,
  shareImageUrl: `${production.getAppBaseUrl()}/Images/appIcon.png`,
  appHomeTopSwiperIntervalTime: 9000,
  leftTopSwiperAdverts: [],
  rightTopSwiperAdverts: [],
  MenuConfigV3: localMenu,
  menuConfigUnifiedStyle: null,
  mainContentList: { homeBars: localHomeBars, designs: [] },
  guessYouLikeModel: null,
  BZTH_DModel: null,
  overseaShopSuitProductList: [],
  stationSystemMessageList: [],
  stationSystemMessageSumCount: 0,
  appHomeRecommendList: [],
  appHomeHKRecommendProducts: {},
  homePageWineKnowledageAllCount: {},
  showHKShopQiJiuTab: false,
  UnPlusFeeGuide: localPlusFeeGuide,
  UnPlusFeeGuideLastHintMonth: 0,
};

/**
 * Every branch returns a new object or the slice itself and none changes it in place, so comparing
 * references is enough to detect a change. Start actions have no case and fall through to the
 * default.
 */
export const mainPageStore = sliceReducer(initialState, (slice, action: MainPageAction): MainPageStore => {
  switch (action.type) {
    case 'MAINPAGE_REQUEST_DOING':
      return { ...slice, ...statusOf(DOING) };
    case 'MAINPAGE_REQUEST_DONE':
      // The merge is spread last and reads the slice as it was before this action.
      return { ...slice, ...statusOf(DONE), ...withConfiguration(slice, action.responseData) };
    case 'MAINPAGE_REQUEST_ERROR':
      return { ...slice, ...statusOf(FAILED), errorMessage: action.errorMessage };
    case 'MAINPAGE_GetAPPHomeDesign_REQUEST_DONE':
      return { ...slice, mainContentList: action.responseData };
    case 'MAINPAGE_learnWineAdverts_REQUEST_DONE':
      return withTile(slice, action.directionType, action.responseData);
    case 'recommend_REQUEST_DONE':
      // Turns undefined into null, so "no block" has one form in the store.
      return withRecommended(slice, action.code, action.responseData || null);
    case 'StationSystemMessage_REQUEST_DONE':
      // Replaces the list and doesn't append to it, so the store holds the page requested last. A
      // response without Data gives an empty list.
      return {
        ...slice,
        stationSystemMessageList: action.responseData.Data ?? [],
        stationSystemMessageSumCount: action.responseData.Count,
      };
    case 'getHomePageJsonAllCount_REQUEST_DONE':
      return { ...slice, homePageWineKnowledageAllCount: action.responseData };
    case 'getAPPHomeRecommend_REQUEST_DONE':
      return { ...slice, appHomeRecommendList: action.responseData };
    case 'getHKIndexProducts_REQUEST_DONE':
      return { ...slice, appHomeHKRecommendProducts: action.responseData };
    case 'UPDATE_UnPlusFeeGuideLastHintMonth_STATE':
      return { ...slice, UnPlusFeeGuideLastHintMonth: action.month };
    default:
      return slice;
  }
});

/**
 * Merges a configuration into the slice by field, under three rules: most fields keep the old
 * value when the new one is empty, the menu keeps it just when none was sent, and the guide never
 * keeps it.
 */
const withConfiguration = (slice: MainPageStore, sent: HomeConfiguration): Partial<MainPageStore> => {
  // With shareTitle '' or an interval of 0, isPresent says no and the stored value stays, so 9000
  // isn't replaced by 0. The cast is needed because the compiler can't link the two types through
  // a generic key.
  const newer = <Field extends keyof MainPageStore & keyof HomeConfiguration>(field: Field) =>
    (isPresent(sent[field]) ? sent[field] : slice[field]) as MainPageStore[Field];
  return {
    shareTitle: newer('shareTitle'),
    shareDesc: newer('shareDesc'),
    sharePath: newer('sharePath'),
    shareImageUrl: newer('shareImageUrl'),
    appHomeTopSwiperIntervalTime: newer('appHomeTopSwiperIntervalTime'),
    menuConfigUnifiedStyle: newer('menuConfigUnifiedStyle'),
    MenuConfigV3: sent.MenuConfig || slice.MenuConfigV3,
    UnPlusFeeGuide: sent.UnPlusFeeGuide || null,
    showHKShopQiJiuTab:
      typeof sent.showHKShopQiJiuTab === 'boolean' ? sent.showHKShopQiJiuTab : slice.showHKShopQiJiuTab,
  };
};

/**
 * Anything but the two sides returns the slice unchanged, as an action's types aren't checked at
 * run time.
 */
const withTile = (slice: MainPageStore, side: TileSide, adverts: HomeTileAdvertModel[]): MainPageStore => {
  if (side === 'left') return { ...slice, leftTopSwiperAdverts: adverts };
  if (side === 'right') return { ...slice, rightTopSwiperAdverts: adverts };
  return slice;
};

const withRecommended = (
  slice: MainPageStore,
  code: string,
  block: RecommendBlockModel | null,
): MainPageStore => {
  // Each code has a field of its own, so blocks that load side by side don't overwrite each other.
  // A new code needs a case here, or its response is dropped.
  switch (code) {
    case 'BZTJ':
      return { ...slice, guessYouLikeModel: block };
    case 'BZTH_D':
      return { ...slice, BZTH_DModel: block };
    case 'KJDSYHTZ':
      // Holds the products alone, so a null block becomes an empty list and not null as in the two
      // cases above.
      return { ...slice, overseaShopSuitProductList: block?.Products || [] };
    default:
      return slice;
  }
};
