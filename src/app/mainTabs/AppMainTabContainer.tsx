import { createRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppVersionUpdateInfoModalHandle } from '@/components/appUpdate/AppVersionUpdateInfoModal';
import { BasePage } from '@/components/screen/BasePage';
import { BottomTabs } from '@/components/screen/tabs/BottomTabs';
import { RaisedButton, RaisedIcon } from '@/components/screen/tabs/RaisedButton';
import { tabItemIcon } from '@/components/screen/tabs/TabBarIcon';
import { Deferred } from '@/components/ui/Deferred';
import { AppConfig } from '@/config/AppConfig';
import { DeviceEvents } from '@/constants/events';
import { currentNavigation, setCurrentNavigation } from '@/navigation/currentNavigation';
import { pressTabItem } from '@/navigation/pressTabItem';
import type { RootPageProps, RootParams } from '@/navigation/rootParams';
import { afterInteractions, exitApp } from '@/platform/host';
import { osIsAndroid, osIsIos } from '@/platform/os';
import { hideSplash } from '@/platform/splash';
import { appCoreActions } from '@/store/appCore/actions';
import { type MainTabItem, tabKeys } from '@/store/appCore/tabItems';
import { selectHasConsent } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { afterConsent } from '../afterConsent';
import { lazyModule } from '../lazyModule';
import { startUp } from '../lazyModules';
import { LazyOverlay } from '../overlays/LazyOverlay';
import { store } from '../store';
import { ConsentGate } from './ConsentGate';
import { LaunchSequence } from './launchSequence';
import type { PrivacyModalHandle } from './PrivacyModal';
import { shownTabItem } from './shownTabItem';
import { getTabScreen } from './tabScreens';

const BACK_INTERVAL = 2000;
// The indices of the two configurable tabs.
const WELFARE = 1;
const CENTRE = 2;

const requests = lazyModule(() => import('./launchRequests'));
const pushNavigation = lazyModule(() => import('@/navigation/nativePushNavigate'));

/**
 * The root screen: the five tabs and the launch sequence. It renders once, so tabs that the server has changed
 * show from the next launch.
 */
export default class AppMainTabContainer extends BasePage<RootPageProps<'AppMainTabContainer'>> {
  private readonly tabs = createRef<BottomTabs<RootParams>>();
  private readonly privacyModal = createRef<LazyOverlay<PrivacyModalHandle>>();
  private readonly appVersionUpdateInfoModal = createRef<LazyOverlay<AppVersionUpdateInfoModalHandle>>();

  private readonly items = tabKeys.map(key =>
    shownTabItem(key, store.getState().appCoreStore.appIndexTabItemsV8),
  );
  /** -1 until the user changes tabs. */
  private currentTabIndex = -1;
  private pressBackTime = Number.NEGATIVE_INFINITY;
  /** When the user gave their consent, if that was during this launch. */
  private time?: number;

  private readonly launch = new LaunchSequence({
    hideSplash,
    requestAdvert: async () => {
      await new Promise<void>(afterInteractions);
      const { requestAdvert } = await import('./launchRequests');
      // The advert shows only if its page has downloaded too.
      const [advert] = await Promise.all([requestAdvert(), import('@/pages/splash/Splash')]);
      return advert;
    },
    cancelAdvert: () => requests(({ cancelAdvert }) => cancelAdvert()),
    showAdvert: (advertModel, callBackFn) =>
      this.props.navigation.navigate('Splash', { advertModel, callBackFn }),
    showGuideModal: () =>
      eventBus.emit(DeviceEvents.ShowGuideModalByPageCode, {
        pageCode: 'AppHome',
        pageData: null,
        time: this.time,
      }),
    checkAppUpdate: () =>
      requests(({ setAppVersionInfo, requestUpdateInfo }) => {
        setAppVersionInfo();
        this.updates(({ onUpdateInfo }) => requestUpdateInfo(onUpdateInfo));
      }),
  });

  private readonly updates = lazyModule(async () => {
    const { AppUpdates } = await import('../update/AppUpdates');
    return new AppUpdates(this.launch, {
      open: (...args) => this.appVersionUpdateInfoModal.current?.run(modal => modal.open(...args)),
      closeModel: () => this.appVersionUpdateInfoModal.current?.run(modal => modal.closeModel()),
    });
  });

  override doSomeThingBeforeDidMount() {
    const { navigation } = this.props;
    // After a stack reset the new container gets the launch params again; they must not act twice.
    const params = currentNavigation() ? {} : this.props.params;
    const hasConsent = selectHasConsent(store.getState());
    this.launch.start(hasConsent && !!params.IsOpenSplashScreenPage);
    this.keep(() => this.launch.end());
    if (hasConsent) this.updates(({ checkAppHotUpdate }) => checkAppHotUpdate());
    requests(({ confirmBundle }) => confirmBundle());
    setCurrentNavigation(navigation);
    if (!hasConsent) this.privacyModal.current?.run(modal => modal.open());
    if (params.page || params.uri)
      afterConsent(() =>
        pushNavigation(module => module.nativePushNavigate(params, params.isPush ? 'retailer' : 'outside')),
      );
  }

  override shouldComponentUpdate() {
    return false;
  }

  private onChangeTab = (index: number) => {
    this.currentTabIndex = index;
    if (osIsIos && index === 0) eventBus.emit(DeviceEvents.IndexUpdateRender, {});
  };

  /** On the first tab it takes two presses to leave the app. */
  override onAndroidBack() {
    if (this.currentTabIndex > 0) return false;
    const now = Date.now();
    if (this.pressBackTime + BACK_INTERVAL > now) {
      exitApp();
      return false;
    }
    NoticeUtil.showToast({ text: '再按一次退出应用', position: 'bottom' });
    this.pressBackTime = now;
    return true;
  }

  /** Ignores a second tap while a page is already opening. */
  private onPressTab = (index: number) => {
    if (!this.props.navigation.isFocused()) return;
    const item = this.items[index]!;
    const recordTap = () => reportTap(item, index, `AppMainTab/${tabKeys[index]}/${item.TabBarLabel}`);
    const select = () => this.tabs.current?.select(index);
    // The two configurable tabs report every tap, the others only a tap that opens them.
    const countsEveryTap = index === WELFARE || index === CENTRE;
    if (countsEveryTap) recordTap();
    pressTabItem(item, this.props.navigation, { select, onOpen: countsEveryTap ? undefined : recordTap });
  };

  private onPressRaisedButton = () => {
    if (!this.props.navigation.isFocused()) return;
    const item = this.items[CENTRE]!;
    const params = item.PageParams ? `?params=${JSON.stringify(item.PageParams)}` : '';
    const recordTap = () => reportTap(item, CENTRE, `AppMainTab/ThreeTabItem/${item.PageName}${params}`);
    pressTabItem(item, this.props.navigation, { onOpen: recordTap });
  };

  private onAgreeLicense = () => {
    requests(({ setAppVersionInfo }) => setAppVersionInfo());
    if (selectHasConsent(store.getState())) return;
    this.time = Date.now();
    store.dispatch(appCoreActions.saveLaunchInfo({ launchFrom: 'MARVESSAN_APP', time: this.time }));
    startUp(({ initAppInfo }) => initAppInfo(true));
    eventBus.emit(DeviceEvents.AgreeLicense, {});
    this.launch.checkIsShowGuideModal();
    this.updates(({ checkAppHotUpdate }) => checkAppHotUpdate());
  };

  private toPrivacyLicense = () =>
    this.props.navigation.navigate('WebViewPage', {
      url: AppConfig.PrivacyPageUrl,
      title: AppConfig.PrivacyPageTitle,
      showNavBar: true,
    });

  private loadPrivacyModal = async () => {
    const { default: PrivacyModal } = await import('./PrivacyModal');
    return {
      default: ({ ref }: { ref?: Ref<PrivacyModalHandle> }) => (
        <PrivacyModal
          ref={ref}
          onAgreeLicense={this.onAgreeLicense}
          onExitApp={() => requests(({ onExitApp }) => onExitApp())}
          toPrivacyLicense={this.toPrivacyLicense}
        />
      ),
    };
  };

  override render() {
    const centre = this.items[CENTRE]!;
    return (
      <View style={styles.page}>
        <ConsentGate dialog={<LazyOverlay ref={this.privacyModal} load={this.loadPrivacyModal} />}>
          <BottomTabs
            ref={this.tabs}
            navigation={this.props.navigation}
            tabs={this.items.map((item, index) => ({
              label: item.TabBarLabel,
              ...getTabScreen(item.Screen),
              ...(index === CENTRE && {
                activeTintColor: item.ActiveTintColor,
                inactiveTintColor: item.InactiveTintColor,
              }),
              icon:
                index === CENTRE && item.Enlarge
                  ? () => osIsIos && <RaisedIcon image={item.SelectedImage} />
                  : tabItemIcon(item),
            }))}
            onPress={this.onPressTab}
            onChange={this.onChangeTab}
          />
          <LazyOverlay
            ref={this.appVersionUpdateInfoModal}
            load={() => import('@/components/appUpdate/AppVersionUpdateInfoModal')}
          />
          {osIsAndroid && centre.Enlarge && (
            <Deferred>
              <RaisedButton
                image={centre.SelectedImage}
                label={centre.TabBarLabel}
                onPress={this.onPressRaisedButton}
              />
            </Deferred>
          )}
        </ConsentGate>
      </View>
    );
  }
}

const reportTap = ({ TabBarLabel }: MainTabItem, location: number, traceRoute: string) =>
  eventBus.emit(DeviceEvents.AppMessageClick, { remark: `底部tab=${TabBarLabel}`, location, traceRoute });

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: CommonStyle.white } });
