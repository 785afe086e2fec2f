import { createRef } from 'react';
import { connect } from 'react-redux';
import { CameraRefused } from '@/components/media/labelCamera/CameraRefused';
import { LabelCamera, type LabelCameraHandle } from '@/components/media/labelCamera/LabelCamera';
import { BasePage } from '@/components/screen/BasePage';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { Page } from '@/components/screen/Page';
import { UrlUtil } from '@/config/UrlUtil';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { discernWineActions } from '@/store/discernWine/actions';
import type { PopupCouponItem } from '@/store/popup/records';
import { type RootState, selectIsLoggedIn, selectLoginRoute, selectUserName } from '@/store/selectors';
import { wineLabelSearchRecordActions } from '@/store/wineLabelSearchRecord/actions';
import { CommonStyle } from '@/theme/CommonStyle';
import { PermissionUtil } from '@/utils/device/PermissionUtil';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { CameraBar } from './CameraBar';
import { choosePicture } from './choosePicture';
import { type RegisterAdviceHandle, RegisterAdviceModal } from './RegisterAdviceModal';
import { spotPageIndex } from './spotPageIndex';
import { wordSearchPage } from './wordSearchPage';

/** The result page counts them. */
const FREE_RECOGNITIONS = 3;
const SHUTTER_RELEASE_MS = 500;
const MAX_COUPONS = 3;

const mapState = (state: RootState) => ({
  userName: selectUserName(state),
  loginRoute: selectLoginRoute(state),
  isAtGuestLimit: !selectIsLoggedIn(state) && state.accountIndexStore.discernWineTimes >= FREE_RECOGNITIONS,
  IMEI: state.accountIndexStore.UMengDeviceToken,
  unreadCount: state.discernWineStore.searchRecordUnReadCount,
});
const actions = {
  getCouponsStart: discernWineActions.getCouponsStart,
  getUnreadCount: wineLabelSearchRecordActions.getWineLabelSearchRecordUnReadCount_requestStart,
};
type Props = RootPageProps<'DiscernWineHome'> & ReturnType<typeof mapState> & typeof actions;

/** The camera for wine labels: a page of the root stack, or a bottom tab. */
class DiscernWineHome extends BasePage<Props, { isTakingPhoto: boolean }> {
  override state = { isTakingPhoto: false };
  private readonly nav = pageNavigator(this.props.navigation, 'DiscernWineHome/');
  private readonly camera = createRef<LabelCameraHandle>();
  private readonly registerAdviceModal = createRef<RegisterAdviceHandle>();
  private isPhotoCalled = false;

  override render() {
    const { navigation, userName, unreadCount } = this.props;
    return (
      <Page
        bar={<CustomStatusBar theme={themeSet.RED_THEME} />}
        backgroundColor={CommonStyle.bgred}
        bottomInset={navigation.routeName === 'DiscernWineHome'}
        overlay={<RegisterAdviceModal ref={this.registerAdviceModal} />}
      >
        <LabelCamera
          ref={this.camera}
          featureName="拍照查酒"
          notAuthorizedView={<CameraRefused buttonText="请点击这前去允许" />}
        />
        <CameraBar
          unreadCount={userName ? unreadCount : 0}
          isTakingPhoto={this.state.isTakingPhoto}
          onBack={navigation.goBack}
          onRecords={this.historySearch}
          onShutter={this.takePicture}
          onSearch={this.wordSearch}
          onAlbum={this.choosePicture}
        />
      </Page>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.onFocus(() => {
      const { userName, getCouponsStart, getUnreadCount } = this.props;
      getCouponsStart({ callbackSuccess: this.whileMounted(this.showCoupons) });
      if (userName) getUnreadCount({ userName, machineCode: '', type: 1 });
    });
  }

  private showCoupons = (coupons: PopupCouponItem[]) => {
    // The popup lies above every page, and the user may have taken a photo already.
    if (coupons.length === 0 || !this.props.navigation.isFocused()) return;
    const url = `${UrlUtil.getAppBaseUrl()}/account/mycoupon`;
    NoticeUtil.openCouponListModal({
      CouponList: coupons.slice(0, MAX_COUPONS),
      onUse: () =>
        this.nav.navigate(
          'WebViewPage',
          { url, title: '代金券', showNavBar: true, needLogin: true },
          { traceRoute: 'mycoupon/', remark: '点击领取优惠券' },
        ),
    });
  };

  private takePicture = async () => {
    if (this.isPhotoCalled) return;
    if (this.props.isAtGuestLimit) return this.adviseRegistration();
    this.isPhotoCalled = true;
    const photo = await this.takeCameraPicture().catch(() => undefined);
    const release = () => (this.isPhotoCalled = false);
    if (!photo) return release();
    this.openPreview(photo.uri);
    this.after(SHUTTER_RELEASE_MS, release);
  };

  private async takeCameraPicture() {
    if (!(await PermissionUtil.checkPermission(PermissionUtil.Permissions.Camera))) {
      NoticeUtil.showToast({ text: '请先允许澄醴阁访问相机权限!' });
      return;
    }
    this.camera.current?.dismissHelp();
    this.setState({ isTakingPhoto: true });
    const photo = await this.camera.current?.takePhoto();
    this.setState({ isTakingPhoto: false });
    return photo;
  }

  private choosePicture = async () => {
    if (this.props.isAtGuestLimit) return this.adviseRegistration();
    const uri = await choosePicture();
    if (uri) this.openPreview(uri);
  };

  private openPreview = this.whileMounted((imageUri: string) =>
    this.props.navigation.navigate('DiscernWinePreview', {
      imageUri,
      IMEI: this.props.IMEI,
      transitionSpec: { duration: 0 },
    }),
  );

  private adviseRegistration() {
    this.registerAdviceModal.current?.open({
      theme: 'multi-title',
      backdropPressToClose: true,
      callbackConfirm: () => this.props.navigation.navigate(this.props.loginRoute),
    });
  }

  private historySearch = () => {
    const { userName, IMEI } = this.props;
    const params = { IMEI, initialPage: spotPageIndex.spoted };
    const trace = { traceRoute: 'searchRecord/', remark: '点击查询记录' };
    if (userName) return this.nav.navigate('WineLabelSearchRecordList', params, trace);
    this.registerAdviceModal.current?.open({
      theme: 'multi-title',
      title: '温馨提示',
      subTitle: '只需一步完成登录或注册，即可查看您的历史查询记录。',
      backdropPressToClose: true,
      callbackConfirm: () =>
        this.nav.navigate('WineLabelSearchRecordList', { needLogin: true, ...params }, trace),
    });
  };

  private wordSearch = () =>
    this.nav.navigate('WebViewPage', wordSearchPage, { traceRoute: 'wordSearch/', remark: '点击查询记录' });
}

export default connect(mapState, actions)(DiscernWineHome);
