import type { HKApiResponse } from '@/store/api/records';
import {
  buyRulesTypes,
  deliveryRulesTypes,
  futureRatingAgencyActionTypes,
  productInfoTypes,
  SET_PRODUCT_QUANTITY,
  saleProductDeliveryTypes,
} from '../actionTypes';
import { creatorOf, startOf, type WithCallBack, type Wrapped } from '../kit/creators';
import { phasesOf } from '../kit/phases';
import type { ChannelParams, HKDeliveryRules, HKSaleProduct, HKSaleProductLookup } from './types';

/** Takes the sale product's id. `callBack` first gets the code `requstCode.loading`. */
export const requstProducetInfoActionStartCreate =
  startOf<Wrapped<number | string, HKApiResponse<HKSaleProduct>>>(productInfoTypes);

export const getSaleProductActionStartCreate = startOf<
  Wrapped<{ productId: number; saleProductType: string }, HKSaleProductLookup>
>(phasesOf('getSaleProduct'));

/** Takes the sale product's id. */
export const futureRatingAgencyActionStartCreate = startOf<number | string>(futureRatingAgencyActionTypes);

export const getSaleProductDeliveryActionStartCreate = startOf<ChannelParams>(saleProductDeliveryTypes);
export const getBuyRulesActionStartCreate = startOf<ChannelParams>(buyRulesTypes);
export const getDeliveryRulesActionStartCreate = startOf<
  WithCallBack<HKApiResponse<HKDeliveryRules>> | undefined
>(deliveryRulesTypes);

/** The quantity is empty while the customer is typing. */
export const setProductQuantity = creatorOf<{ productId: number; quantity: number | '' }>(
  SET_PRODUCT_QUANTITY,
);
