import { hkPartnerName, hkPickUpPoint } from '@/config/settings';
import { osIsAndroid, osIsIos } from '@/platform/os';

export { listener_EventEmitter } from '@/constants/hkEvents';
export { AppRnUrlTypes, LinkURLTypes } from '@/constants/hkLinks';
export { DefaultDesStr } from '@/constants/hkOrders';
export { responseStatus } from '@/constants/hkReplies';
export { osIsAndroid, osIsIos };

/** The rank of a member, as `accountRankType` of the account. */
export const VipRankType = {
  NORMAL: 'NORMAL',
  VIP: 'VIP',
  VIPNew: 'VIPNew',
  VIPPlus: 'VIPPlus',
  VIPPlusNew: 'VIPPlusNew',
  BLACK_GOLD: 'BlackGold',
  BLACK_GOLDNew: 'BlackGoldNew',
  PPDS: 'PPDS',
  PPJY: 'PPJY',
  STAFF: 'STAFF',
  CabinetUser: 'CabinetUser',
} as const;

export const UserVipName = {
  NORMAL: '注册会员',
  VIP: 'Plus会员',
  VIPNew: '金卡Plus会员',
  VIPPlus: '白金卡会员',
  VIPPlusNew: '白金会员',
  BLACK_GOLD: '黑金卡会员',
  BLACK_GOLDNew: '黑金会员',
  PPDS: `${hkPartnerName}金卡，白金卡(标准版)`,
  PPJY: `${hkPartnerName}白金卡(高级版)`,
  STAFF: '员工',
  CabinetUser: '岚柏会员',
} as const;

/** How a sale product is priced. */
export const SaleType = {
  default: 'default',
  /** Cash. */
  pr: 'pr',
  /** Points alone. */
  po: 'po',
  /** Points and cash. */
  pap: 'pap',
  app: 'app',
  vip: 'vip',
  invite: 'invite',
  plus: 'plus',
} as const;

/** The activity that a price comes from. */
export const ModelActivityType = {
  default: 'default',
  app: 'app',
  vip: 'vip',
  code: 'code',
  futureTime: 'futureTime',
} as const;

export const ModelPriceName = {
  price: '价格',
  default: '香港商城价',
  app: 'APP专享价',
  vip: '限时优惠价',
  code: '邀请码专享价',
  futureTime: '期酒限时价',
} as const;

export const priceName = { price: '价  格' } as const;

export const ProductType = {
  SINGLE_WINE: 'SINGLE_WINE',
  GROUP_WINE: 'GROUP_WINE',
  SUIT_WINE: 'SUIT_WINE',
} as const;

export const PushType = {
  /** Misspelt, but the server's value. */
  recommend: 'recmmand',
  limitTime: 'limitTime',
  newPro: 'newPro',
  FUTURE: 'FUTURE',
  topicProductItems: 'TopicProductItems',
  spell: 'spell',
} as const;

export const PushTypeName = {
  recommend: '推荐品鉴',
  limitTime: '优惠套装',
  newPro: '新品上线',
  futureWine: '波尔多2018期酒',
  spell: '整箱拼购',
} as const;

/** What the bottom bar of the product page offers. */
export const FooterActionType = {
  Default: 'Default',
  SellOut: 'SellOut',
  OffShelf: 'OffShelf',
  Login: 'Login',
  CodeOnlySell: 'CodeOnlySell',
  Vip: 'Vip',
  VIPPlus: 'VIPPlus',
  SpellSaleAndFullSale: 'SpellSaleAndFullSale',
  SpellSale: 'SpellSale',
} as const;

export const WinnerShoppingActionType = {
  nomal: 'nomal',
  AddCart: 'AddCart',
  BuyNow: 'BuyNow',
  SpellSale: 'SpellSale',
} as const;

/** The action that the product page resumes after a login. */
export const ACTIONTYPE_LOGINBACK = {
  noAction: '',
  buyWineWithCode: 'buyWineWithCode',
  addToCart: 'addToCart',
  buyProduct: 'buyProduct',
} as const;

/** Where a payment was started; its result leads back there. */
export const PayPathStartPage = {
  startProductInfo: 'startProductInfo',
  startCart: 'startCart',
  startCartWithSomeFutureWine: 'startCartWithSomeFutureWine',
  startOrderInfo: 'startOrderInfo',
  startOrderListOneOrder: 'startOrderListOneOrder',
  startSomeOrder: 'startSomeOrder',
} as const;

/** The actions of an order card. "cancel", "complete" and "delete" are sent to the server unchanged. */
export const orderActionType = {
  toPay: 'orderActionType_toPay',
  toConfirm: 'orderActionType_toConfirm',
  depositToPay: 'orderActionType_depositToPay',
  depositToDelivery: 'orderActionType_depositToDelivery',
  logistics: 'orderActionType_logistics',
  buyAgain: 'orderActionType_buyAgain',
  checkOrderItem: 'orderActionType_checkOrderItem',
  cancleOrder: 'cancel',
  confirmReceipt: 'complete',
  deleteOrder: 'delete',
  cancelSpellOrder: 'cancelSpellOrder',
  depositCancelDelivery: 'depositCancelDelivery',
  depositFeeToPay: 'depositFeeToPay',
} as const;

export const deliveryType = {
  /** Self pick-up. */
  zt: 'zt',
  /** Door delivery. */
  sm: 'sm',
  /** Courier (顺丰). */
  sf: 'sf',
  /** Storage. */
  st: 'st',
} as const;

/** The purpose of an SMS code. */
export const codeTypeToMobile = {
  register: 'register',
  findPassword: 'findPassword',
  login: 'login',
} as const;

export const InvitationCodeState = { effectiveCode: 'unUse', used: 'use', expired: 'timeOut' } as const;

export const userInfoType = { email: 'email' } as const;

/** The shop has one place for self pick-up. */
export const SelfGetAddressType = { pickUpPoint: hkPickUpPoint.id } as const;
export const SelfGetAddressName = { pickUpPoint: hkPickUpPoint.address } as const;

export const defaultValue = { touchActiveOpacity: 0.5 } as const;

export const defaultState = {
  borderWidth: osIsIos ? 0.5 : 1,
  removeClippedSubviews: true,
  KeyboardAvoidingViewEnable: !osIsAndroid,
} as const;

/** The glyphs of an order's state. */
export const IconfontName = {
  FlowItemWrite: 'icon-write',
  FlowItemPay: 'icon-pay',
  FlowItemInvalid: 'icon-fail',
  FlowItemFahuo: 'icon-fahuo',
  FlowItemTruck: 'icon-truck',
  FlowItemFinish: 'icon-finish',
  FlowItemRevoke: 'icon-revoke',
  FlowItemAbnormal: 'icon-abnormal',
  FlowItemDeposit: 'icon-cabinet-winelist',
} as const;
