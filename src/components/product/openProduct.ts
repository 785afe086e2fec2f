import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { RootNavigation } from '@/navigation/rootParams';
import type { ProductItemModel } from '@/store/productList/records';
import { setCookie } from '@/utils/device/cookies';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { FastDeliveryShopContext } from './fastDelivery/localCart';

/** What a tap on a product card needs besides the product. */
export interface ProductTap {
  /** Opens the product and records the tap. */
  customNavigate?: CustomNavigate;
  /** Opens the product when there is no `customNavigate`. Misspelt, but used across the app. */
  customnNavigation?: RootNavigation;
  /** Tells the shop's web pages where a sale came from. */
  TrackValue?: string;
  StoreId?: string | number;
  urlQueryParams?: string | null;
  fastDeliveryShop?: FastDeliveryShopContext | null;
  pageCodeTag?: string;
  moduleName?: string;
  moduleLocation?: string | number;
}

const { isNullStr } = ExtraUtil;

export const openProduct = (item: ProductItemModel, tap: ProductTap) => {
  const trackValue = isNullStr(tap.TrackValue) ? item.TrackValue : tap.TrackValue;
  if (!isNullStr(trackValue)) setCookie(trackValue, 'TrackValue');

  const picture = item.DefaultPictureUrl;
  const params = {
    productId: item.Id,
    productType: Number.parseInt(String(item.Type), 10),
    storeId: tap.StoreId,
    isCombination: item.IsCombination,
    isWine: item.IsWine,
    productName: item.Name,
    productNameEn: item.NameEn,
    productPictureUrls: item.pictureUrls ?? (isNullStr(picture) ? [] : [{ BigPic: picture }]),
    urlQueryParams: tap.urlQueryParams ?? null,
    fastDeliveryShop: tap.fastDeliveryShop ?? null,
  };
  if (!tap.customNavigate) {
    tap.customnNavigation?.open({ routeName: 'ProductInfo', params });
    return;
  }
  tap.customNavigate('ProductInfo', params, {
    traceRoute: tap.pageCodeTag,
    remark: isNullStr(tap.moduleName) ? '详情' : `${tap.moduleName}-详情`,
    location: tap.moduleLocation,
  });
};
