/*
 * Supplies the menu, the bar and the Plus guide that reducer.ts puts into its initial state. Their
 * links are built once, when the module loads. The 'Pro' addresses are exported because the
 * reducer makes its default share links from them as well.
 */
import { AppConfig } from '@/config/AppConfig';
import { urlsOf } from '@/config/UrlUtil';
import type { CouponGuideModal } from '@/store/popup/records';
import { CommonStyle } from '@/theme/CommonStyle';
import type { HomeBarModel, HomeMenuItemModel } from './records';

// What the home page shows until the first response.

export const production = urlsOf('Pro');

/**
 * IconW comes last so that it can be left out: 27 gives a square with the fixed height of 27,
 * while 34 or 42 gives a wider icon.
 */
const entry = (
  Text: string,
  IconType: string,
  PageName: string,
  PageParams: HomeMenuItemModel['PageParams'],
  IconW = 27,
): HomeMenuItemModel => ({
  Text,
  IconType,
  IconW,
  IconH: 27,
  IconUrl: '',
  IconText: '',
  RightTopTipLogoUrl: '',
  BackgroundColor: CommonStyle.menuItemBg,
  BackgroundImageUrl: '',
  PageName,
  PageParams,
});

const webPage = (url: string, title: string) => ({ url, title, showNavBar: true, navBarAbsolute: false });

/**
 * A configuration with a MenuConfig replaces the whole list, even by an empty one; without it
 * these six entries stay.
 */
export const localMenu: HomeMenuItemModel[] = [
  entry('会员商城', 'cartfull', 'MemberShopTabContainer', { initialRouteName: 'MemberShopIndex' }, 34),
  entry('跨境商城', 'ah-kj', 'MemberShopTabContainer', { initialRouteName: 'OverseaShopInex' }),
  entry('香港商城', 'ah-hkmall', 'HKContain', null),
  entry(
    '官方旗舰店',
    'ah-pinpai',
    'WebViewPage',
    webPage(`${production.getAppBaseUrl()}/product/FlagStore`, ''),
    42,
  ),
  entry(
    '企业专享',
    'ah-qiyee',
    'WebViewPage',
    webPage(`${production.getMmallBaseUrl()}/product/b2bproductlist?openBrowser=true`, '企业专享'),
  ),
  entry('会员福利', 'ah-fuli', 'WebViewPage', webPage(production.getJFShopAppBaseUrl(), '会员福利')),
];

/**
 * Sort counts from 1 in the order of the names, so 波尔多 gets 1 and 新西兰 gets 6.
 */
export const localHomeBars: HomeBarModel[] = [
  '波尔多',
  '勃艮第',
  '美国加州',
  '意大利',
  '罗纳河谷',
  '新西兰',
].map((Name, index) => ({
  Name,
  PageTitle: Name,
  Ico: null,
  LinkUrl: '',
  ShowNavBar: false,
  Sort: index + 1,
}));

/** The product page writes what its own wine would save into the first line. */
export const localPlusFeeGuide: CouponGuideModal = {
  modalType: 'UnPlusFeeGuide',
  modalUrl: AppConfig.PlusCashierUrl,
  CouponList: [
    { IconUrl: '', CouponCategoryName: '此单每瓶可省', Description: '', ReducePrice: '100' },
    { TypeStr: 'plus', IconUrl: '', CouponCategoryName: 'Plus今日特价', Description: '' },
    {
      TypeStr: 'storefree',
      IconUrl: '',
      CouponCategoryName: '免费存放12个月',
      Description: '香港商城购酒',
    },
  ],
};
