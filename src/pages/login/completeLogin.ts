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
  /** As it was typed; otherwise the name that the server knows counts. */
  userName?: string;
  isRegistration?: boolean;
  /** The member is known; the page is about to leave. */
  onAccount?: () => void;
  onFailed: () => void;
}

/**
 * The server has accepted a login. It is complete once the member's account is here and the whole app has
 * been told; then the page gives way to whatever the login was for. Whoever leaves the page before calls it off.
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
    callBackSuccessFn(account = {}) {
      if (!page.mounted) {
        // With the account came half a login: requests know the member, web pages and the next start don't.
        eventBus.emit(DeviceEvents.LogoutListener, {});
        return;
      }
      onAccount?.();
      const name = userName ?? account.UserName ?? '';
      const leave = () => leaveLogin(page.props, secrets, name, isRegistration);
      // A new member goes on when all else about the login is done, unless a page awaits them.
      const leavesAfterwards = isRegistration && !secrets.redirectUrl;
      eventBus.emit(DeviceEvents.umengPushDeviceTokenSetAlias, {
        accountId: account.AccountId ? String(account.AccountId) : '',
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

/** Closes the login page, and no other, on the way to where the member wanted to go. */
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
  if (!pageName) navigation.goBack();
  else {
    // The shop's own login page has nothing more to do.
    if (pageName === 'WebViewPage' && shopHelper.isShopLoginAndReg(pageParams?.['url'] as string)) {
      navigation.goBack();
      return;
    }
    const target = pageParams?.['userName'] === '' ? { ...pageParams, userName } : pageParams;
    openInPlace(navigation, pageName, target).catch(() =>
      navigation.open({ routeName: pageName, params: target }, 'replace'),
    );
  }
  paramCallBackSuccessFn?.();
};

/** What one login page hands to another that takes its place. */
export const handedOn = ({
  pageName,
  params,
  paramCallBackSuccessFn,
}: LoginRouteParams): LoginRouteParams => {
  if (pageName) return params ? { pageName, params } : { pageName };
  return paramCallBackSuccessFn ? { paramCallBackSuccessFn } : {};
};
