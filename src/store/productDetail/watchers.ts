import { watch, watchWithCancel, workOf } from '@/store/kit/watch';

const work = workOf(() => import('./workers'));

export const productDetail = () => ({
  watcher: watchWithCancel(
    'productDetail_REQUEST_START',
    'productDetail_CANCEL_REQUEST',
    work('loadProduct'),
  ),
  watcher_getProductDetailByGuidAndYear: watchWithCancel(
    'productDetailByGuidAndYear_REQUEST_START',
    'productDetailByGuidAndYear_CANCEL_REQUEST',
    work('loadProductByVintage'),
  ),
  watcher_getProductDetailById: watchWithCancel(
    'productDetailById_REQUEST_START',
    'productDetailById_CANCEL_REQUEST',
    work('loadProductById'),
  ),
  watcher_FavoriteOrCancel: watch('productFavoriteOrCancel_REQUEST_START', work('markFavourite')),
  watcher_ProductPromotions: watchWithCancel(
    'productPromotions_REQUEST_START',
    'productPromotions_CANCEL_REQUEST',
    work('loadPromotions'),
  ),
  watcher_recordFootprint: watch('recordFootprint_REQUEST_START', work('recordFootprint')),
  watcher_CheckCDKey: watch('productCDKey_REQUEST_START', work('checkCode')),
  watcher_checkProductStoreHouse: watch('checkProductStoreHouse_REQUEST_START', work('checkStorehouse')),
});

export const productAllGradeAndAward = () => ({
  watcher: watch('productAllGradeAndAward_REQUEST_START', work('loadGradesAndAwards')),
});

export const combinationRelatedProductList = () => ({
  watcher: watchWithCancel(
    'combinationRelatedProductList_REQUEST_START',
    'combinationRelatedProductList_CANCEL_REQUEST',
    work('loadCombination'),
  ),
});
