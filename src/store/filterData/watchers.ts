import { lazyWorkers, watch, watchLatest } from '@/store/kit/watch';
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

const worker = lazyWorkers(() => import('./workers'));

export const filterDataWatchers = [
  watch(filterDataActions.filterData_requestStart, worker('filterData')),
  watch(
    productCountByCountryIdsActions.productCountByCountryIds_requestStart,
    worker('productCountByCountryIds'),
  ),
  watch(productCountByTopicIdsActions.productCountByTopicIds_requestStart, worker('productCountByTopicIds')),
  // The count for an earlier selection must not overwrite the current one.
  watchLatest(
    productCountByFilterConditionsActions.productCountByFilterConditions_requestStart,
    worker('productCountByFilterConditions'),
  ),
  watchLatest(wineSelectionFilterDataActions.filterData_requestStart, worker('wineSelectionFilterData')),
  watch(
    wineSelectionProductCountByCountryIdsActions.productCountByCountryIds_requestStart,
    worker('wineSelectionProductCountByCountryIds'),
  ),
  watch(
    wineSelectionProductCountByTopicIdsActions.productCountByTopicIds_requestStart,
    worker('wineSelectionProductCountByTopicIds'),
  ),
  watchLatest(
    wineSelectionProductCountByFilterConditionsActions.productCountByFilterConditions_requestStart,
    worker('wineSelectionProductCountByFilterConditions'),
  ),
];
