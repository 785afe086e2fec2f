import { watch, watchLatest, workOf } from '@/store/kit/watch';
import {
  filterDataActions,
  productCountByCountryIdsActions,
  productCountByFilterConditionsActions,
  productCountByTopicIdsActions,
  wineSelectionFilterDataActions,
  wineSelectionProductCountByCountryIdsActions,
  wineSelectionProductCountByFilterConditionsActions,
  wineSelectionProductCountByTopicIdsActions,
} from './actions';

const work = workOf(() => import('./workers'));

export const filterDataWatchers = [
  watch(filterDataActions.filterData_requestStart, work('filterData')),
  watch(
    productCountByCountryIdsActions.productCountByCountryIds_requestStart,
    work('productCountByCountryIds'),
  ),
  watch(productCountByTopicIdsActions.productCountByTopicIds_requestStart, work('productCountByTopicIds')),
  // The count for an earlier selection must not overwrite the current one.
  watchLatest(
    productCountByFilterConditionsActions.productCountByFilterConditions_requestStart,
    work('productCountByFilterConditions'),
  ),
  watchLatest(wineSelectionFilterDataActions.filterData_requestStart, work('wineSelectionFilterData')),
  watch(
    wineSelectionProductCountByCountryIdsActions.productCountByCountryIds_requestStart,
    work('wineSelectionProductCountByCountryIds'),
  ),
  watch(
    wineSelectionProductCountByTopicIdsActions.productCountByTopicIds_requestStart,
    work('wineSelectionProductCountByTopicIds'),
  ),
  watchLatest(
    wineSelectionProductCountByFilterConditionsActions.productCountByFilterConditions_requestStart,
    work('wineSelectionProductCountByFilterConditions'),
  ),
];
