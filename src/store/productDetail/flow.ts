/*
 * Offers three functions whose watchers are all `idle`. The watchers that handle the product
 * requests are in `productDetailWatchers`.
 */
import { idle } from '@/store/kit/watch';

export const productDetail = () => ({
  watcher: idle,
  watcher_getProductDetailByGuidAndYear: idle,
  watcher_getProductDetailById: idle,
  watcher_FavoriteOrCancel: idle,
  watcher_ProductPromotions: idle,
  watcher_recordFootprint: idle,
  watcher_CheckCDKey: idle,
  watcher_checkProductStoreHouse: idle,
});

export const productAllGradeAndAward = () => ({ watcher: idle });

export const combinationRelatedProductList = () => ({ watcher: idle });
