/*
 * Connects each product request's start action to the worker that carries it out. Requests that
 * load a product, its promotions or a bundle's contents can be cancelled, each by its own action,
 * so a cancel leaves the other kinds running. Favourites, footprints, code and storehouse checks,
 * and grades have no cancel.
 */
import { lazyWorkers, watch, watchWithCancel } from '@/store/kit/watch';
import { productDetailActions as actions } from './actions';

/**
 * The workers are imported through a function, so the module can load on demand. The strings below
 * name its exports and must change with them.
 */
const worker = lazyWorkers(() => import('./workers'));

export const productDetailWatchers = [
  watchWithCancel(
    actions.productDetail_requestStart,
    actions.productDetail_requestCancel,
    worker('loadProduct'),
  ),
  watchWithCancel(
    actions.productDetailByGuidAndYear_requestStart,
    actions.productDetailByGuidAndYear_requestCancel,
    worker('loadProductByVintage'),
  ),
  watchWithCancel(
    actions.productDetailById_requestStart,
    actions.productDetailById_requestCancel,
    worker('loadProductById'),
  ),
  watch(actions.productFavoriteOrCancel_requestStart, worker('markFavourite')),
  watchWithCancel(
    actions.productPromotions_requestStart,
    actions.productPromotions_requestCancel,
    worker('loadPromotions'),
  ),
  watch(actions.recordFootprint_requestStart, worker('recordFootprint')),
  watch(actions.productCheckCDKey_requestStart, worker('checkCode')),
  watch(actions.checkProductStoreHouse_requestStart, worker('checkStorehouse')),
  watch(actions.productAllGradeAndAward_requestStart, worker('loadGradesAndAwards')),
  watchWithCancel(
    actions.combinationRelatedProductList_requestStart,
    actions.combinationRelatedProductList_requestCancel,
    worker('loadCombination'),
  ),
];
