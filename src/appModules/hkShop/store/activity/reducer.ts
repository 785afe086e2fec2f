import type { HKApiResponse } from '@/store/api/records';
import { activityProductsTypes, activityTitleTypes } from '../actionTypes';
import { filled, objectOf } from '../kit/replies';
import { appended, dataSlice, ended, firstPage, pagedSlice } from '../kit/slices';
import type { HKSaleProduct } from '../product/types';
import type { HKActivity } from './types';

export const activiteTitlePicByCodeStore = dataSlice(
  activityTitleTypes,
  {} as HKActivity,
  objectOf<HKActivity>,
  'onFailure',
);

export const activiteProductListByCodeStore = pagedSlice(
  activityProductsTypes,
  { ...firstPage<HKSaleProduct>(0), interfaceType: 'app' },
  (slice, body: HKApiResponse<{ rows?: HKSaleProduct[] }>) => {
    const rows = filled(objectOf(body)?.rows);
    return rows ? appended(slice, rows) : ended(slice);
  },
);
