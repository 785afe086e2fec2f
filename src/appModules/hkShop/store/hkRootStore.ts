import { type Action, combineReducers } from 'redux';
import { persistBranch } from '@/store/kit/persistence';
import { userInfoAndEMailStore } from './account/reducer';
import { setTokenTypes } from './actionTypes';
import { activiteProductListByCodeStore, activiteTitlePicByCodeStore } from './activity/reducer';
import { addressListStore } from './address/reducer';
import { cartTapNumStore, shoppingCartStore } from './cart/reducer';
import { configStore, vipInfoStore } from './config/reducer';
import { couponStore } from './coupon/reducer';
import {
  checkWineCountByConditionStore,
  checkWineFilterDataStore,
  filterWineCountByConditionStore,
  searchTipNameStore,
  searchTopicFilterDataStore,
  spotTopicFilterDataStore,
} from './filter/reducer';
import {
  boxHomeProductsListDataStore,
  boxTopicIconDataStore,
  futureHomeProductsListDataStore,
  futureTopicIconDataStore,
  homeAdDataStore,
  homePushWineListDataStore,
  homeRecommendProductsDataStore,
  homeTopicIconDataStore,
  homeTopicProductsDataStore,
} from './home/reducer';
import { userAllCodeStore } from './invitationCode/reducer';
import { orderInfoDataStore, orderListDataStore } from './order/reducer';
import { userOrderNumGroupStore } from './orderNumGroup/reducer';
import {
  buyRulesStore,
  deliveryRulesStore,
  futureRatingAgencyStore,
  productInfoStore,
  productQuantityStore,
  saleProductDeliveryStore,
} from './product/reducer';
import {
  pushListPageDataStore,
  topicListTopicIconDataStore,
  topicProductsListDataStore,
} from './productList/reducer';
import { UserLoginBaseInfoStore } from './session/reducer';
import type { LoginSubject } from './session/types';
import {
  codeByMobileStore,
  iamgeCodeStore,
  imageCodeStore,
  loginCodeByMobileStore,
} from './verifyCode/reducer';

const combined = combineReducers({
  homeAdDataStore,
  homeTopicIconDataStore,
  homeTopicProductsDataStore,
  homePushWineListDataStore,
  homeRecommendProductsDataStore,
  pushListPageDataStore,
  futureTopicIconDataStore,
  boxTopicIconDataStore,
  futureHomeProductsListDataStore,
  boxHomeProductsListDataStore,
  topicProductsListDataStore,
  topicListTopicIconDataStore,
  activiteTitlePicByCodeStore,
  activiteProductListByCodeStore,
  checkWineFilterDataStore,
  spotTopicFilterDataStore,
  searchTopicFilterDataStore,
  checkWineCountByConditionStore,
  filterWineCountByConditionStore,
  searchTipNameStore,
  iamgeCodeStore,
  imageCodeStore,
  codeByMobileStore,
  loginCodeByMobileStore,
  UserLoginBaseInfoStore,
  userInfoAndEMailStore,
  addressListStore,
  userAllCodeStore,
  userOrderNumGroupStore,
  couponStore,
  vipInfoStore,
  productInfoStore,
  futureRatingAgencyStore,
  productQuantityStore,
  shoppingCartStore,
  cartTapNumStore,
  orderListDataStore,
  orderInfoDataStore,
  saleProductDeliveryStore,
  buyRulesStore,
  deliveryRulesStore,
  configStore,
});

type HKState = ReturnType<typeof combined>;

/** A reducer that is given undefined starts again from its initial state. */
const withoutCustomerData = {
  userInfoAndEMailStore: undefined,
  addressListStore: undefined,
  userAllCodeStore: undefined,
  userOrderNumGroupStore: undefined,
  couponStore: undefined,
  shoppingCartStore: undefined,
  cartTapNumStore: undefined,
  orderListDataStore: undefined,
};

type SessionAction = Action & { params?: LoginSubject & { loginSubject?: LoginSubject } };

const changesCustomer = (
  { UserLoginBaseInfoStore: login }: Partial<HKState>,
  { type, params }: SessionAction,
) => {
  const username = login?.ResultData.username;
  if (type === setTokenTypes.start) return params?.loginSubject?.username !== username;
  return type === setTokenTypes.success && !!login?.loginState && params?.username !== username;
};

/** The state of the Hong Kong shop. Customer data is cleared when the customer changes. */
export const hkRootStore = (state: HKState | undefined, action: Action): HKState =>
  combined(state && changesCustomer(state, action) ? { ...state, ...withoutCustomerData } : state, action);

const whitelist = [
  'homeAdDataStore',
  'homeTopicIconDataStore',
  'futureTopicIconDataStore',
  'boxTopicIconDataStore',
  'saleProductDeliveryStore',
  'buyRulesStore',
  'deliveryRulesStore',
  'homePushWineListDataStore',
  'vipInfoStore',
  'configStore',
] as const;

export const hkRootPersistConfig = persistBranch({
  key: 'hkRootStore',
  version: 9,
  whitelist: [...whitelist],
  migrated: () => {
    const initial = hkRootStore(undefined, { type: '' });
    return Object.fromEntries(whitelist.map(key => [key, initial[key]]));
  },
});
