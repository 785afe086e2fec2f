import { watch, watchLatest, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const filterData = () => ({ watcher: watch('filter_Data_REQUEST_START', work('filterData')) });

export const productCountByCountryIds = () => ({
  watcher: watch('productCountByCountryIds_REQUEST_START', work('productCountByCountryIds')),
});

export const productCountByTopicIds = () => ({
  watcher: watch('productCountByTopicIds_REQUEST_START', work('productCountByTopicIds')),
});

// A choice that has changed again must not get the count of the one before.
export const productCountByFilterConditions = () => ({
  watcher: watchLatest(
    'productCountByFilterConditions_REQUEST_START',
    work('productCountByFilterConditions'),
  ),
});

export const wineSelectionFilterData = () => ({
  watcher: watchLatest('wineSelectionFilter_Data_REQUEST_START', work('wineSelectionFilterData')),
});

export const wineSelectionProductCountByCountryIds = () => ({
  watcher: watch(
    'wineSelectionProductCountByCountryIds_REQUEST_START',
    work('wineSelectionProductCountByCountryIds'),
  ),
});

export const wineSelectionProductCountByTopicIds = () => ({
  watcher: watch(
    'wineSelectionProductCountByTopicIds_REQUEST_START',
    work('wineSelectionProductCountByTopicIds'),
  ),
});

export const wineSelectionProductCountByFilterConditions = () => ({
  watcher: watchLatest(
    'wineSelectionProductCountByFilterConditions_REQUEST_START',
    work('wineSelectionProductCountByFilterConditions'),
  ),
});
