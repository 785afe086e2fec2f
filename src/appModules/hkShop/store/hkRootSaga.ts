import { startAll } from '@/store/kit/watch';
import {
  requstChangePWByOldPWSaga,
  requstChangeUserInfoSaga,
  requstUserInfoAndEMailSaga,
} from './account/watchers';
import { getActiviteTitlePicByCodeSaga, requstActiviteProductListByCodeSaga } from './activity/watchers';
import {
  requstAddNewUserAddressSaga,
  requstAddressListSaga,
  requstDeleteUserAddressSaga,
  requstEditUserAddressSaga,
  requstSetUserDefaultAddressSaga,
} from './address/watchers';
import { addProductToCartSaga, requstCartTapNumSaga, shoppingCartSaga } from './cart/watchers';
import { configSaga, vipInfoSaga } from './config/watchers';
import { couponSaga, wineCashSaga } from './coupon/watchers';
import { requstDepositOrderDeliverySubmitPageDataSaga } from './deposit/watchers';
import {
  requstCheckWineCountByConditionSaga,
  requstCheckWineFilterDataSaga,
  requstFilterWineCountByConditionSaga,
  requstSearchTipNameSaga,
  requstSearchTopicFilterDataSaga,
  requstSpotTopicFilterDataSaga,
} from './filter/watchers';
import {
  requstBoxHomeProductsListDataSaga,
  requstBoxTopicIconDataSaga,
  requstFutureHomeProductsListDataSaga,
  requstFutureTopicIconDataSaga,
  requstHomeAdDataSaga,
  requstHomePushWineListDataSaga,
  requstHomeRecommendProductsDataSaga,
  requstHomeTopicIconDataSaga,
  requstHomeTopicProductsDataSaga,
} from './home/watchers';
import { requstUserAllCodeSaga } from './invitationCode/watchers';
import {
  lookForPWByMobileSaga,
  registerByMobileSaga,
  requstGetTokenSaga,
  requstIsHadExistSaga,
  requstLoginSaga,
  requstSmsLoginSaga,
} from './login/watchers';
import { hkLoginWithMainlandSaga } from './mainlandLogin/watchers';
import {
  addOrderNowSaga,
  addOrderSaga,
  addShoppingCartByOrderSaga,
  checkCodeSaga,
  checkOrderValidationSaga,
  orderSaga,
} from './newOrder/watchers';
import {
  editOrderSaga,
  getOrderStateSaga,
  requstOrderInfoDataSaga,
  requstOrderListDataSaga,
} from './order/watchers';
import { getUserOrderNumGroupSaga } from './orderNumGroup/watchers';
import {
  getAlipayOrderInfoSaga,
  getOrderSeriaNumbersSaga,
  getPayOrderSaga,
  getUpPayOrderInfoSaga,
  getWeChatPayOrderInfoSaga,
} from './payment/watchers';
import {
  getBuyRulesSaga,
  getDeliveryRulesSaga,
  getSaleProductDeliverySaga,
  getSaleProductSaga,
  requstProducetInfoSaga,
} from './product/watchers';
import {
  requstPushListPageDataSaga,
  requstTopicListTopicIconDataSaga,
  requstTopicProductsListDataSaga,
} from './productList/watchers';
import { setTokenSaga } from './session/watchers';
import { spellSaleSaga } from './spellSale/watchers';
import {
  imageCodeSaga,
  requstCodeByMobileSaga,
  requstIamgeCodeSaga,
  requstLoginCodeByMobileSaga,
  requstValidateResultSaga,
} from './verifyCode/watchers';

/** Each answers a record of watchers. */
const features = [
  setTokenSaga,
  hkLoginWithMainlandSaga,
  configSaga,
  vipInfoSaga,
  requstLoginSaga,
  requstGetTokenSaga,
  requstIsHadExistSaga,
  registerByMobileSaga,
  lookForPWByMobileSaga,
  requstSmsLoginSaga,
  requstIamgeCodeSaga,
  requstValidateResultSaga,
  requstCodeByMobileSaga,
  requstLoginCodeByMobileSaga,
  imageCodeSaga,
  requstUserInfoAndEMailSaga,
  requstChangeUserInfoSaga,
  requstChangePWByOldPWSaga,
  requstAddressListSaga,
  requstAddNewUserAddressSaga,
  requstEditUserAddressSaga,
  requstDeleteUserAddressSaga,
  requstSetUserDefaultAddressSaga,
  requstUserAllCodeSaga,
  requstHomeAdDataSaga,
  requstHomeTopicIconDataSaga,
  requstHomeTopicProductsDataSaga,
  requstHomePushWineListDataSaga,
  requstHomeRecommendProductsDataSaga,
  requstFutureTopicIconDataSaga,
  requstBoxTopicIconDataSaga,
  requstFutureHomeProductsListDataSaga,
  requstBoxHomeProductsListDataSaga,
  requstTopicProductsListDataSaga,
  requstTopicListTopicIconDataSaga,
  requstPushListPageDataSaga,
  requstCheckWineFilterDataSaga,
  requstSpotTopicFilterDataSaga,
  requstSearchTopicFilterDataSaga,
  requstCheckWineCountByConditionSaga,
  requstFilterWineCountByConditionSaga,
  requstSearchTipNameSaga,
  getActiviteTitlePicByCodeSaga,
  requstActiviteProductListByCodeSaga,
  shoppingCartSaga,
  addProductToCartSaga,
  requstCartTapNumSaga,
  requstProducetInfoSaga,
  getSaleProductSaga,
  getSaleProductDeliverySaga,
  getBuyRulesSaga,
  getDeliveryRulesSaga,
  couponSaga,
  wineCashSaga,
  spellSaleSaga,
  addOrderSaga,
  addOrderNowSaga,
  checkCodeSaga,
  orderSaga,
  checkOrderValidationSaga,
  addShoppingCartByOrderSaga,
  requstOrderListDataSaga,
  requstOrderInfoDataSaga,
  editOrderSaga,
  getOrderStateSaga,
  getPayOrderSaga,
  getAlipayOrderInfoSaga,
  getUpPayOrderInfoSaga,
  getWeChatPayOrderInfoSaga,
  getOrderSeriaNumbersSaga,
  requstDepositOrderDeliverySubmitPageDataSaga,
  getUserOrderNumGroupSaga,
];

/** The request flow of the Hong Kong shop. */
export const hkRootSaga = () => startAll(features);
