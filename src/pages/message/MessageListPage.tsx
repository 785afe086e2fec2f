import { ScrollView, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { NavBar } from '@/components/screen/bars/NavBar';
import { Page } from '@/components/screen/Page';
import { EmptyState } from '@/components/screen/PageStates';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { DeviceEvents } from '@/constants/events';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { appState } from '@/platform/appState';
import { MessageActions } from '@/store/message/actions';
import { unreadIn } from '@/store/message/unreadIn';
import type { RootState } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { leavingApp } from '@/utils/device/leavingApp';
import { areNotificationsOn, openNotificationSettings } from '@/utils/device/notificationSettings';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';
import { MessageType } from './MessageType';
import { MessageTypeRow } from './MessageTypeRow';

const ALL_MESSAGES = -1;
const CLEAR_BUTTON_WIDTH = 86;

const mapState = ({ MessageStore }: RootState) => ({ types: MessageStore.ListData });
type Props = RootPageProps<'MessageListPage'> & ReturnType<typeof mapState> & typeof MessageActions;

/** The message types, each with its latest message. */
class MessageListPage extends BasePage<Props> {
  override state = { refreshing: false, showOpenNotification: false };
  private readonly nav = pageNavigator(
    this.props.navigation,
    'MessageListPage/',
    this.props.params.parentPageCodeTag,
  );

  override render() {
    const { types, navigation } = this.props;
    const bar = (
      <NavBar
        title="消息"
        leftPress={navigation.goBack}
        rightViewWidth={CLEAR_BUTTON_WIDTH}
        customRightView={this.renderClearButton}
      />
    );
    return (
      <Page bar={bar}>
        {this.state.showOpenNotification && (
          <NotificationBanner onClose={() => this.setState({ showOpenNotification: false })} />
        )}
        <ScrollView
          contentContainerStyle={styles.list}
          refreshControl={
            <RefreshControl refreshing={this.state.refreshing} onRefresh={() => this._refreshData(true)} />
          }
        >
          {types.map((entry, index) => (
            <MessageTypeRow key={index} entry={entry} onPress={this.openType} />
          ))}
          {types.length === 0 && <EmptyState text="暂无消息" />}
        </ScrollView>
      </Page>
    );
  }

  private renderClearButton = () => (
    <TextButton
      text="清除未读"
      guard="main"
      style={styles.clearText}
      containerStyle={styles.clear}
      onPress={this.markAllAsRead}
    />
  );

  override doSomeThingBeforeDidMount() {
    this.listen(DeviceEvents.serverDataDiscarded, () => this._refreshData(false));
    this.keep(appState.onChange(state => state === 'active' && this._refreshData()));
    this._refreshData();
  }

  private _refreshData(showsIndicator = false) {
    const setRefreshing = this.whileMounted((refreshing: boolean) => {
      if (showsIndicator) this.setState({ refreshing });
    });
    setRefreshing(true);
    this.props.GetListData_RequestStart({
      callBackSuccessFn: types => {
        setRefreshing(false);
        RNBridgeModuleUtil.setAppIconBadgeNumber(unreadIn(types));
      },
      callBackFailFn: () => setRefreshing(false),
    });
    areNotificationsOn().then(
      this.whileMounted(isOn => this.setState({ showOpenNotification: !isOn })),
      console.warn,
    );
  }

  private openType = (Type: number, Title: string) => {
    if (Type === MessageType.ADVISER)
      this.nav.navigate('ChatCustomer', { exclusive: true }, { remark: '专属品酒师' });
    else this.nav.navigate('MessageItemListPage', { Title, Type }, { remark: '点击消息类型' });
  };

  private markAllAsRead = () => {
    const toast = this.whileMounted((text: string) => NoticeUtil.showToast({ text }));
    this.props.SetRead_RequestStart({
      messageId: ALL_MESSAGES,
      callBackSuccessFn: () => {
        RNBridgeModuleUtil.setAppIconBadgeNumber(0);
        this.props.ReduceUnReadCount_RequestStart({ UnReadCount: 0 });
        this.nav.track({ remark: '点击全部已读', traceRoute: 'SetAllRead' });
        toast('所有消息均设为已读');
      },
      callBackFailFn: () => toast('清除未读失败，请稍后再试'),
    });
  };
}

export default connect(mapState, MessageActions)(MessageListPage);

const NotificationBanner = ({ onClose }: { onClose: () => void }) => (
  <View style={styles.banner}>
    <Button label="关闭提示" style={styles.close} onPress={onClose}>
      <Iconfont name="icon-toclosed" size={14} color={CommonStyle.scoreText} />
    </Button>
    <Text style={styles.advice}>打开系统通知，及时获取最新消息</Text>
    <TextButton
      text="开启"
      guard="main"
      style={styles.enableText}
      containerStyle={styles.enable}
      onPress={() => {
        leavingApp();
        openNotificationSettings();
      }}
    />
  </View>
);

const styles = StyleSheet.create({
  list: { flexGrow: 1 },
  clear: { width: CLEAR_BUTTON_WIDTH, height: 45, alignItems: 'center', justifyContent: 'center' },
  clearText: { fontSize: 14, color: CommonStyle.black6 },
  banner: { flexDirection: 'row', alignItems: 'center', backgroundColor: CommonStyle.f9f0e2Color },
  close: { padding: 15 },
  advice: { flex: 1, fontSize: 13, color: CommonStyle.scoreText },
  enable: {
    marginRight: 15,
    paddingVertical: 5,
    paddingHorizontal: 14,
    borderRadius: 14,
    backgroundColor: CommonStyle.bgred,
  },
  enableText: { fontSize: 13, color: CommonStyle.white },
});
