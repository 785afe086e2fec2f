import { StyleSheet } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { NavBar } from '@/components/screen/bars/NavBar';
import { ListFooter } from '@/components/screen/ListFooter';
import { Page } from '@/components/screen/Page';
import { PagedList } from '@/components/screen/PagedList';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { CartTabBar } from '@/components/screen/tabs/CartTabBar';
import { TabPage, TabView } from '@/components/ui/TabView';
import { TextButton } from '@/components/ui/TextButton';
import { recordReadSalt } from '@/config/settings';
import { recognisedWine } from '@/navigation/linkRules';
import type { RootPageProps } from '@/navigation/rootParams';
import { osIsIos } from '@/platform/os';
import { showAlert } from '@/platform/systemAlert';
import { type RootState, selectUserName } from '@/store/selectors';
import { type RecordType, wineLabelSearchRecordActions } from '@/store/wineLabelSearchRecord/actions';
import type { WineLabelRecord } from '@/store/wineLabelSearchRecord/records';
import { recordsOf } from '@/store/wineLabelSearchRecord/reducer';
import { CommonStyle } from '@/theme/CommonStyle';
import { PermissionUtil } from '@/utils/device/PermissionUtil';
import { md5Signature } from '@/utils/md5Signature';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { RNBridgeModuleUtil } from '@/utils/nativeModules/RNBridgeModuleUtil';
import { spotPageIndex } from '../spotPageIndex';
import { EditBar } from './EditBar';
import { isRecognised, WineLabelSearchRecordItem } from './WineLabelSearchRecordItem';

const tab = (label: string, type: RecordType) => ({
  label,
  type,
  select: ({ wineLabelSearchRecordStore }: RootState) => {
    const { recordList, showFoot, pageNo } = recordsOf(wineLabelSearchRecordStore, type);
    return { items: recordList, showFoot, pageNo };
  },
});
/** In the order of `spotPageIndex`. */
const tabs = [tab('已识别', 1), tab('待识别', 0), tab('未识别', 3)];

const mapState = (state: RootState) => ({
  userName: selectUserName(state) ?? '',
  records: state.wineLabelSearchRecordStore,
});
type Props = RootPageProps<'WineLabelSearchRecordList'> &
  ReturnType<typeof mapState> &
  typeof wineLabelSearchRecordActions;

interface State {
  currentTab: number;
  isEnableEdit: boolean;
  /** The selection across all tabs. */
  selectedIds: string[];
}

/** The user's label photos and their recognition results. */
class WineLabelSearchRecordList extends BasePage<Props, State> {
  private readonly initialPage =
    Object.values(spotPageIndex).find(index => index === Number(this.props.params.initialPage)) ??
    spotPageIndex.spoted;
  private readonly visitedTabs = new Set<number>();
  private readonly loaders = tabs.map(
    ({ type, select }) =>
      new SliceLoader({
        select,
        reset: () => this.props.wineLabelSearchRecordList_reset(type),
        request: page =>
          this.props.wineLabelSearchRecordList_requestStart({
            userName: this.props.userName,
            machineCode: String(this.props.params.IMEI ?? null),
            type,
            page,
          }),
      }),
  );
  override state: State = { currentTab: this.initialPage, isEnableEdit: false, selectedIds: [] };

  override render() {
    return (
      <Page
        bar={
          <NavBar
            title="拍照查酒记录"
            leftPress={this.props.navigation.goBack}
            customRightView={this.renderEditButton}
          />
        }
        backgroundColor={CommonStyle.bggray}
        footer={
          this.state.isEnableEdit && (
            <EditBar
              selectedCount={this.selectedInTab().length}
              isAllSelected={this.isAllSelected()}
              onSelectAll={this.selectAll}
              onDelete={this.confirmDelete}
            />
          )
        }
      >
        <TabView
          initialPage={this.initialPage}
          renderTabBar={bar => <CartTabBar {...bar} />}
          onChangeTab={({ i }) => this.onChangeTab(i)}
        >
          {tabs.map(({ label }, index) => (
            <TabPage key={label} tabLabel={label}>
              <PagedList
                loader={this.loaders[index]!}
                extraData={this.state}
                renderItem={this.renderRecord}
                renderFooter={({ showFoot }, retry) => <ListFooter showFoot={showFoot} refreshData={retry} />}
              />
            </TabPage>
          ))}
        </TabView>
      </Page>
    );
  }

  private renderEditButton = () => (
    <TextButton
      text={this.state.isEnableEdit ? '完成' : '编辑'}
      style={styles.editText}
      containerStyle={styles.edit}
      onPress={() => this.setState({ isEnableEdit: !this.state.isEnableEdit })}
    />
  );

  private renderRecord = ({ item }: { item: WineLabelRecord }) => (
    <WineLabelSearchRecordItem
      item={item}
      isEnableEdit={this.state.isEnableEdit}
      itemIsSelected={this.state.selectedIds.includes(item.WineGuidID)}
      onSelect={({ WineGuidID }) => this.select([WineGuidID], !this.state.selectedIds.includes(WineGuidID))}
      onOpen={this.itemJump}
    />
  );

  override doSomeThingBeforeDidMount() {
    this.onChangeTab(this.initialPage);
    if (osIsIos && this.props.params.checkIsOpenNotificationFlag) this.adviseNotifications();
  }

  private onChangeTab(currentTab: number) {
    this.setState({ currentTab, isEnableEdit: false });
    if (!this.visitedTabs.has(currentTab)) this.loaders[currentTab]!.reload();
    this.visitedTabs.add(currentTab);
  }

  private async adviseNotifications() {
    const isOn = await PermissionUtil.checkPermission(PermissionUtil.Permissions.Notification).catch(
      () => true,
    );
    if (isOn || !this.mounted) return;
    NoticeUtil.showDialog({
      title: '请开启澄醴阁App推送通知，\n可及时收到人工识别的酒标结果',
      confirmButtonText: '前去开启',
      cancelButtonText: '以后再说',
      backdropPressToClose: false,
      callbackConfirm: RNBridgeModuleUtil.gotoAppSetting,
    });
  }

  private itemJump = (record: WineLabelRecord) => {
    if (!isRecognised(record)) return;
    const { WineGuidID: id } = record;
    if (!record.IsRead && id)
      this.props.updateWineLabelMessageState_requestStart({
        id,
        signature: md5Signature(id, recordReadSalt),
        callBackSuccessFn: this.countUnread,
      });
    const wine = recognisedWine(record.RightUrl ?? '');
    if (wine)
      this.props.navigation.navigate('WineRecognitionResultIndex', {
        ...wine,
        noYearShowNoCheckYearItem: true,
      });
  };

  private idsInTab = () =>
    recordsOf(this.props.records, tabs[this.state.currentTab]!.type).recordList.map(
      record => record.WineGuidID,
    );

  private selectedInTab = () => this.idsInTab().filter(id => this.state.selectedIds.includes(id));

  private isAllSelected() {
    const count = this.selectedInTab().length;
    return count > 0 && count === this.idsInTab().length;
  }

  private selectAll = () => this.select(this.idsInTab(), !this.isAllSelected());

  private select(ids: string[], isSelected: boolean) {
    this.setState(({ selectedIds }) => ({
      selectedIds: [...selectedIds.filter(id => !ids.includes(id)), ...(isSelected ? ids : [])],
    }));
  }

  private confirmDelete = () => {
    const ids = this.selectedInTab();
    if (ids.length === 0) return NoticeUtil.showToast({ text: '请先勾选要删除的记录' });
    showAlert('温馨提示', '确定要删除选中记录?', [
      { text: '取消' },
      { text: '确定', onPress: () => this.delete(ids) },
    ]);
  };

  private delete(ids: string[]) {
    // The user may change tabs before the response arrives.
    const loader = this.loaders[this.state.currentTab]!;
    this.props.deleteWineLabelSearchRecord_requestStart({
      ids: ids.join(','),
      callBackSuccessFn: () => {
        this.countUnread();
        if (!this.mounted) return;
        this.select(ids, false);
        loader.reload();
        NoticeUtil.showToast({ text: '删除成功' });
      },
      callBackFailFn: this.whileMounted(text => NoticeUtil.showToast({ text: text || '删除失败，请重试' })),
    });
  }

  private countUnread = () => {
    const { userName } = this.props;
    this.props.getWineLabelSearchRecordUnReadCount_requestStart({ userName, machineCode: '', type: 1 });
  };
}

export default connect(mapState, wineLabelSearchRecordActions)(WineLabelSearchRecordList);

const styles = StyleSheet.create({
  edit: { width: 51, height: NavBar.topbarHeight, alignItems: 'center', justifyContent: 'center' },
  editText: { fontSize: 14, color: CommonStyle.black3 },
});
