import { UrlUtil } from '@/config/UrlUtil';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { startsAs } from '../kit/startsAs';
import { type ConfigAction, GET_HK_ConfigData_SUCCESS, type HKConfigData } from './actions';

/** What the member centre works with until the first configuration arrives. */
const builtIn: HKConfigData = {
  PropertyMenuConfigCellNumber: 4,
  PropertyMenuConfig: [
    {
      Text: '代金券',
      IconName: 'icon-cash-coupon',
      IconUrl: '',
      NumberType: 'CouponNum',
      PageName: 'CouponPage',
      PageParams: null,
    },
    {
      Text: '邀请码',
      IconName: 'icon-partner-coupon',
      IconUrl: '',
      NumberType: 'CodeNum',
      PageName: 'InvitationCodePage',
      PageParams: null,
    },
    {
      Text: '老客户回馈',
      IconName: '',
      IconUrl: `${UrlUtil.getAppBaseUrl()}/images/hk_ic_coupon.png`,
      NumberType: 'FeedBackActiviteNum',
      PageName: 'WebViewPage',
      PageParams: {
        url: `${UrlUtil.getHKShopBaseUrl()}/feedBackActivite?notintercept=true`,
        title: '老客户回馈',
        showNavBar: false,
        needLogin: false,
      },
    },
  ],
};

export const configStore = (slice = { hkConfigData: builtIn }, action: ConfigAction) =>
  action.type === GET_HK_ConfigData_SUCCESS
    ? { ...slice, hkConfigData: { ...slice.hkConfigData, ...action.res } }
    : slice;

export const vipInfoStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  vipInfo: null as object | null,
});
