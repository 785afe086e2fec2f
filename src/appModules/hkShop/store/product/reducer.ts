import { UrlUtil } from '@/config/UrlUtil';
import type { HKApiResponse } from '@/store/api/records';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import {
  buyRulesTypes,
  deliveryRulesTypes,
  futureRatingAgencyActionTypes,
  productInfoTypes,
  SET_PRODUCT_QUANTITY,
  saleProductDeliveryTypes,
} from '../actionTypes';
import type { OlderPhases, Phase } from '../kit/phases';
import { objectOf } from '../kit/replies';
import { dataSlice, inState, loaded, notLoaded, progressOf, reducerOf } from '../kit/slices';
import type { setProductQuantity } from './actions';
import type { ChannelParams, HKCriticReview, HKDeliveryRules, HKSaleProduct } from './types';

const { RefreshToGetMore } = LoadDataStateCode;

export const productInfoStore = dataSlice(
  productInfoTypes,
  {} as Partial<HKSaleProduct>,
  objectOf<HKSaleProduct>,
  'onRequest',
);

export const futureRatingAgencyStore = dataSlice(
  futureRatingAgencyActionTypes,
  [] as HKCriticReview[],
  (reviews: HKCriticReview[]) => reviews,
  'onRequest',
);

/** The quantity chosen for each product, by its id. */
export const productQuantityStore = reducerOf({} as Record<number, number | ''>, {
  [SET_PRODUCT_QUANTITY]: (_, { params }: ReturnType<typeof setProductQuantity>) => ({
    [params.productId]: params.quantity,
  }),
});

/** Rule texts, in one slot for each sale channel. */
const rulesSlice = <Slot extends string>(types: OlderPhases, slots: Record<string, Slot>) => {
  const empty = Object.fromEntries(Object.values(slots).map(slot => [slot, [] as string[]]));
  return reducerOf(notLoaded(empty as Record<Slot, string[]>), {
    ...progressOf(types),
    [types.success]: ({ ResultData }, { params, res }: Phase<HKApiResponse<string[]>, ChannelParams>) => {
      const rules = objectOf(res);
      const slot = slots[params.saleProductType];
      if (!Array.isArray(rules)) return inState(RefreshToGetMore);
      return loaded(slot ? { ...ResultData, [slot]: rules } : ResultData);
    },
  });
};

export const saleProductDeliveryStore = rulesSlice(saleProductDeliveryTypes, {
  SPOT: 'spotDelivery',
  OVERSEA: 'fclDelivery',
  FUTURE: 'futDelivery',
});

export const buyRulesStore = rulesSlice(buyRulesTypes, {
  SPOT: 'spotBuyRules',
  OVERSEA: 'fclBuyRules',
  FUTURE: 'futBuyRules',
});

const web = UrlUtil.getHKShopBaseUrl();

export const deliveryRulesStore = reducerOf(
  {
    ...notLoaded<HKDeliveryRules | null>(null),
    remoteAreasPdf: `${web}/images/distantArea.pdf`,
    remoteAreasPic: [`${web}/images/distantArea.jpg`],
  },
  {
    ...progressOf(deliveryRulesTypes),
    [deliveryRulesTypes.success]: (_, { res }: Phase<HKApiResponse<HKDeliveryRules>>) => {
      const rules = objectOf(res);
      return rules ? loaded(rules) : inState(RefreshToGetMore);
    },
  },
);
