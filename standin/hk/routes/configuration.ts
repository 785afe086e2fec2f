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

const configuration = {
  PropertyMenuConfigCellNumber: 4,
  PropertyMenuConfig: [
    menuRow('代金券', 'icon-cash-coupon', 'CouponNum', 'CouponPage'),
    menuRow('邀请码', 'icon-partner-coupon', 'CodeNum', 'InvitationCodePage'),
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

const vipLevels = {
  vip_levels: [
    {
      name: '普通会员',
      requirements: ['注册即可'],
      benefits: ['购酒累积<b>1倍</b>积分', '生日当月赠代金券一张'],
    },
    {
      name: '银卡会员',
      requirements: ['12个月内消费满 <b>HK$ 10,000</b>'],
      benefits: ['购酒累积<b>1.2倍</b>积分', '免费存放<b>3个月</b>', '新酒优先预订'],
    },
    {
      name: '金卡会员',
      requirements: ['12个月内消费满 <b>HK$ 50,000</b>'],
      benefits: ['购酒累积<b>1.5倍</b>积分', '免费存放<b>12个月</b>', '专属品酒师', '品鉴会每季两席'],
    },
  ],
  remarks: ['会员等级每日更新，有效期12个月。', '积分与礼遇仅限香港商城使用。'],
};

export default [
  service('hkWeb', 'GET', '/staticfile/config/hkConfigData.json', () => configuration),
  service('appWeb', 'GET', '/hkVipLevelInfo.json', () => vipLevels),
];
