import type { HKConfigData } from '@/appModules/hkShop/store/config/types';
import { UrlUtil } from '@/config/UrlUtil';
import { service } from '../../routing';
import { vipLevels } from '../ranks';

const menuRow = (Text: string, IconName: string, NumberType: string, PageName: string) => ({
  Text,
  IconName,
  IconUrl: '',
  NumberType,
  PageName,
  PageParams: null,
});

const configuration: HKConfigData = {
  PropertyMenuConfigCellNumber: 5,
  PropertyMenuConfig: [
    menuRow('代金券', 'icon-cash-coupon', 'CouponNum', 'CouponPage'),
    menuRow('邀请码', 'icon-partner-coupon', 'CodeNum', 'InvitationCodePage'),
    menuRow('红酒券', 'icon-wine-coupon', '', 'WineCashPage'),
    menuRow('我的等级', 'icon-vip', '', 'VipRankPage'),
    {
      ...menuRow('老客户回馈', '', 'FeedBackActiviteNum', 'WebViewPage'),
      IconUrl: `${UrlUtil.getAppBaseUrl()}/images/hk_ic_coupon.png`,
      PageParams: {
        url: `${UrlUtil.getHKShopBaseUrl()}/feedBackActivite?notintercept=true`,
        title: '老客户回馈',
        showNavBar: false,
        needLogin: false,
      },
    },
  ],
};

export default [
  service('hkWeb', 'GET', '/staticfile/config/hkConfigData.json', () => configuration),
  service('appWeb', 'GET', '/hkVipLevelInfo.json', () => vipLevels),
];
