import { UrlUtil } from '@/config/UrlUtil';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { startsAs } from '../kit/startsAs';

export const productInfoStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  ResultData: {} as object,
});
export const futureRatingAgencyStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  ResultData: [] as unknown[],
});
export const productQuantityStore = startsAs({ quantity: 1 });

export const saleProductDeliveryStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  ResultData: { spotDelivery: [] as unknown[], fclDelivery: [] as unknown[], futDelivery: [] as unknown[] },
});

export const buyRulesStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  ResultData: { spotBuyRules: [] as string[], fclBuyRules: [] as string[], futBuyRules: [] as string[] },
});

const web = UrlUtil.getHKShopBaseUrl();

export const deliveryRulesStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  remoteAreasPdf: `${web}/images/distantArea.pdf`,
  remoteAreasPic: [`${web}/images/distantArea.jpg`],
  ResultData: null as object | null,
});
