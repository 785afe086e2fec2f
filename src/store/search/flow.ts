import { idle } from '@/store/kit/watch';

export const getSearchHistoryList = () => ({ watcher: idle });

export const getHotProductList = () => ({ watcher: idle });

export const getSearchTipList = () => ({ watcher: idle });

export const searchKeyWordPop = () => ({ watcher: idle });
