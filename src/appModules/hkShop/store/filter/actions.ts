import {
  checkWineCountTypes,
  checkWineFilterTypes,
  filterWineCountTypes,
  searchFilterTypes,
  searchTipTypes,
  spotFilterTypes,
} from '../actionTypes';
import { startOf } from '../kit/creators';
import type { HKConditionParams, HKSearchTipParams } from './types';

export const checkWineFilterDataActionStartCreate = startOf(checkWineFilterTypes);
/** These two take the sale channel. */
export const SpotTopicFilterDataActionStartCreate = startOf<string>(spotFilterTypes);
export const SearchTopicFilterDataActionStartCreate = startOf<string>(searchFilterTypes);

export const checkWineCountByConditionActionStartCreate = startOf<HKConditionParams>(checkWineCountTypes);
export const filterWineCountByConditionActionStartCreate = startOf<HKConditionParams>(filterWineCountTypes);

export const requstSearchTipNameActionStartCreate = startOf<HKSearchTipParams>(searchTipTypes);
