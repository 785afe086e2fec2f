import { osIsIos } from '@/platform/os';
import { appVersion } from './settings';
import { UrlUtil } from './UrlUtil';

const AppPlatform = osIsIos ? 'IOS' : 'Android';
const web = UrlUtil.getAppBaseUrl();
const loadTime = Date.now();
// The load time makes each run fetch the legal pages afresh.
const legalPage = (name: string) => `${web}/xieyi/v2/${name}.html?v=${loadTime}`;

export const AppConfig = {
  HotUpdateVersionCode: 0,
  AppPlatform,
  AppVersion: appVersion.name,
  AppVersionCode: String(appVersion.code),
  PrivacyPageTitle: '隐私政策',
  PrivacyPageUrl: legalPage('privacy-policy'),
  PersonalInfoProtectPrivacyPageUrl: legalPage('personal-information-protection'),
  PersonalRecommendPrivacyPageUrl: legalPage('privacy-recommend'),
  PersonalInfoThirdSharePrivacyPageUrl: legalPage('third-party-sharing'),
  ProtectionMinorsPrivacyPageUrl: legalPage('protection-minors'),
  // "carmera" is the page's real address.
  CameraAccessPrivacyPageUrl: legalPage('privacy-carmera'),
  AlbumAccessPrivacyPageUrl: legalPage('privacy-photo'),
  PlusCashierUrl: `${web}/order/PlusCashier?formShowPage=true&platform=${AppPlatform}`,
  UnBirthdayGuideUrl: `${web}/account/info?platform=${AppPlatform}`,
} as const;
