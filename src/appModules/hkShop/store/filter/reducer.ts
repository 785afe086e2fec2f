import type { HKApiResponse } from '@/store/api/records';
import {
  checkWineCountTypes,
  checkWineFilterTypes,
  filterWineCountTypes,
  searchFilterTypes,
  searchTipTypes,
  spotFilterTypes,
} from '../actionTypes';
import type { OlderPhases } from '../kit/phases';
import { objectOf } from '../kit/replies';
import { dataSlice } from '../kit/slices';
import type { FilterConditions, HKSearchTip } from './types';

const conditionsSlice = (types: OlderPhases) =>
  dataSlice(types, {} as FilterConditions, objectOf<FilterConditions>);

export const checkWineFilterDataStore = conditionsSlice(checkWineFilterTypes);
export const spotTopicFilterDataStore = conditionsSlice(spotFilterTypes);
export const searchTopicFilterDataStore = conditionsSlice(searchFilterTypes);

const countSlice = (types: OlderPhases) =>
  dataSlice(types, 0 as number, (body: HKApiResponse) => {
    const count = objectOf(body);
    return typeof count === 'number' ? count : undefined;
  });

export const checkWineCountByConditionStore = countSlice(checkWineCountTypes);
export const filterWineCountByConditionStore = countSlice(filterWineCountTypes);

export const searchTipNameStore = dataSlice(
  searchTipTypes,
  [] as HKSearchTip[],
  objectOf<HKSearchTip[]>,
  'onFailure',
);
