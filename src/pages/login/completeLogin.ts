import { DeviceEvents } from '@/constants/events';
import { openInPlace } from '@/navigation/openInPlace';
import type { LoginRouteParams, RootNavigation } from '@/navigation/rootParams';
import type { accountIndexActions } from '@/store/accountIndex/actions';
import type { LoginSecrets } from '@/store/login/records';
import { eventBus } from '@/utils/eventBus';
import { shopHelper } from '@/utils/shopHelper';

interface LoginPage {
  mounted: boolean;
  props: {
    navigation: RootNavigation;
    params: LoginRouteParams;
    accountIndex_requestStart: typeof accountIndexActions.accountIndex_requestStart;
  };
}

interface Completion {
  /** As typed; defaults to the name in the account. */
  userName?: string;
  isRegistration?: boolean;
  /** Called when the account has loaded, just before the page closes. */
  onAccount?: () => void;
  onFailed: () => void;
}

/**
 * The server has accepted a login. This loads the account, announces the login to the app and continues to
 * the login's target. Leaving the page before the account arrives cancels the login.
 */
export const completeLogin = (
  page: LoginPage,
  secrets: LoginSecrets,
  { userName, isRegistration, onAccount, onFailed }: Completion,
) => {
  if (!page.mounted) return;
  page.props.accountIndex_requestStart({
    token: secrets.Secret,
    Aun: secrets.Aun,
    callBackSuccessFn(account) {
      if (!page.mounted) {
        // Undo the half-finished login: requests carry the token, but cookies and storage don't have it.
        eventBus.emit(DeviceEvents.LogoutListener, {});
        return;
      }
      onAccount?.();
      const name = userName ?? account?.UserName ?? '';
      const leave = () => leaveLogin(page.props, secrets, name, isRegistration);
      // A new member continues after the login event's listeners, unless the server redirects them.
      const leavesAfterwards = isRegistration && !secrets.redirectUrl;
      eventBus.emit(DeviceEvents.umengPushDeviceTokenSetAlias, {
        accountId: account?.AccountId ? String(account.AccountId) : '',
        userName: name,
        accessToken: secrets.Secret,
        Aun: secrets.Aun,
        callbackFn: leavesAfterwards ? undefined : leave,
      });
      if (leavesAfterwards) leave();
    },
    callBackFailFn: () => page.mounted && onFailed(),
  });
};

/** Closes only the login page and opens the login's target. */
const leaveLogin = (
  { navigation, params }: Pick<LoginPage['props'], 'navigation' | 'params'>,
  { redirectUrl, title, showNavBar, noRedirect }: LoginSecrets,
  userName: string,
  isRegistration = false,
) => {
  if (redirectUrl) {
    navigation.replace('WebViewPage', {
      url: redirectUrl,
      title: title || '',
      showNavBar: showNavBar ?? true,
      recoveryParams: noRedirect || isRegistration ? undefined : params,
    });
    return;
  }
  const { pageName, params: pageParams, paramCallBackSuccessFn } = params;
  if (!pageName) navigation.close();
  else {
    // The shop's own login page has nothing more to do.
    if (pageName === 'WebViewPage' && shopHelper.isShopLoginAndReg(pageParams?.['url'] as string)) {
      navigation.close();
      return;
    }
    const target = pageParams?.['userName'] === '' ? { ...pageParams, userName } : pageParams;
    openInPlace(navigation, pageName, target).catch(() =>
      navigation.open({ routeName: pageName, params: target }, 'replace'),
    );
  }
  paramCallBackSuccessFn?.();
};

/** The params that one login page passes to the one that replaces it. */
export const forwardedParams = ({
  pageName,
  params,
  paramCallBackSuccessFn,
}: LoginRouteParams): LoginRouteParams => {
  if (pageName) return params ? { pageName, params } : { pageName };
  return paramCallBackSuccessFn ? { paramCallBackSuccessFn } : {};
};
