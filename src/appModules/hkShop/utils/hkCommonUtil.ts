import type { IconName } from '@/components/ui/Iconfont';
import { OrderState } from '@/constants/hkOrders';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { pressGuards } from '@/utils/pressGuards';
import {
  IconfontName,
  ModelActivityType,
  ModelPriceName,
  PushType,
  PushTypeName,
  SelfGetAddressName,
  SelfGetAddressType,
  UserVipName,
  VipRankType,
} from '../constants/hkConstants';
import { DepositOrderState } from '../constants/hkEnums';
import { SaleProductType, SaleProductTypeName } from '../constants/SaleProductType';

export { themeSet } from '@/components/screen/bars/themeSet';
export { requstCode, requstFailToastString } from '@/constants/hkReplies';
export { ColorInfo } from '@/theme/hkColors';
export * from '../constants/hkEnums';
export { HkAesUtil } from './HkAesUtil';
export { getMd5String, getRandomString } from './hkToken';
export const NoDoublePress = pressGuards.hk;
export { OrderState, SaleProductType, SaleProductTypeName };

export const { validEmailStr, validMobilePhone, validHKMobilePhone } = ExtraUtil;

/** An order's status header: title, glyph and message. */
export interface FlowItemData {
  title: string;
  iconfontName: IconName;
  message: string;
}

interface OrderLike {
  orderState?: string;
  toConfirm?: boolean;
  storageOrder?: boolean;
}

const invalid = ['已失效', IconfontName.FlowItemInvalid, '该订单已失效，请重新购买'] as const;
const toDeliver = ['待发货', IconfontName.FlowItemFahuo, '我们将尽力为您发货'] as const;
const cancelled = ['交易已取消！', IconfontName.FlowItemInvalid, '本次交易已取消'] as const;
const revoked = ['已撤单', IconfontName.FlowItemRevoke, '本次交易已取消'] as const;
const depositMessage = '您选择了寄存服务，可预约提货';

const flowItems: Record<string, readonly [title: string, iconfontName: IconName, message: string]> = {
  [OrderState.ALL]: ['全部', invalid[1], invalid[2]],
  [OrderState.ToConfirm]: ['待确认', IconfontName.FlowItemWrite, '订单待确认中'],
  [OrderState.NotPay]: ['待付款', IconfontName.FlowItemPay, '订单将自动关闭，请及时付款'],
  [OrderState.Paid]: toDeliver,
  [OrderState.Shipped]: ['待收货', IconfontName.FlowItemTruck, '您的订单已发货'],
  [OrderState.Complete]: ['已完成', IconfontName.FlowItemFinish, '您的订单已完成,欢迎您再次购买'],
  [OrderState.Cancelled]: cancelled,
  [OrderState.RevokeOrder]: revoked,
  [OrderState.PaidExceptionOrder]: ['异常订单', IconfontName.FlowItemAbnormal, '请联系客服'],
  [OrderState.PaidNotCompleted]: toDeliver,
  [OrderState.Deposit]: ['寄存管理', IconfontName.FlowItemDeposit, depositMessage],
  [DepositOrderState.DEPOSITING]: ['寄存中', IconfontName.FlowItemFahuo, depositMessage],
  [DepositOrderState.COMPLETED]: [
    '已提货完毕',
    IconfontName.FlowItemFinish,
    '您的寄存订单已提货完毕,欢迎您再次购买',
  ],
  [DepositOrderState.REVOKE]: revoked,
  [DepositOrderState.CANCELLED]: cancelled,
};

/** Takes an order, or just its state. */
export const getFlowItemData = (order: OrderLike | string): FlowItemData => {
  const {
    orderState = '',
    toConfirm,
    storageOrder,
  }: OrderLike = typeof order === 'string' ? { orderState: order } : order;
  const state = toConfirm ? OrderState.ToConfirm : orderState;
  const [title, iconfontName, message] = flowItems[state] ?? invalid;
  const isStored = storageOrder && (state === OrderState.Paid || state === OrderState.Shipped);
  return isStored ? { title: '寄存中', iconfontName, message: '' } : { title, iconfontName, message };
};

/** Looks up a value's key in `values` and returns the name under that key. */
const nameOf = (values: Record<string, string>, names: Record<string, string>, value?: string) => {
  const key = Object.keys(values).find(candidate => values[candidate] === value);
  return key === undefined ? undefined : names[key];
};

export const getModelPriceName = (activityType?: string): string =>
  nameOf(ModelActivityType, ModelPriceName, activityType) ?? ModelPriceName.price;

export const getPushTypeName = (pushType?: string): string =>
  nameOf(PushType, { ...PushTypeName, FUTURE: PushTypeName.futureWine }, pushType) ?? '推荐酒款';

export const getUserVipName = (rank?: string): string =>
  nameOf(VipRankType, UserVipName, rank) ?? UserVipName.NORMAL;

export const getSaleProductTypeName = (channel?: string): string =>
  nameOf(SaleProductType, SaleProductTypeName, channel) ?? SaleProductTypeName.SPOT;

export const getSelfGetAddress = (id?: string): string =>
  nameOf(SelfGetAddressType, SelfGetAddressName, id) ?? '';

export const getDepositOrderStateName = (state?: string): string =>
  nameOf(
    DepositOrderState,
    { TO_BE_PAY: '待付款', DEPOSITING: '寄存中', COMPLETED: '已完成', REVOKE: '已撤单', CANCELLED: '已取消' },
    state,
  ) ?? '已失效';

/** The date parts of a timestamp in local time; null for anything that isn't a number. */
export const getDateTimeFromTS = (time: unknown) => {
  if (typeof time !== 'number') return null;
  const date = new Date(time);
  return {
    year: date.getFullYear(),
    month: date.getMonth() + 1,
    day: date.getDate(),
    hour: date.getHours(),
    minutes: date.getMinutes(),
    seconds: date.getSeconds(),
  };
};

/** Whether a password holds allowed characters only; its length is tested apart. */
export const checkPWStr = (text: string) => /^[!#-~。]*$/.test(text);
export const isCharOrNumStr = (text: string) => /^[a-z\d]*$/i.test(text);
export const isNumStr = (text: string) => /^\d*$/.test(text);
