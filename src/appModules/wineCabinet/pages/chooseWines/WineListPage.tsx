import type { FlashListRef } from '@shopify/flash-list';
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { FlashList } from '@/components/ui/FlashList';
import { Iconfont } from '@/components/ui/Iconfont';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { Text } from '@/components/ui/Text';
import { FooterRequestState } from '@/constants/enums';
import { DeviceEvents } from '@/constants/events';
import type { Id } from '@/store/api/params';
import { type RootState, selectUserName } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { BAR_BUTTON_WIDTH, BarButton } from '../../components/BarButton';
import { CabinetPage, GoldButton } from '../../components/cabinetComponents';
import { DarkListFooter } from '../../components/wineList/DarkListFooter';
import { RowSeparator } from '../../components/wineList/RequestStateList';
import { Colors } from '../../constants/CabinetColors';
import { EventNames } from '../../constants/events';
import type { ChooseWineItem } from '../../store/api/records';
import { WineListActions } from '../../store/wineList/actions';
import { CabinetTab, type CabinetTabProps, TabIndex } from '../tabs/CabinetTab';
import { SwipeToDelete } from './SwipeToDelete';
import { SelectMark, WineListItem } from './WineListItem';

const mapState = (state: RootState) => ({
  list: state.WineCabinetRootStore.WineListStore,
  userName: selectUserName(state) ?? '',
});

type Props = CabinetTabProps & ReturnType<typeof mapState> & typeof WineListActions;

interface State {
  isRefreshing: boolean;
  /** The selection is being deleted, or the list sent. */
  isRequesting: boolean;
  isSend: boolean;
  isEnableEdit: boolean;
  /** In the order they were ticked. */
  selectedItems: Id[];
}

/** The bottles that the user has picked and is going to send to the cabinet. */
class WineListPage extends CabinetTab<Props, State> {
  override state: State = {
    isRefreshing: false,
    isRequesting: false,
    isSend: false,
    isEnableEdit: false,
    selectedItems: [],
  };
  private readonly list = createRef<FlashListRef<ChooseWineItem>>();

  override render() {
    const { navigation, list } = this.props;
    const { isEnableEdit, isSend, isRefreshing } = this.state;
    const hasEntries = list.ListData.length > 0;
    const showFoot =
      list.ShowFoot === FooterRequestState.INITIAL ? FooterRequestState.REQUESTING : list.ShowFoot;
    return (
      <CabinetPage
        title="选酒单"
        bottomInset={!this.isTab}
        rightViewWidth={2 * BAR_BUTTON_WIDTH}
        customRightView={() => (
          <>
            <BarButton label="历史" guard="main" onPress={() => navigation.navigate('WineListHistoryPage')} />
            {hasEntries && (
              <BarButton
                label={isEnableEdit ? '完成' : '编辑'}
                onPress={() => this.setState({ isEnableEdit: !isEnableEdit, selectedItems: [] })}
              />
            )}
          </>
        )}
        footer={
          hasEntries && (
            <View style={styles.bar}>
              {isEnableEdit ? this.renderEditButtons() : this.renderSendButton()}
            </View>
          )
        }
      >
        <FlashList
          ref={this.list}
          data={list.ListData}
          extraData={this.state}
          keyExtractor={({ id }) => `wine-${id}`}
          maintainVisibleContentPosition={{ disabled: true }}
          renderItem={this.renderEntry}
          ItemSeparatorComponent={RowSeparator}
          ListFooterComponent={
            isSend && !hasEntries ? (
              sentNotice
            ) : (
              <DarkListFooter
                showFoot={showFoot}
                onRetry={() => this.props.GetListData_RequestStart({ keepIsSendState: true })}
              />
            )
          }
          refreshControl={
            <RefreshControl refreshing={isRefreshing} onRefresh={this.refresh} tintColor={Colors.whiteD1} />
          }
        />
      </CabinetPage>
    );
  }

  private renderEntry = ({ item }: { item: ChooseWineItem }) => {
    const { isEnableEdit, selectedItems } = this.state;
    const isSelected = selectedItems.includes(item.id);
    return (
      <SwipeToDelete key={item.id} onDelete={() => this.delete([item.id])}>
        <WineListItem
          item={item}
          customNavigation={this.props.navigation}
          isEnableEdit={isEnableEdit}
          itemIsSelected={isSelected}
          onSelectedItem={() =>
            this.setState({
              selectedItems: isSelected
                ? selectedItems.filter(id => id !== item.id)
                : [...selectedItems, item.id],
            })
          }
        />
      </SwipeToDelete>
    );
  };

  private renderEditButtons() {
    const ids = this.props.list.ListData.map(({ id }) => id);
    // A reload may have taken ticked entries away.
    const selected = this.state.selectedItems.filter(id => ids.includes(id));
    const isAllSelected = selected.length === ids.length;
    const { isRequesting } = this.state;
    const deleteSelected = () => {
      this.setState({ isRequesting: true });
      this.delete(selected, () => this.setState({ isRequesting: false }));
    };
    return (
      <>
        <Button
          role="checkbox"
          aria-checked={isAllSelected}
          style={styles.selectAll}
          onPress={() => this.setState({ selectedItems: isAllSelected ? [] : ids })}
        >
          <SelectMark isSelected={isAllSelected} />
          <Text style={styles.text}>全选</Text>
        </Button>
        <GoldButton
          text={`删除(${selected.length})`}
          isLoading={isRequesting}
          loadingText="删除中..."
          disabled={isRequesting || selected.length === 0}
          style={styles.delete}
          onPress={deleteSelected}
        />
      </>
    );
  }

  private renderSendButton() {
    return (
      <GoldButton
        text="发送选酒单到酒柜"
        isLoading={this.state.isRequesting}
        loadingText="发送到酒柜中..."
        style={styles.send}
        onPress={this.send}
      />
    );
  }

  override doSomeThingBeforeDidMount() {
    this.listen(EventNames.WineCabinetGetWineListData, params => {
      if (params && !params.keepIsSendState) this.setState({ isSend: false });
    });
    this.listen(EventNames.WineCabinetTabChangeRender, ({ tabIndex }) => {
      if (tabIndex === TabIndex.CHOOSE_WINES)
        this.list.current?.scrollToOffset({ offset: 0, animated: true });
      else this.setState({ isEnableEdit: false });
    });
    this.props.GetListData_RequestStart();
    this.listen(DeviceEvents.serverDataDiscarded, () => this.props.GetListData_RequestStart());
  }

  override componentDidUpdate({ list: before }: Props) {
    const { ListData } = this.props.list;
    // Otherwise the notice would return when the new entries are deleted.
    if (this.state.isSend && ListData !== before.ListData && ListData.length > 0)
      this.setState({ isSend: false });
  }

  private refresh = () => {
    const finish = this.whileMounted(() => this.setState({ isRefreshing: false }));
    this.setState({ isRefreshing: true });
    this.props.GetListData_RequestStart({ callBackSuccessFn: finish, callBackFailFn: finish });
  };

  private delete(ids: Id[], onEnd?: () => void) {
    this.props.DeleteWineFromChooseWineList_RequestStart({
      ids: ids.join(','),
      callBackSuccessFn: () => {
        this.props.RemoveByIdFromChoiceWineList(ids);
        this.setState(({ selectedItems }) => ({
          selectedItems: selectedItems.filter(id => !ids.includes(id)),
        }));
        onEnd?.();
        NoticeUtil.showNoticeToast({ type: 'success', text: '删除成功' });
      },
      callBackFailFn: () => {
        onEnd?.();
        NoticeUtil.showNoticeToast({ type: 'warn', text: '删除失败!' });
      },
    });
  }

  private send = () => {
    if (this.state.isRequesting) return;
    this.setState({ isRequesting: true });
    this.props.SendChooseWineListToCabinet_RequestStart({
      chooseWineListId: this.props.list.ChooseId,
      shopUserName: this.props.userName,
      callBackSuccessFn: () => {
        this.setState({ isRequesting: false, isSend: true });
        NoticeUtil.showNoticeToast({ type: 'success', text: '选酒单已发送' });
        this.props.GetListData_RequestStart({ keepIsSendState: true, hideLoading: true });
      },
      callBackFailFn: this.onSendingFailed,
    });
  };

  private onSendingFailed = (message?: string) => {
    this.setState({ isRequesting: false });
    NoticeUtil.showNoticeToast({ type: 'warn', text: message || '选酒单发送失败!' });
    this.props.GetListData_RequestStart({ hideLoading: true });
  };
}

export default connect(mapState, WineListActions)(WineListPage);

const styles = StyleSheet.create({
  bar: {
    height: 60,
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    backgroundColor: Colors.balck15,
  },
  selectAll: { flex: 1, height: 60, flexDirection: 'row', alignItems: 'center', gap: 8 },
  text: { fontSize: 15, color: Colors.whiteD1 },
  delete: { width: 130, height: 40 },
  send: { flex: 1, height: 40 },
  sent: { alignItems: 'center', gap: 12, paddingTop: 150 },
  sentTitle: { fontSize: 18, color: Colors.whiteD1 },
  sentHint: { fontSize: 13, color: Colors.gray78 },
});

const sentNotice = (
  <View style={styles.sent}>
    <Iconfont name="icon-ok" size={60} color={Colors.gold} />
    <Text style={styles.sentTitle}>选酒单已发送！</Text>
    <Text style={styles.sentHint}>您可以通过酒柜“消息”页面查看选酒单</Text>
  </View>
);
