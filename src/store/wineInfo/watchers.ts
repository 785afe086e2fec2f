import { watch, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const wineDataBaseSaga = () => ({
  watcher: watch('getDataBaseActionTypes_wrr_start', work('loadWine')),
  watcher_getPlusProductAdInfo: watch('getPlusProductAdInfoActionTypes_start', work('loadPlusProducts')),
});

export const checkYearWineInfoSaga = () => ({
  watcher: watch('getCheckYearWineInfoActionTypes_wrr_start', work('loadVintage')),
});

export const wineryWinesSaga = () => ({
  watcher: watch('getWineryWinesActionTypes_wrr_start', work('loadWineryWines')),
});
