import type { HKConfigData, HKVipLevelInfo } from '@/appModules/hkShop/store/config/types';
import { UrlUtil } from '@/config/UrlUtil';
import { service } from '../../routing';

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

const vipLevels: HKVipLevelInfo = {
  vip_levels: [
    {
      name: 'Plus会员',
      requirements: ['12个月内消费满 <b>HK$ 2,000</b>'],
      benefits: ['购酒享<b>95折</b>', '生日当月赠代金券一张'],
    },
    {
      name: '白金会员',
      requirements: ['12个月内消费满 <b>HK$ 20,000</b>'],
      benefits: ['购酒享<b>93折</b>', '购酒累积<b>2倍</b>积分', '新酒优先预订'],
    },
    {
      name: '黑金会员',
      requirements: ['12个月内消费满 <b>HK$ 100,000</b>'],
      benefits: ['购酒享<b>9折</b>', '购酒累积<b>2倍</b>积分', '专属品酒师', '品鉴会每季两席'],
    },
  ],
  remarks: ['会员等级每日更新，有效期12个月。', '积分与礼遇仅限香港商城使用。'],
};

export default [
  service('hkWeb', 'GET', '/staticfile/config/hkConfigData.json', () => configuration),
  service('appWeb', 'GET', '/hkVipLevelInfo.json', () => vipLevels),
];
