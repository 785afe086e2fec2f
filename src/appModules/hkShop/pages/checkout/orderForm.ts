import { SelfGetAddressType } from '../../constants/hkConstants';
import type { HKOrderParams, HKPreOrderResult } from '../../store/newOrder/types';
import type { HKGiveSaleProduct } from '../../store/product/types';
import { validEmailStr } from '../../utils/hkCommonUtil';
import { type Delivery, deliveryProblem, needsAddress } from '../delivery/deliveryRules';
import type { EditOrderModel } from './checkoutParams';

export interface OrderForm {
  delivery: Delivery;
  email: string;
  remark: string;
  confirmYear: boolean;
  confirmRules: boolean;
  /** The figures on screen, and the coupons that they were priced with. */
  promotionInfo: HKPreOrderResult;
  selectedCouponList: number[];
  giveSaleProductList: HKGiveSaleProduct[];
  selectedGiveSaleProductId?: number;
}

/** The first reason why the order can't be placed. */
export const orderProblem = (form: OrderForm, isFutures: boolean) => {
  if (form.giveSaleProductList.length && form.selectedGiveSaleProductId === undefined) return '请先选择赠品';
  if (!form.confirmYear) return '请确认成年条件';
  if (!form.confirmRules) return '请阅读并同意购买协议';
  return (
    deliveryProblem(
      form.delivery,
      form.delivery.deliveryType === 'st' ? '请输入寄存人姓名' : '请输入收货人',
    ) ?? (isFutures && !validEmailStr(form.email) ? '请输入正确的电子邮箱' : undefined)
  );
};

export const orderParamsOf = (form: OrderForm, spellOrder: boolean): HKOrderParams => {
  const { deliveryType, selectedAddress, fullName, mobile } = form.delivery;
  const giftId = form.selectedGiveSaleProductId;
  return {
    accountRemark: form.remark,
    email: form.email,
    deliveryType,
    wineCash: form.promotionInfo.wineCashSave ?? 0,
    couponLinkIdList: form.selectedCouponList,
    spellOrder,
    selfGet: deliveryType === 'zt',
    ...(needsAddress(deliveryType) ? { addressId: selectedAddress?.id } : { realName: fullName, mobile }),
    ...(deliveryType === 'zt' && { orderSelfGetAddress: SelfGetAddressType.pickUpPoint }),
    ...(giftId !== undefined && { giveSaleProductMap: { [giftId]: 1 } }),
  };
};

/** The form's fields after a calculation. A gift stays chosen only while it is offered. */
export const pricedFields = (result: HKPreOrderResult, coupons: number[] | 'auto', giftId?: number) => {
  const giveSaleProductList = result.giveSaleProductList ?? [];
  return {
    promotionInfo: result,
    selectedCouponList:
      coupons === 'auto'
        ? (result.couponList ?? []).flatMap(({ used, linkId }) => (used && linkId ? [linkId] : []))
        : coupons,
    giveSaleProductList,
    selectedGiveSaleProductId: giveSaleProductList.find(({ id }) => id === giftId)?.id,
  };
};

/** What shows until the server has priced the order. */
export const placeholderPricing = (model?: EditOrderModel): HKPreOrderResult => {
  const total = Number(Number(model?.totalPrice).toFixed(2)) || 0;
  return {
    list: model?.productList,
    totalAmount: total,
    finalPrice: total,
    totalNum: model?.productQuantity,
  };
};
