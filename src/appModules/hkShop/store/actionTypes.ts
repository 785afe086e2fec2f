/**
 * The action types that reducers listen to. They stand apart from the creators so that only they load with the
 * app; the types of all other families are in their feature's actions. Misspellings are part of the types.
 */
import { phasesOf, upperPhasesOf } from './kit/phases';

export const setTokenTypes = {
  ...phasesOf('setToken'),
  changeUserInfo: 'setTokenActionTypes_hk_changeUserInfo',
};
export const userInfoTypes = phasesOf('requstUserInfoAndEMail');
export const addressListTypes = phasesOf('requstAddressList');
export const userAllCodeTypes = phasesOf('requstUserAllCode');
export const orderNumGroupTypes = {
  ...phasesOf('getUserOrderNumGroup'),
  updateShoppingCartNum: 'UPDATE_SHOPPING_CART_NUM',
};

export const configTypes = { start: 'GET_HK_ConfigData_START', success: 'GET_HK_ConfigData_SUCCESS' };
export const vipInfoTypes = upperPhasesOf('GET_HK_VIP_INFO');

const countdownOf = (family: string) => ({
  ...phasesOf(family),
  countdown: `${family}ActionTypes_hk_Countdown`,
});
export const codeByMobileTypes = countdownOf('requstCodeByMobile');
export const loginCodeByMobileTypes = countdownOf('requstLoginCodeByMobile');
export const olderImageCodeTypes = phasesOf('requstIamgeCode');
export const getImageCodeTypes = upperPhasesOf('GET_IMAGE_CODE', 'GETTING_IMAGE_CODE');
export const checkImageCodeTypes = upperPhasesOf('CHECK_IMAGE_CODE', 'CHECKING_IMAGE_CODE');

export const homeAdDataActionTypes = phasesOf('homeAdData');
export const homeTopicIconTypes = phasesOf('homeTopicIconData');
export const homeTopicProductsTypes = phasesOf('homeTopicProductsData');
export const homePushWineListTypes = phasesOf('homePushWineListData');
export const homeRecommendTypes = phasesOf('homeRecommendProductsData');
export const futureTopicIconTypes = phasesOf('futureTopicIconData');
export const boxTopicIconTypes = phasesOf('boxTopicIconData');
export const futureProductsTypes = phasesOf('requstFutureHomeProductsListData');
export const boxProductsTypes = phasesOf('requstBoxHomeProductsListData');

export const topicProductsTypes = phasesOf('requstTopicProductsListData');
export const seriesProductsTypes = phasesOf('requstSeriesProducts');
export const topicListIconTypes = phasesOf('topicListTopicIconData');
export const pushListTypes = phasesOf('requstPushListPageData');

export const checkWineFilterTypes = phasesOf('checkWineFilterData');
export const spotFilterTypes = phasesOf('requstSpotTopicFilterData');
export const searchFilterTypes = phasesOf('requstSearchTopicFilterData');
export const checkWineCountTypes = phasesOf('checkWineCountByCondition');
export const filterWineCountTypes = phasesOf('filterWineCountByCondition');
export const searchTipTypes = phasesOf('requstSearchTipName');

export const activityTitleTypes = phasesOf('getActiviteTitlePicByCode');
export const activityProductsTypes = phasesOf('requstActiviteProductListByCode');

export const productInfoTypes = phasesOf('requstProducetInfo');
export const futureRatingAgencyActionTypes = phasesOf('futureRatingAgency');
export const saleProductDeliveryTypes = phasesOf('getSaleProductDelivery');
export const buyRulesTypes = phasesOf('getBuyRules');
export const deliveryRulesTypes = phasesOf('getDeliveryRules');
export const SET_PRODUCT_QUANTITY = 'SET_PRODUCT_QUANTITY';

export const cartDataTypes = upperPhasesOf('GET_CART_DATA', 'GETTING_CART_DATA');
export const deleteSingleProductTypes = upperPhasesOf('DELETE_SINGLE_PRODUCT', 'DELETING_SINGLE_PRODUCT');
export const deleteProductsTypes = upperPhasesOf('DELETE_PRODUCTS', 'DELETING_PRODUCTS');
export const productQuantityTypes = { ...upperPhasesOf('UPDATE_PRODUCT_QUANTITY'), requsting: undefined };
export const INITIAL_CART_DATA = 'INITIAL_CART_DATA';
export const UPDATE_CART_MODEL = 'UPDATE_CART_MODEL';
export const cartTapNumTypes = {
  ...phasesOf('requstCartTapNum'),
  UpDataCartTapInitialPage: 'requstCartTapNumActionTypes_hk_UpDataCartTapInitialPage',
};

export const couponsByAccountTypes = upperPhasesOf('GET_HK_COUPONS_BY_ACCOUNT');
export const presentCouponTypes = upperPhasesOf('PRESENT_HK_COUPON');

export const orderListTypes = phasesOf('orderListData');
export const orderInfoTypes = phasesOf('orderInfoData');
