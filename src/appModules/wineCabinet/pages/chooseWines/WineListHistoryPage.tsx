import { StyleSheet } from 'react-native';
import { connect } from 'react-redux';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { PagedList } from '@/components/screen/PagedList';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { RootState } from '@/store/selectors';
import { CabinetPage } from '../../components/cabinetComponents';
import { renderDarkFooter } from '../../components/wineList/DarkListFooter';
import { RowSeparator } from '../../components/wineList/RequestStateList';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetPageProps } from '../../params';
import type { ChooseWineRecord } from '../../store/api/records';
import { WineListActions } from '../../store/wineList/actions';

const selectHistory = (state: RootState) => {
  const { ListData, ShowFoot, PageNo } = state.WineCabinetRootStore.WineListHistoryStore;
  return { items: ListData, showFoot: ShowFoot, pageNo: PageNo };
};

/** The choose-wine lists that have been sent to the current cabinet. */
class WineListHistoryPage extends AndroidBackComponent<
  CabinetPageProps<'WineListHistoryPage'> & typeof WineListActions
> {
  private readonly history = new SliceLoader({
    select: selectHistory,
    reset: this.props.GetHistoryListData_Reset,
    request: pageIndex => this.props.GetHistoryListData_RequestStart({ pageIndex }),
  });

  override render() {
    return (
      <CabinetPage title="历史选酒单">
        <PagedList
          loader={this.history}
          pullToRefresh={false}
          renderItem={this.renderRecord}
          renderFooter={renderDarkFooter}
          ItemSeparatorComponent={RowSeparator}
        />
      </CabinetPage>
    );
  }

  private renderRecord = ({ item }: { item: ChooseWineRecord }) => (
    <Button
      guard="main"
      style={styles.row}
      onPress={() => this.props.navigation.navigate('WineListHistoryDetailPage', { item })}
    >
      <Text style={styles.title} numberOfLines={1}>
        {item.title || '选酒单'}
      </Text>
      <Text style={styles.time}>{item.createTime}</Text>
      <Iconfont name="icon-arrow-right" size={14} color={Colors.gray78} />
    </Button>
  );

  override doSomeThingBeforeDidMount() {
    this.history.reload();
  }
}

export default connect(null, WineListActions)(WineListHistoryPage);

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 15,
    backgroundColor: Colors.balck15,
  },
  title: { flex: 1, fontSize: 15, color: Colors.whiteD1 },
  time: { fontSize: 13, color: Colors.gray78 },
});
