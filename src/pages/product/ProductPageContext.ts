import { createContext, useContext } from 'react';
import type { PageNavigator } from '@/navigation/pageNavigator';
import type { RootNavigation } from '@/navigation/rootParams';

export const PAGE_CODE_TAG = 'ProductInfo/';

/** What every part of the product page may use. */
export interface ProductPageServices {
  navigation: RootNavigation;
  nav: PageNavigator;
  toastShowMsg(text?: string): void;
  /** Opens the screen that the link belongs to, or a web page. Does nothing without a link. */
  openWeb(url?: string, hideNavBar?: boolean): void;
  _imageShow(imageIndex: number, images: string[]): void;
}

export const ProductPageContext = createContext<ProductPageServices | undefined>(undefined);

export const useProductPage = () => useContext(ProductPageContext)!;
