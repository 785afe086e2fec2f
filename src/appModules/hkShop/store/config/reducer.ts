import type { IconName } from '@/components/ui/Iconfont';
import { UrlUtil } from '@/config/UrlUtil';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { configTypes, vipInfoTypes } from '../actionTypes';
import type { Phase } from '../kit/phases';
import { inState, progressOf, reducerOf } from '../kit/slices';
import type { HKConfigData, HKVipLevelInfo } from './types';

/** What the member centre works with until the first configuration arrives. */
const builtIn: HKConfigData = {
  PropertyMenuConfigCellNumber: 4,
  PropertyMenuConfig: [
    {
      Text: '代金券',
      IconName: 'icon-cash-coupon' satisfies IconName,
      IconUrl: '',
      NumberType: 'CouponNum',
      PageName: 'CouponPage',
      PageParams: null,
    },
    {
      Text: '邀请码',
      IconName: 'icon-partner-coupon' satisfies IconName,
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

/** The result is persisted, so a file of another shape would break the member centre at every start. */
const merged = (held: HKConfigData, file: Partial<HKConfigData>): HKConfigData => {
  const { PropertyMenuConfigCellNumber: cells, PropertyMenuConfig: menu } = file;
  return {
    PropertyMenuConfigCellNumber:
      typeof cells === 'number' && cells >= 1 ? cells : held.PropertyMenuConfigCellNumber,
    PropertyMenuConfig: Array.isArray(menu)
      ? menu.filter(cell => cell && typeof cell === 'object')
      : held.PropertyMenuConfig,
  };
};

export const configStore = reducerOf(
  { hkConfigData: builtIn },
  {
    [configTypes.success]: ({ hkConfigData }, { res }: Phase<Partial<HKConfigData>>) => ({
      hkConfigData: merged(hkConfigData, res),
    }),
  },
);

type VipInfo = { vipLevels: HKVipLevelInfo['vip_levels']; remarks: HKVipLevelInfo['remarks'] };

export const vipInfoStore = reducerOf(
  { ...inState(LoadDataStateCode.RefreshToGetMore), vipInfo: null as VipInfo | null },
  {
    ...progressOf(vipInfoTypes),
    [vipInfoTypes.success]: (_, { res }: Phase<HKVipLevelInfo>) => ({
      ...inState(LoadDataStateCode.LoadSuccess),
      vipInfo: { vipLevels: res.vip_levels, remarks: res.remarks },
    }),
  },
);
