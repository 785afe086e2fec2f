import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStack } from '@/components/screen/createStack';
import { Toast, type ToastHandle } from '@/components/ui/Toast';
import { DeviceEvents } from '@/constants/events';
import type { StartParams } from '@/navigation/rootParams';
import { onBackButton } from '@/platform/backButton';
import { orientation } from '@/platform/orientation';
import { isBrowser } from '@/platform/os';
import { appCoreActions } from '@/store/appCore/actions';
import { eventBus } from '@/utils/eventBus';
import type { NoticeOperation, ToastOptions } from '@/utils/NoticeUtil';
import { clicks, popupAdverts, session, startUp } from './later';
import { OnFirstUse } from './overlays/OnFirstUse';
import type Overlays from './overlays/Overlays';
import { routes } from './routes';
import { tabParams } from './startParams';
import { store } from './store';

export const { Stack, load } = createStack(routes, {
  gestureOff: ['Splash', 'AppMainTabContainer', 'DiscernWinePreview', 'ImageShow', 'jfShopPage'],
  still: ['Splash', 'OneKeyLogin'],
  single: ['HKContain'],
});

const container = createNavigationContainerRef();

/**
 * The one stack of the app, with the overlays above it. It is drawn once: a store change never rebuilds the
 * open pages. It stays for the whole run, so what the app does by itself begins here.
 */
export class RootNavigator extends Component<{ initalNativeParams?: StartParams }> {
  private readonly overlays = createRef<OnFirstUse<Overlays>>();
  private readonly toast = createRef<ToastHandle>();
  private readonly bottomToast = createRef<ToastHandle>();
  private readonly subscriptions = [
    eventBus.on(DeviceEvents.NOTICE_OPERATIONS, (operation: NoticeOperation) => {
      if (operation.component === 'toast') return this.showToast(operation.params);
      const isEnd = operation.type === 'hide' || operation.type === 'close';
      this.overlays.current?.[isEnd ? 'tellIfUsed' : 'tell'](overlays => overlays.carryOut(operation));
    }),
    eventBus.on(DeviceEvents.ShowGuideModalByPageCode, page =>
      popupAdverts(part => part.onShowGuideModal(page)),
    ),
    eventBus.on(DeviceEvents.AppMessageClick, click => clicks(part => part.onAppMessageClick(click))),
    eventBus.on(DeviceEvents.WINE_EVENTS_HK_LOGIN, () => session(part => part._hkShopLogin())),
    eventBus.on(DeviceEvents.umengPushDeviceTokenSetAlias, login => session(part => part.onLogin(login))),
    eventBus.on(DeviceEvents.LogoutListener, () => session(part => part.onLogout())),
    eventBus.on(DeviceEvents.ShanYanSdkInit, () => session(part => part.retryShanYanSdk())),
  ];
  // A phone's navigation closes the top page by itself when no page handles the back button.
  private readonly back = isBrowser ? onBackButton(closeTopPage) : undefined;

  constructor(props: { initalNativeParams?: StartParams }) {
    super(props);
    orientation.lockToPortrait();
  }

  override componentDidMount() {
    store.dispatch(appCoreActions.updateShanYanSdkInitialState(false));
    // Asked now: at the first launch the tabs do this work, once the user has agreed.
    const hasAgreed = !!store.getState().appCoreStore.launchInfo;
    startUp(({ setAppInitCookies, initAppInfo }) => {
      setAppInitCookies();
      if (hasAgreed) initAppInfo(false);
    });
  }

  override componentWillUnmount() {
    this.back?.remove();
    for (const subscription of this.subscriptions) subscription.remove();
    popupAdverts(({ forgetLastPage }) => forgetLastPage());
  }

  override shouldComponentUpdate() {
    return false;
  }

  private showToast({ text, duration, callback, position, style, textStyle }: ToastOptions) {
    const toast = position === 'bottom' ? this.bottomToast : this.toast;
    toast.current?.show(text, duration, callback, { style, textStyle });
  }

  override render() {
    const { launchInfo } = store.getState().appCoreStore;
    return (
      <View style={styles.app}>
        <NavigationContainer ref={container} documentTitle={{ enabled: false }}>
          <Stack
            first="AppMainTabContainer"
            firstParams={tabParams(this.props.initalNativeParams, !!launchInfo)}
          />
        </NavigationContainer>
        <OnFirstUse ref={this.overlays} load={() => import('./overlays/Overlays')} />
        {/* There from the start: they also tell of code that can't be loaded. */}
        <Toast ref={this.toast} />
        <Toast ref={this.bottomToast} position="bottom" />
      </View>
    );
  }
}

const closeTopPage = () => {
  if (!container.canGoBack()) return false;
  container.goBack();
  return true;
};

const styles = StyleSheet.create({ app: { flex: 1 } });
