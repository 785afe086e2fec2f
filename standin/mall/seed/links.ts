import { UrlUtil } from '@/config/UrlUtil';
import type { Product } from './products';

export const shop = UrlUtil.getAppBaseUrl();
export const knowledge = UrlUtil.getWineKnowledgeBaseUrl();
export const points = UrlUtil.getJFShopAppBaseUrl();

/** The address of a list of one series, which the app opens as a page of its own. */
export const seriesUrl = (seriesId: number, productType = 1) =>
  `${shop}/topic?topicId=${seriesId}&productType=${productType}`;

/** The address of the stock wines that a text finds: a country, a region, a grape. */
export const searchUrl = (searchText: string) => {
  const params = { productType: 1, contentShowViewType: 'searchResultView', searchText };
  return `${shop}/search?pagename=Search&pageparams=${encodeURIComponent(JSON.stringify(params))}`;
};

export const productPath = ({ id, type }: Pick<Product, 'id' | 'type'>) =>
  `/${{ 1: 'x', 3: 'e', 4: 'c', 6: 'x' }[type]}product/${id}`;
export const productUrl = (product: Pick<Product, 'id' | 'type'>) => shop + productPath(product);
