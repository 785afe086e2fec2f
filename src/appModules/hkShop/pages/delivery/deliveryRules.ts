import type { RootState } from '@/store/selectors';
import type { deliveryType } from '../../constants/hkConstants';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import type { HKAddressModel } from '../../store/address/types';
import type { HKDeliveryRules } from '../../store/product/types';
import { validHKMobilePhone, validMobilePhone } from '../../utils/hkCommonUtil';

export type DeliveryType = keyof typeof deliveryType;

/** How the wine leaves the warehouse, and who gets it. */
export interface Delivery {
  deliveryType: DeliveryType;
  selectedAddress?: HKAddressModel;
  fullName: string;
  mobile: string;
}

export const needsAddress = (type: DeliveryType) => type === 'sm' || type === 'sf';

export const offersDoorDelivery = (rules: HKDeliveryRules | null, amount?: number | string | null) =>
  !!rules && Number(amount) > 0 && Number(rules.je ?? 0) < Number(amount);

/** Falls back to self pick-up when door delivery isn't offered. */
export const allowedType = (type: DeliveryType, hasDoorDelivery: boolean) =>
  type === 'sm' && !hasDoorDelivery ? 'zt' : type;

export const deliveryProblem = (
  { deliveryType, selectedAddress, fullName, mobile }: Delivery,
  nameMissing: string,
) => {
  if (needsAddress(deliveryType)) return selectedAddress ? undefined : '请选择收货地址';
  if (!fullName.trim()) return nameMissing;
  return validMobilePhone(mobile) || validHKMobilePhone(mobile) ? undefined : '手机号码有误，请检查';
};

export const selectDeliveryData = ({ hkRootStore }: RootState) => ({
  rules: hkRootStore.deliveryRulesStore.ResultData,
  rulesState: hkRootStore.deliveryRulesStore.loadDataStateCode,
  addresses: hkRootStore.addressListStore.ResultData,
  hasAddresses: hkRootStore.addressListStore.loadDataStateCode === LoadDataStateCode.LoadSuccess,
  loginSubject: hkRootStore.UserLoginBaseInfoStore.ResultData,
});

/** The customer's input, with the account's values as defaults. The account may load after the page opens. */
export const deliveryOf = (
  entered: Partial<Delivery> & Pick<Delivery, 'deliveryType'>,
  { addresses, hasAddresses, loginSubject }: ReturnType<typeof selectDeliveryData>,
): Delivery => {
  const contact = loginSubject.selfGetGoodsInfo ?? loginSubject.account?.selfGetGoodsInfo;
  const { selectedAddress: chosen } = entered;
  // The chosen address may have been edited or deleted since.
  const current = addresses.find(({ id }) => id === chosen?.id) ?? (hasAddresses ? undefined : chosen);
  return {
    deliveryType: entered.deliveryType,
    selectedAddress: current ?? addresses[0],
    fullName: entered.fullName ?? contact?.realName ?? '',
    mobile: entered.mobile ?? contact?.mobile ?? '',
  };
};
