import { combineReducers } from 'redux';
import { persistBranch } from '@/store/kit/persistence';
import { userInfoAndEMailStore } from './account/reducer';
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
import {
  codeByMobileStore,
  iamgeCodeStore,
  imageCodeStore,
  loginCodeByMobileStore,
} from './verifyCode/reducer';

/** The state of the Hong Kong shop. */
export const hkRootStore = combineReducers({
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
