import { added } from '@/store/kit/added';
import { SelfGetAddressName } from '../../constants/hkConstants';
import type {
  ConfirmOrderParams,
  DeliveryCheckResult,
  DeliveryParams,
  DeliveryProduct,
} from '../../store/deposit/types';
import { filled } from '../../store/kit/replies';
import type { HKOrder, HKOrderProduct } from '../../store/order/types';
import { type Delivery, needsAddress } from '../delivery/deliveryRules';

export interface StoredWine extends HKOrderProduct {
  isChecked: boolean;
  /** As typed; '' while the field is empty. */
  selectedDeliveryQuantity: number | '';
  surplusQuantity: number;
}

/** The wines with bottles left. */
export const storedWinesOf = (record?: HKOrder): StoredWine[] =>
  (filled(record?.SaleProductList) ?? [])
    .map(line => ({
      ...line,
      isChecked: false,
      selectedDeliveryQuantity: 1,
      surplusQuantity: (line.depositQuantity ?? 0) - (line.deliveryQuantity ?? 0),
    }))
    .filter(wine => wine.surplusQuantity > 0);

const quantityOf = (wine: StoredWine) => Math.min(wine.selectedDeliveryQuantity || 1, wine.surplusQuantity);

export const chosenProducts = (wines: StoredWine[]): DeliveryProduct[] =>
  wines
    .filter(wine => wine.isChecked)
    .map(wine => ({ saleProductId: wine.saleProductId, num: quantityOf(wine) }));

export const collectionParams = (
  { deliveryType, selectedAddress, fullName, mobile }: Delivery,
  reserveTime?: string,
): DeliveryParams =>
  needsAddress(deliveryType)
    ? {
        deliveryMode: deliveryType === 'sf' ? 'SF_EXPRESS' : 'SM_EXPRESS',
        addressId: selectedAddress?.id,
        address: null,
        mobilePhone: null,
        name: null,
      }
    : {
        deliveryMode: 'SELF_GET',
        addressId: null,
        address: SelfGetAddressName.pickUpPoint,
        mobilePhone: mobile,
        name: fullName,
        reserveTime,
      };

export const confirmationParams = ({
  deliveryType,
  selectedAddress,
  fullName,
  mobile,
}: Delivery): ConfirmOrderParams =>
  needsAddress(deliveryType)
    ? { deliveryType, addressId: selectedAddress?.id, realName: null, mobile: null }
    : { deliveryType, addressId: null, realName: fullName, mobile };

export const confirmationText = (type: ConfirmOrderParams['deliveryType']) => {
  if (type === 'zt') return `您好，请您前往仓库自提。(地址：${SelfGetAddressName.pickUpPoint})`;
  return type === 'st' ? '您好，订单已经转入寄存服务。' : '我们将尽快为您发货，欢迎您继续购物。';
};

const contentOf = (products: DeliveryProduct[]) =>
  products
    .map(({ saleProductId, num }) => `${saleProductId}:${num}`)
    .sort()
    .join();

/** The collection of these wines between two reads of their storage record. */
export const newBillOf = (products: DeliveryProduct[], before: HKOrder, now: HKOrder) =>
  added(before.deliveryBills ?? [], now.deliveryBills ?? [], 'deliveryId').find(
    ({ deliveryBillProducts }) => {
      const lines = (deliveryBillProducts ?? []).map(({ saleProductId, deliveryQuantity }) => ({
        saleProductId,
        num: deliveryQuantity ?? 0,
      }));
      return contentOf(lines) === contentOf(products);
    },
  );

export type FeeChoice = 'Price' | 'Point';

/** A payment method with an amount of 0 isn't offered. */
export const feeChoices = ({ deliveryPrice, deliveryPoint }: DeliveryCheckResult): FeeChoice[] => [
  ...(Number(deliveryPrice) > 0 ? (['Price'] as const) : []),
  ...(Number(deliveryPoint) > 0 ? (['Point'] as const) : []),
];

export const feeMessage = (fee: DeliveryCheckResult) => {
  const texts = { Price: `缴纳${fee.deliveryPrice}元港币`, Point: `扣减${fee.deliveryPoint}积分。` };
  return `此订单酒款已超出免费储存期限，需${feeChoices(fee)
    .map(choice => texts[choice])
    .join('或')}`;
};
