import { expect, test } from 'vitest';
import type { ProductInfoParams } from '@/navigation/rootParams';
import { productLoad } from './productLoad';
import { initialProduct } from './productModel';

const vintage = { isGetProductDetailByGuidAndYear: true, wineGuid: 'g', wineYear: 2016 };

test.each<[ProductInfoParams, string, object]>([
  [
    { productId: 7, productType: '3', storeId: 5 },
    'productDetail_',
    { productId: 7, productType: 3, storeId: 5 },
  ],
  [{ productType: 0 }, 'productDetail_', { productId: 0, productType: null }],
  [{ productId: 7, isGetProductDetailById: true }, 'productDetailById_', { productId: 7 }],
  [
    { ...vintage, isGetProductDetailById: true },
    'productDetailByGuidAndYear_',
    { wineGuid: 'g', year: 2016 },
  ],
])('loads for %j', (params, prefix, sent) => {
  expect(productLoad(params, initialProduct(params).Type, {})).toMatchObject({
    type: `${prefix}REQUEST_START`,
    params: sent,
  });
});
