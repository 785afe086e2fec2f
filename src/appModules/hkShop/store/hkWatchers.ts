import { accountWatchers } from './account/watchers';
import { activityWatchers } from './activity/watchers';
import { addressWatchers } from './address/watchers';
import { cartWatchers } from './cart/watchers';
import { configWatchers } from './config/watchers';
import { couponWatchers } from './coupon/watchers';
import { depositWatchers } from './deposit/watchers';
import { filterWatchers } from './filter/watchers';
import { homeWatchers } from './home/watchers';
import { invitationCodeWatchers } from './invitationCode/watchers';
import { loginWatchers } from './login/watchers';
import { mainlandLoginWatchers } from './mainlandLogin/watchers';
import { newOrderWatchers } from './newOrder/watchers';
import { orderWatchers } from './order/watchers';
import { orderNumGroupWatchers } from './orderNumGroup/watchers';
import { paymentWatchers } from './payment/watchers';
import { productWatchers } from './product/watchers';
import { productListWatchers } from './productList/watchers';
import { sessionWatchers } from './session/watchers';
import { spellSaleWatchers } from './spellSale/watchers';
import { verifyCodeWatchers } from './verifyCode/watchers';

export const hkWatchers = [
  accountWatchers,
  activityWatchers,
  addressWatchers,
  cartWatchers,
  configWatchers,
  couponWatchers,
  depositWatchers,
  filterWatchers,
  homeWatchers,
  invitationCodeWatchers,
  loginWatchers,
  mainlandLoginWatchers,
  newOrderWatchers,
  orderWatchers,
  orderNumGroupWatchers,
  paymentWatchers,
  productWatchers,
  productListWatchers,
  sessionWatchers,
  spellSaleWatchers,
  verifyCodeWatchers,
].flat(2);
