import { createRef } from 'react';
import { Image, ScrollView, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { saveCurrentGeneralCabinet } from '@/appModules/cabinetShared/store/saveCurrentGeneralCabinet';
import { Poll } from '@/appModules/cabinetShared/utils/Poll';
import AppVersionUpdateInfoModal, {
  type AppVersionUpdateInfoModalHandle,
} from '@/components/appUpdate/AppVersionUpdateInfoModal';
import { offerStoreUpdate } from '@/components/appUpdate/offerStoreUpdate';
import { AdvertsSwiper } from '@/components/media/advertSwiper/AdvertsSwiper';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { KeFuFloatWindow } from '@/components/screen/KeFuFloatWindow';
import { Page } from '@/components/screen/Page';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { DeviceEvents } from '@/constants/events';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { Id } from '@/store/api/params';
import { type AppUpdateInfoFile, appUpdateInfoActions } from '@/store/appCore/actions';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { type RootState, selectAccount, selectIsLoggedIn, selectUserName } from '@/store/selectors';
import { installedApp } from '@/utils/device/installedApp';
import { cameraGate } from '@/utils/device/permissionGates';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { GoldButton, LoadingView } from '../../components/cabinetComponents';
import { Colors } from '../../constants/CabinetColors';
import { CabinetState, DeviceModel } from '../../constants/enums';
import { ERROR_CABINET_AUTH_EVENT } from '../../constants/events';
import preview from '../../images/cabinet_preview_full.jpg';
import type { CabinetPageProps } from '../../params';
import type { CabinetItem, CabinetListResult, CurrentCabinet } from '../../store/api/records';
import { BindCabinetActions } from '../../store/bindCabinet/actions';
import { AddCabinetModal, BLUETOOTH_BRAND, type Brand } from './AddCabinetModal';
import { CabinetSection } from './CabinetSection';
import { CabinetAddButton, CabinetView } from './CabinetView';
import { cardOf, groupCabinets, headerTypes } from './cabinetGroups';
import { asAppUpdateFile } from './cabinetUpdateFile';

const mapState = (state: RootState) => {
  const { cabinetList, cabinetTopFourWinesPictureList: pictures } =
    state.WineCabinetRootStore.BindCabinetStore;
  return {
    cabinetList,
    pictures,
    isRedirecting: state.WineCabinetRootStore.BindCabinetStore.isRedirecting,
    isLoggedIn: selectIsLoggedIn(state),
    userName: selectUserName(state) ?? '',
    userId: selectAccount(state).UserInfo?.AccountId ?? 0,
  };
};

const actions = {
  ...BindCabinetActions,
  saveCurrentGeneralCabinet,
  requestUpdateInfo: appUpdateInfoActions.appUpdateInfo_requestStart,
};

type Props = CabinetPageProps<'BindCabinet'> & ReturnType<typeof mapState> & typeof actions;

interface State {
  adverts: AdvertItem[];
  isRefreshing: boolean;
  /** Why no list has loaded on this visit. */
  failure?: string;
}

/** The first page of the smart cabinets: all cabinets of the user, or the invitation to bind one. */
class BindCabinet extends AndroidBackComponent<Props, State> {
  override state: State = { adverts: [], isRefreshing: false };
  private readonly loadingView = createRef<LoadingView>();
  private readonly addCabinetModal = createRef<AddCabinetModal>();
  private readonly updateDialog = createRef<AppVersionUpdateInfoModalHandle>();
  private readonly nav = pageNavigator(
    this.props.screenProps.homeNavigation,
    'BindCabinet/',
    this.props.params.parentPageCodeTag,
  );
  private readonly poll = new Poll({
    intervalMs: 1500,
    navigation: this.props.navigation,
    run: async () => this.runningLoads === 0 && this.getCabinetList(),
  });
  private runningLoads = 0;
  /** Of the load that shows an unanswered notice again. */
  private cancelReload?: () => void;
  private hasLoaded = false;

  override render() {
    const hasCabinets = this.props.cabinetList.length > 0;
    const { failure, isRefreshing } = this.state;
    const hasFailed = !hasCabinets && !!failure;
    const refreshControl = <RefreshControl refreshing={isRefreshing} onRefresh={this.refresh} />;
    return (
      <Page
        title={hasCabinets ? '岚柏会员专享' : '绑定酒柜'}
        status={hasFailed ? 'failed' : 'ready'}
        failedText={failure}
        onRetry={this.loadFirst}
        backgroundColor={hasCabinets || hasFailed ? Colors.bgf1 : Colors.black}
        overlay={
          <>
            <KeFuFloatWindow
              keFuFloatWindowBottom={135}
              consultOnpress={() => this.nav.navigate('ChatCustomer', {}, { remark: '点击在线品酒师' })}
            />
            <LoadingView ref={this.loadingView} />
            <AddCabinetModal ref={this.addCabinetModal} sureBtnCallBack={this.onAddCabinet} />
            <AppVersionUpdateInfoModal ref={this.updateDialog} />
          </>
        }
      >
        {hasCabinets ? (
          <ScrollView refreshControl={refreshControl} contentContainerStyle={styles.list}>
            {this.renderCabinets()}
          </ScrollView>
        ) : (
          <>
            <ScrollView refreshControl={refreshControl}>
              <Image source={preview} style={styles.preview} />
            </ScrollView>
            <View style={styles.bind}>
              <GoldButton text="绑定酒柜" guard="main" onPress={this.chooseBrand} />
            </View>
          </>
        )}
      </Page>
    );
  }

  private renderCabinets() {
    const { cabinetList, pictures, navigation } = this.props;
    const { adverts } = this.state;
    const groups = groupCabinets(cabinetList);
    return (
      <>
        {adverts.length > 0 && (
          <AdvertsSwiper data={adverts} showContent autoplayTimeout={6} customNavigate={this.nav.navigate} />
        )}
        {headerTypes
          .filter(headerType => groups[headerType].length > 0)
          .map(headerType => (
            <CabinetSection key={headerType} headerType={headerType} navigation={navigation}>
              {groups[headerType].map(item => (
                <CabinetView key={item.id} data={cardOf(item, pictures)} onPress={this.onShowCabinetTab} />
              ))}
            </CabinetSection>
          ))}
        <CabinetAddButton subTitle="绑定酒柜" onPress={this.chooseBrand} />
      </>
    );
  }

  override doSomeThingBeforeDidMount() {
    const { isLoggedIn, screenProps } = this.props;
    if (!isLoggedIn)
      return screenProps.homeNavigation.replace('OneKeyLogin', {
        pageName: 'WineCabinetContain',
        params: { initialRouteName: 'BindCabinet', initialRouteParams: {} },
      });
    this.keep(this.poll);
    this.listen(DeviceEvents.loginStateChange, () => this.getCabinetList(true));
    this.listen(ERROR_CABINET_AUTH_EVENT, this.returnToList);
    this.onFocus(() => {
      this.resume();
      if (this.runningLoads === 0) this.getCabinetList();
    });
    this.loadFirst();
    this.props.requestUpdateInfo({ module: 'winecabinet', callBackSuccessFn: this.offerUpdate });
  }

  private resume() {
    if (this.props.isRedirecting) this.props.redirectCabinetListFinish();
    this.poll.start();
  }

  private loadFirst = async () => {
    if (this.props.cabinetList.length === 0) this.loadingView.current?.open('加载中...');
    this.loadAdverts();
    await this.getCabinetList(true);
    this.loadingView.current?.close();
  };

  private refresh = async () => {
    if (this.state.isRefreshing) return;
    this.setState({ isRefreshing: true });
    const failure = await this.getCabinetList(true);
    if (!this.mounted) return;
    this.setState({ isRefreshing: false });
    if (failure) NoticeUtil.showToast({ text: failure });
    else this.loadAdverts();
  };

  /** Resolves with the failure's text, if any. */
  private getCabinetList(withPictures = false) {
    const { userName, userId } = this.props;
    if (!userName) return undefined;
    this.runningLoads++;
    return new Promise<string | undefined>(resolve => {
      const finish = (failure?: string) => {
        this.runningLoads--;
        if (this.mounted && !this.hasLoaded) this.setState({ failure });
        resolve(failure);
      };
      this.props.getCabinetListStart(
        { userName, userId },
        result => {
          if (this.mounted) this.onCabinetList(result, withPictures || !this.hasLoaded);
          finish();
          this.hasLoaded = true;
        },
        finish,
      );
    });
  }

  private onCabinetList({ cabinets, notices }: CabinetListResult, withPictures: boolean) {
    if (withPictures) this.loadPictures(cabinets ?? []);
    if (cabinets?.length) this.poll.start();
    else this.poll.stop();
    // Under another page the notices wait: the list loads again when it gets the focus.
    if (notices?.length && this.props.navigation.isFocused())
      this.showRebindNotice(notices.map(({ id }) => id));
  }

  private showRebindNotice(ids: Id[]) {
    this.poll.stop();
    const reload = this.whileMounted(() => {
      // Also when this load fails.
      this.poll.start();
      this.getCabinetList();
    });
    const acknowledge = () =>
      this.props.updateCabinetNoticeStateStart(
        { ids },
        reload,
        this.whileMounted(text => {
          NoticeUtil.showToast({ text });
          this.poll.start();
        }),
      );
    NoticeUtil.showDialog({
      title: '您先前绑定的酒柜已被其他用户绑定，您可重新扫码绑定',
      cancelButtonVisible: false,
      callbackConfirm: acknowledge,
      onMaskPress: acknowledge,
      // Without an acknowledgement it comes back. The pause lets a second press of the back button leave the page.
      onClosed: isAnswered => {
        this.cancelReload?.();
        this.cancelReload = isAnswered ? undefined : this.after(1500, reload);
      },
    });
  }

  private loadPictures(cabinets: CabinetItem[]) {
    const cabinetCodeList = groupCabinets(cabinets).WithScreen.flatMap(({ code, cabinetType }) =>
      code && cabinetType ? code : [],
    );
    if (cabinetCodeList.length > 0)
      this.props.getCabinetQuantityTopFourWinesPictureStart({ cabinetCodeList });
  }

  private loadAdverts() {
    this.props.getAdvertsInCabinetListStart(
      { userName: this.props.userName },
      this.whileMounted(adverts => this.setState({ adverts })),
    );
  }

  private offerUpdate = async (file?: AppUpdateInfoFile) => {
    const installed = await installedApp();
    if (file && installed && this.updateDialog.current)
      offerStoreUpdate(this.updateDialog.current, asAppUpdateFile(file), installed);
  };

  // Only the next focus clears the flag, so it must not be set while the list has the focus already.
  private returnToList = () => {
    const { navigation, isRedirecting } = this.props;
    if (isRedirecting || navigation.isFocused()) return;
    this.props.redirectCabinetListStart();
    navigation.popToTop();
  };

  private onShowCabinetTab = (card: CurrentCabinet) => {
    const { navigation, screenProps } = this.props;
    if (card.cabinetType === DeviceModel.VirCabinet) {
      this.props.saveCurrentGeneralCabinet({ id: card.id, userName: this.props.userName });
      return screenProps.homeNavigation.navigate('VirWineCabinetContain');
    }
    if (card.state !== CabinetState.ONLINE) return;
    this.props.saveCurrentCabinet(card);
    const transitionSpec = { duration: 0 };
    if (card.cabinetType === DeviceModel.LB360)
      navigation.navigate('Cabinet512IndexPage', {
        transitionSpec,
        cabientItem: card,
        bluetoothData: { name: card.code },
      });
    else navigation.navigate('IndexTabContain', { transitionSpec, title: card.name });
  };

  private chooseBrand = () => this.addCabinetModal.current?.open();

  private onAddCabinet = async ({ type }: Brand) => {
    this.addCabinetModal.current?.close();
    if (type === BLUETOOTH_BRAND) return this.props.navigation.navigate('SelectCabinetLanYaPage');
    await cameraGate();
    if (this.mounted) this.props.navigation.navigate('CabinetCodeScanPage');
  };
}

export default connect(mapState, actions)(BindCabinet);

const styles = StyleSheet.create({
  list: { paddingBottom: 20 },
  preview: { width: '100%', height: undefined, aspectRatio: 1 / 1.75 },
  bind: { position: 'absolute', left: 50, right: 50, bottom: 50 },
});
