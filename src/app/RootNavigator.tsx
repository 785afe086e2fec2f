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
import { StatusBarScreen } from '@/platform/statusBar/StatusBarScreen';
import { appCoreActions } from '@/store/appCore/actions';
import { selectHasConsent } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import type { NoticeOperation, ToastOptions } from '@/utils/NoticeUtil';
import { clicks, popupAdverts, session, startUp } from './lazyModules';
import { LazyOverlay } from './overlays/LazyOverlay';
import type Overlays from './overlays/Overlays';
import { routes } from './routes';
import { tabParams } from './startParams';
import { store } from './store';

export const { Stack, load } = createStack(routes, {
  gestureOff: [
    'Splash',
    'AppMainTabContainer',
    'DiscernWinePreview',
    'ImageShow',
    'jfShopPage',
    // A stroke that starts at the edge would close the pad.
    'SignaturePadPage',
  ],
  still: ['Splash', 'OneKeyLogin'],
  single: ['HKContain'],
});

const container = createNavigationContainerRef();

/**
 * The root stack with the overlays above it. It renders once, so a store change never rebuilds the open pages.
 * It is mounted for the whole run, so the app-wide listeners live here.
 */
export class RootNavigator extends Component<{ initalNativeParams?: StartParams }> {
  private readonly overlays = createRef<LazyOverlay<Overlays>>();
  private readonly toast = createRef<ToastHandle>();
  private readonly bottomToast = createRef<ToastHandle>();
  private readonly subscriptions = [
    eventBus.on(DeviceEvents.NOTICE_OPERATIONS, (operation: NoticeOperation) => {
      if (operation.component === 'toast') return this.showToast(operation.params);
      this.overlays.current?.run(overlays => overlays.perform(operation));
    }),
    eventBus.on(DeviceEvents.ShowGuideModalByPageCode, page =>
      popupAdverts(module => module.onShowGuideModal(page)),
    ),
    eventBus.on(DeviceEvents.AppMessageClick, click => clicks(module => module.onAppMessageClick(click))),
    eventBus.on(DeviceEvents.WINE_EVENTS_HK_LOGIN, () => session(module => module._hkShopLogin())),
    eventBus.on(DeviceEvents.umengPushDeviceTokenSetAlias, login => session(module => module.onLogin(login))),
    eventBus.on(DeviceEvents.LogoutListener, () => session(module => module.onLogout())),
    eventBus.on(DeviceEvents.serverDataDiscarded, () => startUp(module => module.reloadDiscardedData())),
    eventBus.on(DeviceEvents.ShanYanSdkInit, () => session(module => module.retryShanYanSdk())),
  ];
  // A phone's navigation closes the top page by itself when no page handles the back button.
  private readonly back = isBrowser ? onBackButton(closeTopPage) : undefined;

  constructor(props: { initalNativeParams?: StartParams }) {
    super(props);
    orientation.lockToPortrait();
  }

  override componentDidMount() {
    store.dispatch(appCoreActions.updateShanYanSdkInitialState(false));
    // On the first launch the tab container calls `initAppInfo`, after the consent.
    const hasConsent = selectHasConsent(store.getState());
    startUp(({ setAppInitCookies, initAppInfo }) => {
      setAppInitCookies();
      if (hasConsent) initAppInfo(false);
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
    return (
      <View style={styles.app}>
        <NavigationContainer ref={container} documentTitle={{ enabled: false }}>
          <StatusBarScreen>
            <Stack
              first="AppMainTabContainer"
              firstParams={tabParams(this.props.initalNativeParams, selectHasConsent(store.getState()))}
            />
          </StatusBarScreen>
        </NavigationContainer>
        <LazyOverlay ref={this.overlays} load={() => import('./overlays/Overlays')} />
        {/* Not lazy: toasts also report failed downloads. */}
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
