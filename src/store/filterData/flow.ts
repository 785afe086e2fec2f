import { idle } from '@/store/kit/watch';

export const filterData = () => ({ watcher: idle });

export const productCountByCountryIds = () => ({ watcher: idle });

export const productCountByTopicIds = () => ({ watcher: idle });

export const productCountByFilterConditions = () => ({ watcher: idle });

export const wineSelectionProductCountByCountryIds = () => ({ watcher: idle });

export const wineSelectionProductCountByFilterConditions = () => ({ watcher: idle });

export const wineSelectionProductCountByTopicIds = () => ({ watcher: idle });

export const wineSelectionFilterData = () => ({ watcher: idle });
