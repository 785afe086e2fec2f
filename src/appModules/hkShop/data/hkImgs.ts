import defaultLogo from '@/img/default_logo.jpg';
import shoppingCart from './img/cart/shopping-cart.png';
import bian_03 from './img/orderPage/bian_03.png';
import redlogo from './img/other/redlogo.png';
import alipay from './img/payment/ic_alipay.png';
import paypal from './img/payment/paypal.png';
import stripe from './img/payment/stripe.png';
import unionPay from './img/payment/unionPay.png';
import wechatpay from './img/payment/wechatpay.jpg';
import glogo from './img/productInfo/glogo.png';
import default_tx from './img/userPage/default-tx.jpg';
import expired from './img/userPage/expired.png';
import used from './img/userPage/used.png';

const pictures = {
  redlogo,
  default_tx,
  used,
  expired,
  bian_03,
  glogo,
  defaultLogo,
  shoppingCart,
  /** The payment marks' names are the ids of the cashier's channels too. */
  alipay,
  wechatpay,
  unionPay,
  paypal,
  stripe,
};
type ImgsName = keyof typeof pictures;

/** Maps each name to itself. */
export const imgsName = Object.fromEntries(Object.keys(pictures).map(name => [name, name])) as {
  [Name in ImgsName]: Name;
};

/** Undefined for an unknown name. */
export const getHKImgsFile = (name?: string) =>
  name !== undefined && Object.hasOwn(pictures, name) ? pictures[name as ImgsName] : undefined;
