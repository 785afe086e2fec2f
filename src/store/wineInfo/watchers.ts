import { watch, workOf } from '@/store/kit/watch';
import { checkYearWineInfoActions, wineDataBaseActions, wineryWinesActions } from './actions';

const work = workOf(() => import('./workers'));

export const wineInfoWatchers = [
  watch(wineDataBaseActions.getDataBaseActionStartCreate, work('loadWine')),
  watch(wineDataBaseActions.getPlusProductAdInfoActionStartCreate, work('loadPlusProducts')),
  watch(checkYearWineInfoActions.getCheckYearWineInfoActionStartCreate, work('loadVintage')),
  watch(wineryWinesActions.getWineryWinesActionStartCreate, work('loadWineryWines')),
];
