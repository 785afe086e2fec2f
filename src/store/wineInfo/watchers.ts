import { lazyWorkers, watch } from '@/store/kit/watch';
import { checkYearWineInfoActions, wineDataBaseActions, wineryWinesActions } from './actions';

const worker = lazyWorkers(() => import('./workers'));

export const wineInfoWatchers = [
  watch(wineDataBaseActions.getDataBaseActionStartCreate, worker('loadWine')),
  watch(wineDataBaseActions.getPlusProductAdInfoActionStartCreate, worker('loadPlusProducts')),
  watch(checkYearWineInfoActions.getCheckYearWineInfoActionStartCreate, worker('loadVintage')),
  watch(wineryWinesActions.getWineryWinesActionStartCreate, worker('loadWineryWines')),
];
