import type { HKApiResponse } from '@/store/api/records';
import { pairStartOf } from '../kit/creators';
import { upperPhasesOf } from '../kit/phases';
import type { HKProductPage, HKSpellListParams } from '../productList/types';

export const getSpellSaleProductListStart = pairStartOf<HKSpellListParams, HKApiResponse<HKProductPage>>(
  upperPhasesOf('GET_SPELL_SALE_PRODUCT_LIST'),
);
