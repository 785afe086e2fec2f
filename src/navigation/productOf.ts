import { ProductTypes } from '@/constants/enums';

/** The product that the link of a tile or of the launch advert leads to. */
export const productOf = (link: string) => {
  const productId = /\/[xce]product\//.test(link) && /product\/([^?#]*)/.exec(link)?.[1];
  if (!productId) return undefined;
  const productType = link.includes('/cproduct/')
    ? ProductTypes.CROSS_BORDER
    : link.includes('/eproduct/')
      ? ProductTypes.FUTURE
      : ProductTypes.SPOT;
  return { productId, productType, productPictureUrls: [] };
};
