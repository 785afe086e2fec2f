import { activityProductsTypes, activityTitleTypes } from '../actionTypes';
import { creatorOf, startOf } from '../kit/creators';
import type { HKActivityListParams } from './types';

/** Takes the activity's code. */
export const getActiviteTitlePicByCodeActionStartCreate = startOf<string>(activityTitleTypes);

export const requstActiviteProductListByCodeActionStartCreate =
  startOf<HKActivityListParams>(activityProductsTypes);
export const requstActiviteProductListByCodeActionResetCreate = creatorOf(activityProductsTypes.reset);
