import { startAll } from '@/store/kit/watch';
import {
  requstChangePWByOldPWSaga,
  requstChangeUserInfoSaga,
  requstUserInfoAndEMailSaga,
} from './account/flow';
import { getActiviteTitlePicByCodeSaga, requstActiviteProductListByCodeSaga } from './activity/flow';
import {
  requstAddNewUserAddressSaga,
  requstAddressListSaga,
  requstDeleteUserAddressSaga,
  requstEditUserAddressSaga,
  requstSetUserDefaultAddressSaga,
} from './address/flow';
import { addProductToCartSaga, requstCartTapNumSaga, shoppingCartSaga } from './cart/flow';
import { configSaga, vipInfoSaga } from './config/flow';
import { couponSaga, wineCashSaga } from './coupon/flow';
import { requstDepositOrderDeliverySubmitPageDataSaga } from './deposit/flow';
import {
  requstCheckWineCountByConditionSaga,
  requstCheckWineFilterDataSaga,
  requstFilterWineCountByConditionSaga,
  requstSearchTipNameSaga,
  requstSearchTopicFilterDataSaga,
  requstSpotTopicFilterDataSaga,
} from './filter/flow';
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
} from './home/flow';
import { requstUserAllCodeSaga } from './invitationCode/flow';
import {
  lookForPWByMobileSaga,
  registerByMobileSaga,
  requstGetTokenSaga,
  requstIsHadExistSaga,
  requstLoginSaga,
  requstSmsLoginSaga,
} from './login/flow';
import { hkLoginWithMainlandSaga } from './mainlandLogin/flow';
import {
  addOrderNowSaga,
  addOrderSaga,
  addShoppingCartByOrderSaga,
  checkCodeSaga,
  checkOrderValidationSaga,
  orderSaga,
} from './newOrder/flow';
import {
  editOrderSaga,
  getOrderStateSaga,
  requstOrderInfoDataSaga,
  requstOrderListDataSaga,
} from './order/flow';
import { getUserOrderNumGroupSaga } from './orderNumGroup/flow';
import {
  getAlipayOrderInfoSaga,
  getOrderSeriaNumbersSaga,
  getPayOrderSaga,
  getUpPayOrderInfoSaga,
  getWeChatPayOrderInfoSaga,
} from './payment/flow';
import {
  getBuyRulesSaga,
  getDeliveryRulesSaga,
  getSaleProductDeliverySaga,
  getSaleProductSaga,
  requstProducetInfoSaga,
} from './product/flow';
import {
  requstPushListPageDataSaga,
  requstTopicListTopicIconDataSaga,
  requstTopicProductsListDataSaga,
} from './productList/flow';
import { setTokenSaga } from './session/flow';
import { spellSaleSaga } from './spellSale/flow';
import {
  imageCodeSaga,
  requstCodeByMobileSaga,
  requstIamgeCodeSaga,
  requstLoginCodeByMobileSaga,
  requstValidateResultSaga,
} from './verifyCode/flow';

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
