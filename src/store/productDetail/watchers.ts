import { watch, watchWithCancel, workOf } from '@/store/kit/watch';
import { productDetailActions as actions } from './actions';

const work = workOf(() => import('./workers'));

export const productDetailWatchers = [
  watchWithCancel(
    actions.productDetail_requestStart,
    actions.productDetail_requestCancel,
    work('loadProduct'),
  ),
  watchWithCancel(
    actions.productDetailByGuidAndYear_requestStart,
    actions.productDetailByGuidAndYear_requestCancel,
    work('loadProductByVintage'),
  ),
  watchWithCancel(
    actions.productDetailById_requestStart,
    actions.productDetailById_requestCancel,
    work('loadProductById'),
  ),
  watch(actions.productFavoriteOrCancel_requestStart, work('markFavourite')),
  watchWithCancel(
    actions.productPromotions_requestStart,
    actions.productPromotions_requestCancel,
    work('loadPromotions'),
  ),
  watch(actions.recordFootprint_requestStart, work('recordFootprint')),
  watch(actions.productCheckCDKey_requestStart, work('checkCode')),
  watch(actions.checkProductStoreHouse_requestStart, work('checkStorehouse')),
  watch(actions.productAllGradeAndAward_requestStart, work('loadGradesAndAwards')),
  watchWithCancel(
    actions.combinationRelatedProductList_requestStart,
    actions.combinationRelatedProductList_requestCancel,
    work('loadCombination'),
  ),
];
