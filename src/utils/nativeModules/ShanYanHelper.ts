import { nativeModules, onNativeEvent } from '@/platform/nativeModules';
import type { OneKeyLoginEvent } from '@/platform/nativeModules/types';
import { osIsIos } from '@/platform/os';
import { leavingApp } from '../device/leavingApp';

/** The codes in the events of the carrier's one-key login. */
export const ShanYanResultCodes = {
  PresentSuccess: '600001',
  PresentFailed: '600002',
  CallPreLoginInAuthPage: '600026',
  ClickCancel: '700000',
  ClickChangeBtn: '700001',
  ClickLoginBtn: '700002',
  ClickCheckBoxBtn: '700003',
  ClickProtocol: '700004',
} as const;

/** How the login page looks on iOS; Android's is laid out by the host app. */
const loginPage = {
  navBarHidden: false,
  navBarTitle: '一键登录',
  navBarTintColor: '#222',
  logo: 'ic_launcher',
  logoWidth: 80,
  logoHeight: 80,
  logoCornerRadius: 10,
  loginText: '本机号码一键登录',
  loginFontSize: 16,
  loginRadius: 8,
  otherLoginTxt: '其他方式登录',
  otherLoginFontSize: 16,
};

const module = () => {
  if (!nativeModules.ShanYanModule) throw '找不到原生模块';
  return nativeModules.ShanYanModule;
};

/** The carrier's one-key login. A host app without it rejects, and the login goes on with an SMS code. */
export const ShanYanHelper = {
  init: async (key: string) => module().init(key),

  async directLoginPage() {
    if (osIsIos) return module().openLoginPage(loginPage);
    leavingApp();
    return module().openLoginPage();
  },

  closeLoginPage: () => nativeModules.ShanYanModule?.closeLoginPage(),
  setLoadingVisibility: (visible: boolean) => nativeModules.ShanYanModule?.setLoadingVisibility(visible),

  addListener: (handler: (event: OneKeyLoginEvent) => void) =>
    onNativeEvent('ShanYanModule', 'shanyan_native_events', handler),
};
