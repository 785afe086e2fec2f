import { UrlUtil } from '@/config/UrlUtil';
import type { StartParams } from '@/navigation/rootParams';
import type { LaunchOptions } from '@/platform/host/types';

/** The home-screen shortcuts of iOS, told apart by a part of their type. */
const shortcuts: [string, StartParams][] = [
  ['com.marvessan.marvessan.DiscernWine', { page: 'DiscernWineHome', params: {} }],
  [
    'com.marvessan.marvessan.WineKnowledge',
    {
      page: 'WineKnowledgeHome',
      params: { url: UrlUtil.getWineKnowledgeBaseUrl(), title: '红酒知识', showNavBar: true },
    },
  ],
  [
    'com.marvessan.marvessan.MemberShop',
    { page: 'MemberShopTabContainer', params: { initialRouteName: 'MemberShopIndex' } },
  ],
  [
    'com.marvessan.marvessan.OverseaShop',
    { page: 'MemberShopTabContainer', params: { initialRouteName: 'OverseaShopInex' } },
  ],
];

export const startParamsOfIos = (options: LaunchOptions): StartParams | undefined => {
  const push = options.UIApplicationLaunchOptionsRemoteNotificationKey;
  if (push && Object.keys(push).length > 0)
    return { isPush: true, page: push.page ?? '', params: push.params ?? '' };
  const shortcut = options.UIApplicationLaunchOptionsShortcutItemKey;
  if (shortcut) return shortcuts.find(([type]) => shortcut.includes(type))?.[1];
  if (options.URLKey) return { uri: options.URLKey };
  return undefined;
};

export const startParamsOfAndroid = ({ page = '', params = '', uri = '' }: LaunchOptions): StartParams => ({
  page,
  params,
  uri,
});

/** The tabs' initial params. The advert shows only on a later launch that opens no other page. */
export const tabParams = (start: StartParams | undefined, hasConsent: boolean): StartParams =>
  start?.page || start?.uri
    ? { ...start, IsOpenSplashScreenPage: false }
    : { IsOpenSplashScreenPage: hasConsent };
