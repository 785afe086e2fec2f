import type { FlashListRef } from '@shopify/flash-list';
import { createRef } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { CabinetBaseUrls } from '@/appModules/cabinetShared/CabinetBaseUrls';
import { WineTabBar } from '@/components/screen/bars/WineTabBar';
import { Iconfont } from '@/components/ui/Iconfont';
import { type TabBarProps, TabPage, TabView } from '@/components/ui/TabView';
import { DeviceInfo } from '@/constants/DeviceInfo';
import { DeviceEvents } from '@/constants/events';
import { keyboard } from '@/platform/keyboard';
import { osIsAndroid } from '@/platform/os';
import type { RootState } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import WebViewContainer from '@/webContainer/WebViewContainer';
import { BarButton } from '../../components/BarButton';
import { CabinetPage } from '../../components/cabinetComponents';
import { RequestStateList } from '../../components/wineList/RequestStateList';
import { Colors } from '../../constants/CabinetColors';
import { AccessRecordType } from '../../constants/enums';
import { AccessRecordActions } from '../../store/accessRecord/actions';
import { recordKeys } from '../../store/accessRecord/reducer';
import type { AccessLogDay } from '../../store/api/records';
import { selectCurrentCabinet } from '../../store/selectors';
import { CabinetTab, type CabinetTabProps, TabIndex } from '../tabs/CabinetTab';
import { AccessRecordItem } from './AccessRecordItem';

const mapState = (state: RootState) => ({
  records: state.WineCabinetRootStore.AccessRecordStore,
  cabinetId: selectCurrentCabinet(state)?.id ?? '',
});

type Props = CabinetTabProps & ReturnType<typeof mapState> & typeof AccessRecordActions;

interface State {
  dateViewShow: boolean;
  /** The calendar's web page loads when it is first opened. */
  hasCalendar: boolean;
  refreshing: boolean;
  showLogContentEditing: boolean;
}

const tabs = [
  { label: '全部', type: AccessRecordType.ALL },
  { label: '存酒', type: AccessRecordType.STORED },
  { label: '取酒', type: AccessRecordType.TAKEN },
];

const CALENDAR_HEIGHT = 331;
const KEYBOARD_SPACE = 400;

/** The bottles stored into and taken out of the current cabinet, day by day. */
class AccessRecordListPage extends CabinetTab<Props, State> {
  override state: State = {
    dateViewShow: false,
    hasCalendar: false,
    refreshing: false,
    showLogContentEditing: false,
  };
  private readonly calendarHeight = new Animated.Value(0);
  private readonly lists = tabs.map(() => createRef<FlashListRef<AccessLogDay>>());
  private readonly unsavedNotes = new Map<AccessLogDay['logDate'], string>();
  private type: AccessRecordType = AccessRecordType.ALL;
  private dateTimeParam: string | null = null;

  override render() {
    const { dateViewShow } = this.state;
    return (
      <CabinetPage
        title="存取记录"
        bottomInset={false}
        avoidKeyboard
        customRightView={() => (
          <BarButton label="日历" icon="icon-date" onPress={() => this.showCalendar(!dateViewShow)}>
            <Iconfont
              name={dateViewShow ? 'icon-arrow-up-small' : 'icon-arrow-down-small'}
              size={12}
              color={Colors.whiteD1}
            />
          </BarButton>
        )}
      >
        <TabView renderTabBar={this.renderHeader} onChangeTab={({ i }) => this.changeTab(tabs[i]!.type)}>
          {tabs.map(({ label, type }) => (
            <TabPage key={type} tabLabel={label}>
              {this.renderDays(type)}
            </TabPage>
          ))}
        </TabView>
      </CabinetPage>
    );
  }

  // The calendar stands above the lists, so that a day without records doesn't take it away.
  private renderHeader = (bar: TabBarProps) => (
    <View style={styles.header}>
      <WineTabBar
        {...bar}
        backgroundColor={Colors.black}
        activeTextColor={Colors.gold}
        inactiveTextColor={Colors.whiteD1}
        style={styles.tabBar}
        underlineStyle={styles.underline}
      />
      <Animated.View style={[styles.fold, { height: this.calendarHeight }]}>
        {this.state.hasCalendar && (
          <View style={styles.calendar}>
            <WebViewContainer
              customUrl={`${CabinetBaseUrls.PRODUCTION}/Calendar/calendardarklist?cabinetId=${this.props.cabinetId}`}
              title=""
              showNavBar={false}
              hideStatusBar
              showProgress={false}
              webViewScrollNotEnabled
              androidBackListenerEnable={false}
              navigation={this.props.screenProps.homeNavigation}
            />
          </View>
        )}
      </Animated.View>
    </View>
  );

  private renderDays(type: AccessRecordType) {
    const { records, stateCode, pageIndex } = this.props.records[recordKeys[type]];
    return (
      <RequestStateList
        ref={this.lists[type]}
        data={records}
        state={stateCode}
        isRefreshing={this.state.refreshing}
        endSpace={this.state.showLogContentEditing ? KEYBOARD_SPACE : 0}
        ItemSeparatorComponent={null}
        renderItem={this.renderDay}
        onRefresh={this.refresh}
        onReload={() => this.load(1)}
        onLoadMore={() => type === this.type && this.load(pageIndex)}
      />
    );
  }

  private renderDay = ({ item, index }: { item: AccessLogDay; index: number }) => (
    <AccessRecordItem
      key={`${item.id}-${item.logDate}`}
      item={item}
      isFirst={index === 0}
      customNavigation={this.props.navigation}
      unsavedNotes={this.unsavedNotes}
      showLogContentEditingCallFn={this.onEditing}
    />
  );

  override doSomeThingBeforeDidMount() {
    this.redrawWhenShown(TabIndex.RECORDS, () => this.lists[this.type]?.current);
    this.listen('setCabinetAccessRecordDateTimeEvent', ({ dateTime }) => this.changeDate(dateTime ?? null));
    this.props.ClearListData();
    this.load(1);
    this.listen(DeviceEvents.serverDataDiscarded, () => this.load(1));
  }

  private load(pageIndex: number, onEnd?: () => void) {
    this.props.GetListData_RequestStart(
      { type: this.type, dateTime: this.dateTimeParam, pageIndex },
      onEnd,
      onEnd,
    );
  }

  private refresh = () => {
    this.setState({ refreshing: true });
    this.load(
      1,
      this.whileMounted(() => this.setState({ refreshing: false })),
    );
  };

  private changeDate(dateTime: string | null) {
    this.dateTimeParam = dateTime;
    NoticeUtil.showLoading();
    this.lists[this.type]?.current?.scrollToOffset({ offset: 0, animated: false });
    this.load(1, this.keep(NoticeUtil.hideLoading));
  }

  private changeTab(type: AccessRecordType) {
    const load = this.whileMounted(() => this.load(1));
    this.type = type;
    if (this.state.dateViewShow) this.showCalendar(false, load);
    else load();
  }

  private showCalendar(dateViewShow: boolean, onEnd?: () => void) {
    if (dateViewShow) keyboard.dismiss();
    this.setState({ dateViewShow, hasCalendar: true });
    Animated.timing(this.calendarHeight, {
      toValue: dateViewShow ? CALENDAR_HEIGHT : 0,
      duration: 300,
      useNativeDriver: false,
    }).start(onEnd);
  }

  private onEditing = (showLogContentEditing: boolean) => {
    // Calendar and keyboard together would leave the list no room.
    if (showLogContentEditing && this.state.dateViewShow) this.showCalendar(false);
    if (osIsAndroid && this.mounted) this.setState({ showLogContentEditing });
  };
}

export default connect(mapState, AccessRecordActions)(AccessRecordListPage);

const styles = StyleSheet.create({
  header: { borderBottomWidth: 1, borderBottomColor: Colors.black222 },
  tabBar: { width: DeviceInfo.WINDOW_WIDTH * 0.4, height: 40, borderBottomWidth: 0 },
  underline: { height: 1, overflow: 'hidden' },
  fold: { overflow: 'hidden' },
  calendar: { height: CALENDAR_HEIGHT },
});
