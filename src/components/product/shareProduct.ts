import { osIsIos } from '@/platform/os';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { leavingApp } from '@/utils/device/leavingApp';
import { ShareUtil } from '@/utils/device/ShareUtil';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';

export const shareProduct = (product: ProductDetailModel, pageCodeTag: string) => {
  if (ExtraUtil.isNullStr(product.ShareTitle)) return;
  if (product.ShareOnlyWxMini) leavingApp();
  ShareUtil[product.ShareOnlyWxMini ? 'shareByWeiXinMin' : 'shareByBoard'](
    '1',
    product.ShareShopWeChatUrl ?? '',
    product.ShareTitle,
    product.ShareContent ?? '',
    product.ShareWebUrl ?? '',
    product.SharePictureUrl ?? '',
    // iOS calls back only on success; on Android `ShareUtil` has already shown the outcome.
    () => osIsIos && NoticeUtil.showToast({ text: '分享成功' }),
    pageCodeTag,
  );
};
