import { Component, createRef, type Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { AppVersionUpdateInfoModalHandle } from '@/app/overlays/AppVersionUpdateInfoModal';
import { BottomTabs } from '@/components/screen/tabs/BottomTabs';
import { RaisedButton, RaisedIcon } from '@/components/screen/tabs/RaisedButton';
import { TabBarIcon } from '@/components/screen/tabs/TabBarIcon';
import { Deferred } from '@/components/ui/Deferred';
import { AppConfig } from '@/config/AppConfig';
import { DeviceEvents } from '@/constants/events';
import { currentNavigation, setCurrentNavigation } from '@/navigation/currentNavigation';
import type { RootPageProps, RootParams } from '@/navigation/rootParams';
import { onBackButton } from '@/platform/backButton';
import { afterInteractions, exitApp } from '@/platform/host';
import { osIsAndroid, osIsIos } from '@/platform/os';
import { hideSplash } from '@/platform/splash';
import { statusBar } from '@/platform/statusBar';
import { appCoreActions } from '@/store/appCore/actions';
import { type MainTabItem, tabKeys } from '@/store/appCore/tabItems';
import { leavingApp } from '@/utils/device/leavingApp';
import { eventBus } from '@/utils/eventBus';
import { loadWithRetry } from '@/utils/loadWithRetry';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { startUp } from '../later';
import { lazily } from '../lazily';
import { OnFirstUse } from '../overlays/OnFirstUse';
import { store } from '../store';
import { LaunchSequence } from './launchSequence';
import type { PrivacyModalHandle } from './PrivacyModal';
import { shownTabItem } from './shownTabItem';
import { getTabScreen } from './tabScreens';

const BACK_INTERVAL = 2000;
// The places of the two configurable tabs.
const WELFARE = 1;
const CENTRE = 2;

const requests = lazily(() => import('./launchRequests'));
const pushNavigation = lazily(() => import('@/navigation/nativePushNavigate'));

/**
 * The screen below all others: the five tabs, and whatever a start shows above them. It is drawn once; tabs
 * that the server has changed show with the next start.
 */
export default class AppMainTabContainer extends Component<RootPageProps<'AppMainTabContainer'>> {
  private readonly tabs = createRef<BottomTabs<RootParams>>();
  private readonly privacyModal = createRef<OnFirstUse<PrivacyModalHandle>>();
  private readonly appVersionUpdateInfoModal = createRef<OnFirstUse<AppVersionUpdateInfoModalHandle>>();

  private readonly items = tabKeys.map(key =>
    shownTabItem(key, store.getState().appCoreStore.appIndexTabItemsV8),
  );
  /** -1 until the user changes tabs. */
  private currentTabIndex = -1;
  private pressBackTime = Number.NEGATIVE_INFINITY;
  /** When the user gave their consent, in this start. */
  private time?: number;
  private subscriptions: (() => void)[] = [];

  private readonly launch = new LaunchSequence({
    hideSplash,
    requestAdvert: async () => {
      await new Promise<void>(afterInteractions);
      const { requestAdvert } = await import('./launchRequests');
      // The advert's page comes along with it, or the launch goes on without either.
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

  private readonly updates = lazily(async () => {
    const { AppUpdates } = await import('../update/AppUpdates');
    return new AppUpdates(this.launch, {
      open: (...question) => this.appVersionUpdateInfoModal.current?.tell(modal => modal.open(...question)),
      closeModel: () => this.appVersionUpdateInfoModal.current?.tellIfUsed(modal => modal.closeModel()),
    });
  });

  override componentDidMount() {
    const { navigation } = this.props;
    // A stack that is reset gives its new tabs the same parameters, but those tell of the start.
    const params = currentNavigation() ? {} : this.props.params;
    const { launchInfo } = store.getState().appCoreStore;
    this.launch.start(!!launchInfo && !!params.IsOpenSplashScreenPage);
    if (launchInfo) this.updates(({ checkAppHotUpdate }) => checkAppHotUpdate());
    requests(({ confirmBundle }) => confirmBundle());
    if (osIsAndroid) this.subscriptions.push(onBackButton(this.onAndroidBack).remove);
    this.subscriptions.push(navigation.addListener('focus', this.setStatusBar));
    setCurrentNavigation(navigation);
    if (!launchInfo) this.privacyModal.current?.tell(modal => modal.open());
    if (params.page || params.uri) pushNavigation(part => part.nativePushNavigate(params));
  }

  override componentWillUnmount() {
    this.launch.end();
    for (const end of this.subscriptions) end();
  }

  override shouldComponentUpdate() {
    return false;
  }

  private setStatusBar = () => {
    if (this.currentTabIndex < 0) return;
    statusBar.setContent(this.currentTabIndex === 0 ? 'light-content' : 'dark-content');
    if (this.currentTabIndex === 0) statusBar.setBackground('transparent');
  };

  private onChangeTab = (index: number) => {
    this.currentTabIndex = index;
    if (osIsIos && index === 0) eventBus.emit(DeviceEvents.IndexUpdateRender, {});
  };

  /** On the first tab it takes two presses to leave the app. */
  private onAndroidBack = () => {
    if (!this.props.navigation.isFocused() || this.currentTabIndex > 0) return false;
    const now = Date.now();
    if (this.pressBackTime + BACK_INTERVAL > now) {
      exitApp();
      return false;
    }
    NoticeUtil.showToast({ text: '再按一次退出应用', position: 'bottom' });
    this.pressBackTime = now;
    return true;
  };

  /** A page may be on its way already: then the tap came twice. */
  private onPressTab = (index: number) => {
    if (!this.props.navigation.isFocused()) return;
    const item = this.items[index]!;
    const recordTap = () => record(item, index, `AppMainTab/${tabKeys[index]}/${item.TabBarLabel}`);
    const open = () => {
      if (item.ShowTabBarOnPress && item.PageName) this.openPageOf(item);
      else this.tabs.current?.select(index);
    };
    // The two configurable tabs count every tap, the others only what it opens.
    if (index === WELFARE || index === CENTRE) {
      recordTap();
      if (item.Screen === 'DiscernWineHome') this.enterIntoTakePhotoPage();
      else this.afterLogin(item, open);
    } else
      this.afterLogin(item, () => {
        recordTap();
        open();
      });
  };

  private onPressRaisedButton = () => {
    if (!this.props.navigation.isFocused()) return;
    const item = this.items[CENTRE]!;
    const params = item.PageParams ? `?params=${JSON.stringify(item.PageParams)}` : '';
    const recordTap = () => record(item, CENTRE, `AppMainTab/ThreeTabItem/${item.PageName}${params}`);
    if (item.Screen === 'DiscernWineHome') {
      recordTap();
      return this.enterIntoTakePhotoPage();
    }
    this.afterLogin(item, () => {
      if (!item.ShowTabBarOnPress || !item.PageName) return;
      recordTap();
      this.openPageOf(item);
    });
  };

  private openPageOf({ PageName, PageParams }: MainTabItem) {
    // Pages write into their parameters; the item stays as it is.
    this.props.navigation.open({ routeName: PageName!, params: { ...PageParams } });
  }

  /** The login page closes itself before it goes on; a login that is called off leads nowhere. */
  private afterLogin({ NeedLogin }: MainTabItem, next: () => void) {
    const { accountIndexStore, appCoreStore } = store.getState();
    if (!NeedLogin || accountIndexStore.LoginState) return next();
    this.props.navigation.navigate(appCoreStore.isEnableShanYanSdk ? 'OneKeyLogin' : 'SmsLogin', {
      paramCallBackSuccessFn: next,
    });
  }

  /** The page copes with a missing permission itself. */
  private async enterIntoTakePhotoPage() {
    try {
      const { PermissionUtil } = await import('@/utils/device/PermissionUtil');
      const { Camera } = PermissionUtil.Permissions;
      if (!(await PermissionUtil.checkPermission(Camera))) {
        leavingApp();
        await PermissionUtil.requestPermission(Camera);
      }
    } catch (error) {
      console.error(error);
    }
    this.props.navigation.navigate('DiscernWineHome', { transitionSpec: { duration: 0 } });
  }

  private onAgreeLicense = () => {
    this.privacyModal.current?.tell(modal => modal.close());
    requests(({ setAppVersionInfo }) => setAppVersionInfo());
    if (store.getState().appCoreStore.launchInfo) return;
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

  /** Nothing starts without the consent, so a lost connection only delays the question. */
  private loadPrivacyModal = async () => {
    const { default: PrivacyModal } = await loadWithRetry(() => import('./PrivacyModal'));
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
                : (focused, tintColor) => (
                    <TabBarIcon
                      type={item.Screen}
                      focused={focused}
                      tintColor={tintColor}
                      IconfontIcon={item.IsIconfontIcon}
                      normalImage={item.NormalImage}
                      selectedImage={item.SelectedImage}
                    />
                  ),
          }))}
          onPress={this.onPressTab}
          onChange={this.onChangeTab}
        />
        <OnFirstUse
          ref={this.appVersionUpdateInfoModal}
          load={() => import('@/app/overlays/AppVersionUpdateInfoModal')}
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
        <OnFirstUse ref={this.privacyModal} load={this.loadPrivacyModal} />
      </View>
    );
  }
}

const record = ({ TabBarLabel }: MainTabItem, location: number, traceRoute: string) =>
  eventBus.emit(DeviceEvents.AppMessageClick, { remark: `底部tab=${TabBarLabel}`, location, traceRoute });

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: '#fff' } });
