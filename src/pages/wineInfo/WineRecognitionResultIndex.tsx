import { createRef } from 'react';
import { StyleSheet } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { Page } from '@/components/screen/Page';
import { FailedState } from '@/components/screen/PageStates';
import { Button } from '@/components/ui/Button';
import { LoadingSpinner } from '@/components/ui/LoadingSpinner';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { TabPage, TabView } from '@/components/ui/TabView';
import { DeviceEvents } from '@/constants/events';
import { requstCode } from '@/constants/hkReplies';
import type { ClickTrace } from '@/navigation/NavigationUtil';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { searchPopFor } from '@/store/search/searchKeyWordPop/searchPopFor';
import { type RootState, selectIsLoggedIn, selectLoginRoute, selectUserName } from '@/store/selectors';
import { checkYearWineInfoActions, wineDataBaseActions } from '@/store/wineInfo/actions';
import type { PlusProductAds, VintageInfoRecord, VintageItem, WineRecord } from '@/store/wineInfo/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ShareUtil } from '@/utils/device/ShareUtil';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { type RegisterAdviceHandle, RegisterAdviceModal } from '../discernWine/RegisterAdviceModal';
import { WineDataIndex } from './dataTab/WineDataIndex';
import { type Info, ModelShowInfo, type ModelShowInfoHandle } from './ModelShowInfo';
import { ResultPageTabBar } from './ResultPageTabBar';
import { firstVintage, isSameYear, overviewItem } from './vintage/firstVintage';
import { ModelShowYear } from './vintage/ModelShowYear';
import { WineEvaluationIndex } from './wineTab/WineEvaluationIndex';
import { WinePageIndex } from './wineTab/WinePageIndex';

const PAGE_CODE_TAG = 'WineRecognitionResultIndex/';
const REGISTER_ADVICE_DELAY_MS = 3000;

const mapState = (state: RootState) => ({
  isLoggedIn: selectIsLoggedIn(state),
  userName: selectUserName(state) ?? '',
  loginRoute: selectLoginRoute(state),
  discernWineTimes: state.accountIndexStore.discernWineTimes,
  popups: state.searchKeyWordPopStore.searchKeyWordList,
});
const actions = {
  getDataBaseActionStart: wineDataBaseActions.getDataBaseActionStartCreate,
  getPlusProductAdInfoActionStart: wineDataBaseActions.getPlusProductAdInfoActionStartCreate,
  getCheckYearWineInfoActionStart: checkYearWineInfoActions.getCheckYearWineInfoActionStartCreate,
  setDiscernWineTimes: accountIndexActions.setDiscernWineTimes,
};
type Props = RootPageProps<'WineRecognitionResultIndex'> & ReturnType<typeof mapState> & typeof actions;

interface State {
  status: 'loading' | 'failed' | 'ready';
  /** Empty when the database doesn't know the wine. */
  dataBase: Partial<WineRecord>;
  vintages: VintageItem[];
  checkedYear: VintageItem;
  checkedYearWineInfoData: VintageInfoRecord;
  isLoadingVintage: boolean;
  hasVintageFailed: boolean;
  promotions?: PlusProductAds['ResultData'];
}

/** One wine of the wine database: its vintages with their prices and ratings, its winery, region and grapes. */
class WineRecognitionResultIndex extends BasePage<Props, State> {
  private readonly nav = pageNavigator(this.props.navigation, PAGE_CODE_TAG);
  private readonly resId = String(this.props.params.resId ?? '');
  private readonly vintagePicker = createRef<ModalBoxHandle>();
  private readonly infoModal = createRef<ModelShowInfoHandle>();
  private readonly registerAdviceModal = createRef<RegisterAdviceHandle>();
  private vintageRequestId = 0;
  override state: State = {
    status: 'loading',
    dataBase: {},
    vintages: [],
    checkedYear: overviewItem(this.resId),
    checkedYearWineInfoData: {},
    isLoadingVintage: false,
    hasVintageFailed: false,
  };

  override render() {
    const { status, isLoadingVintage } = this.state;
    if (!this.resId) return <Page title="暂无识别结果" status="failed" />;
    return (
      <Page
        title={status === 'failed' ? '暂无识别结果' : ''}
        bar={status === 'ready' ? <CustomStatusBar /> : undefined}
        status={status === 'loading' ? 'loading' : 'ready'}
        loadingText="正在请求数据"
        bottomInset={false}
        overlay={
          <>
            <ModelShowInfo ref={this.infoModal} />
            <ModelShowYear ref={this.vintagePicker} {...this.vintageChoice()} />
            {isLoadingVintage && <LoadingSpinner />}
            <RegisterAdviceModal ref={this.registerAdviceModal} />
          </>
        }
      >
        {status === 'failed' ? (
          <Button style={styles.retry} onPress={this.refreshBaseData}>
            <FailedState text="网络不给力，点击刷新" />
          </Button>
        ) : (
          this.renderTabs()
        )}
      </Page>
    );
  }

  private renderTabs() {
    const { navigation } = this.props;
    const { dataBase, promotions, hasVintageFailed, checkedYearWineInfoData: info } = this.state;
    const vintage = {
      info,
      onRetry: hasVintageFailed ? this.reloadVintage : undefined,
      strip: { ...this.vintageChoice(), onShowAll: () => this.vintagePicker.current?.open() },
      onShowInfo: (about: Info) => this.infoModal.current?.open(about),
    };
    return (
      <TabView
        renderTabBar={bar => (
          <ResultPageTabBar {...bar} onBack={() => this.onAndroidBack()} onShare={this.onShare} />
        )}
      >
        <TabPage tabLabel="酒款" style={styles.tab}>
          <WinePageIndex
            {...vintage}
            dataBase={dataBase}
            promotions={promotions}
            navigation={navigation}
            onOpenMall={() => this.nav.openLink(info.mallUrl)}
            topRemmendAdvertOnClick={this.topRemmendAdvertOnClick}
          />
        </TabPage>
        <TabPage tabLabel="资料" style={styles.tab}>
          <WineDataIndex
            dataBase={dataBase}
            onOpenWine={({ id, url }) =>
              navigation.navigate('WineRecognitionResultIndex', { resId: id, shareUrl: url })
            }
            onOpenProduct={({ productShopUrl, cname }) => this.nav.openLink(productShopUrl, { title: cname })}
          />
        </TabPage>
        <TabPage tabLabel="评价" style={styles.tab}>
          <WineEvaluationIndex {...vintage} />
        </TabPage>
      </TabView>
    );
  }

  private vintageChoice() {
    const { vintages, checkedYear } = this.state;
    return { vintages, checkedYear, checkedYearOnChanged: this.checkedYearOnChanged };
  }

  override doSomeThingBeforeDidMount() {
    if (!this.resId) return;
    this.refreshBaseData();
    if (!this.props.isLoggedIn) this.countGuestUse();
  }

  private countGuestUse() {
    this.props.setDiscernWineTimes((this.props.discernWineTimes ?? 0) + 1);
    this.registerAdviceModal.current?.open({
      seconds: REGISTER_ADVICE_DELAY_MS,
      backdropPressToClose: true,
      callbackConfirm: () => this.props.navigation.navigate(this.props.loginRoute),
    });
    // The guest may have logged in on a page above this one.
    this.onFocus(() => this.props.isLoggedIn && this.registerAdviceModal.current?.close());
  }

  private refreshBaseData = () =>
    this.props.getDataBaseActionStart({
      userName: this.props.userName,
      id: this.resId,
      callBack: this.whileMounted(reply => {
        if (reply.code === requstCode.loading) return this.setState({ status: 'loading' });
        if (reply.code === requstCode.netError) return this.setState({ status: 'failed' });
        if (!reply.Result || !reply.wineData) return this.setState({ status: 'ready' });
        const { vintages, checkedYear } = firstVintage(reply, { ...this.props.params, resId: this.resId });
        this.setState({ status: 'ready', dataBase: reply.wineData, vintages });
        this.showVintage(checkedYear, { isLoadingVintage: !!checkedYear.Id });
        this.showPopup();
        this.getProductAdInfo(reply.wineData);
      }),
    });

  /** Every choice of a vintage, on a strip or in the picker, comes through here. */
  private checkedYearOnChanged = (item: VintageItem) => {
    if (isSameYear(item.Year, this.state.checkedYear.Year)) return;
    this.vintagePicker.current?.close();
    this.showVintage(item, { isLoadingVintage: true });
  };

  private reloadVintage = () => this.showVintage(this.state.checkedYear, { isLoadingVintage: true });

  private showVintage(checkedYear: VintageItem, { isLoadingVintage }: Pick<State, 'isLoadingVintage'>) {
    const id = ++this.vintageRequestId;
    this.setState({ checkedYear, isLoadingVintage });
    this.props.getCheckYearWineInfoActionStart({
      userName: this.props.userName,
      vintageid: checkedYear.Id,
      wineid: checkedYear.WineId,
      callBack: this.whileMounted(({ code, ...info }) => {
        // A late response would put one vintage's prices under another.
        if (code === requstCode.loading || id !== this.vintageRequestId) return;
        const isSuccess = code === requstCode.success;
        this.setState({
          checkedYearWineInfoData: isSuccess && info.pf && info.hj ? info : {},
          isLoadingVintage: false,
          hasVintageFailed: !isSuccess,
        });
        if (!isSuccess && code !== requstCode.netError) NoticeUtil.showToast({ text: '请求数据失败' });
      }),
    });
  }

  private getProductAdInfo({ Id, Price, AreaId, ChateauId }: WineRecord) {
    this.props.getPlusProductAdInfoActionStart({
      userName: this.props.userName,
      wineId: Id,
      price: Price,
      areaId: AreaId,
      chateauId: ChateauId,
      callBack: this.whileMounted(({ ResultState, ResultData }) => {
        if (ResultState && ResultData) this.setState({ promotions: ResultData });
      }),
    });
  }

  private showPopup() {
    const pageData = { wineId: this.resId };
    const popup = searchPopFor(this.props.popups ?? [], pageData);
    if (popup) NoticeUtil.openCouponListModal(popup);
    else if (this.props.isLoggedIn)
      eventBus.emit(DeviceEvents.ShowGuideModalByPageCode, {
        pageCode: 'App_PaiZhaoChaJiu_Result',
        pageData,
      });
  }

  /** A web advert leads to this wine in the mall, when the mall sells it. */
  private topRemmendAdvertOnClick = (routeName: string, params?: object, trace?: ClickTrace) => {
    const { mallUrl } = this.state.checkedYearWineInfoData;
    const leadsToMall = routeName === 'WebViewPage' && params && mallUrl;
    this.nav.open({ routeName, params: leadsToMall ? { ...params, url: mallUrl } : params }, trace);
  };

  private onShare = () => {
    const { shareUrl } = this.props.params;
    if (!shareUrl) return NoticeUtil.showToast({ text: '分享失败' });
    const { ChineseName, Summary, WineLogo } = this.state.dataBase;
    ShareUtil.shareByBoard(
      '0',
      '',
      ChineseName ?? '',
      Summary ?? '',
      String(shareUrl),
      WineLogo ?? '',
      null,
      PAGE_CODE_TAG,
    );
  };
}

export default connect(mapState, actions)(WineRecognitionResultIndex);

const styles = StyleSheet.create({ retry: { flex: 1 }, tab: { backgroundColor: CommonStyle.bggray } });
