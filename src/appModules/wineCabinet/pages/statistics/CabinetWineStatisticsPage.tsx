import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import { ListFooter } from '@/components/screen/ListFooter';
import { Page } from '@/components/screen/Page';
import { PagedList } from '@/components/screen/PagedList';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { DeviceInfo } from '@/constants/DeviceInfo';
import type { Id } from '@/store/api/params';
import type { RootState } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { BottleCountRow } from '../../components/wineList/BottleCountRow';
import { Colors } from '../../constants/CabinetColors';
import type { CabinetPageProps } from '../../params';
import type { CabinetWineStatisticsItem as Wine } from '../../store/api/records';
import { BindCabinetActions } from '../../store/bindCabinet/actions';
import { ALL_CABINETS, choiceAfterTap } from './cabinetChoice';

const mapState = (state: RootState) => ({
  cabinetList: state.WineCabinetRootStore.BindCabinetStore.cabinetList,
});

const selectStatistics = ({ WineCabinetRootStore: { BindCabinetStore: slice } }: RootState) => ({
  items: slice.cabinetWineStatisticsList,
  showFoot: slice.cabinetWineStatisticsShowFoot,
  pageNo: slice.cabinetWineStatisticsPageNo,
});

type Props = CabinetPageProps<'CabinetWineStatisticsPage'> &
  ReturnType<typeof mapState> &
  typeof BindCabinetActions;
type Stock = NonNullable<Wine['cabinetList']>[number];

interface State {
  /** False while the page slides in. */
  showScrollView: boolean;
  selectedCabinetIds: Id[];
  openWine?: Wine;
}

/** Counts the user's wines over the chosen cabinets. */
class CabinetWineStatisticsPage extends AndroidBackComponent<Props, State> {
  private readonly cabinets = this.props.cabinetList;
  private readonly chips =
    this.cabinets.length > 1 ? [{ id: ALL_CABINETS, name: '不限' }, ...this.cabinets] : this.cabinets;
  override state: State = {
    showScrollView: false,
    selectedCabinetIds: this.chips.slice(0, 1).map(({ id }) => id),
  };
  private readonly wines = new SliceLoader({
    select: selectStatistics,
    reset: this.props.resetCabinetWineStatisticsList,
    request: pageIndex => {
      const chosen = this.state.selectedCabinetIds;
      const ids = chosen.includes(ALL_CABINETS) ? this.cabinets.map(({ id }) => id) : chosen;
      this.props.getCabinetWineStatisticsListStart({ cabientIds: ids.join(','), pageIndex });
    },
  });

  override render() {
    const status = this.state.showScrollView ? 'ready' : 'loading';
    return (
      <Page
        title="酒款统计"
        backgroundColor={CommonStyle.bggray}
        status={this.cabinets.length > 0 ? status : 'empty'}
        emptyText="暂无酒柜"
      >
        <PagedList
          loader={this.wines}
          extraData={this.state.openWine}
          pullToRefresh={false}
          onEndReachedThreshold={0.8}
          ListHeaderComponent={this.renderChooser()}
          renderItem={this.renderWine}
          renderFooter={({ showFoot }) => (
            <ListFooter showFoot={showFoot} showNoDataTip refreshData={this.wines.reload} />
          )}
        />
      </Page>
    );
  }

  private renderChooser() {
    return (
      <>
        <View style={styles.chips}>
          {this.chips.map(({ id, name }) => {
            const isChosen = this.state.selectedCabinetIds.includes(id);
            return (
              <Button
                key={id}
                role="checkbox"
                aria-checked={isChosen}
                guard="main"
                style={[styles.chip, isChosen && styles.chosenChip]}
                onPress={() => this.choose(id)}
              >
                <Text style={[styles.chipText, isChosen && styles.chosenText]} numberOfLines={1}>
                  {name}
                </Text>
              </Button>
            );
          })}
        </View>
        <Text style={styles.caption}>已选酒柜酒款统计</Text>
      </>
    );
  }

  private renderWine = ({ item }: { item: Wine }) => {
    const stocks = item.cabinetList ?? [];
    const unfolds = stocks.length > 1;
    const isOpen = item === this.state.openWine;
    const onPress = () => {
      if (unfolds) this.setState({ openWine: isOpen ? undefined : item });
      else if (stocks[0]) this.showWine(item, stocks[0]);
    };
    return (
      <>
        <BottleCountRow
          name={item.name}
          count={item.wineNum}
          isOpen={unfolds ? isOpen : undefined}
          color={Colors.black3}
          style={styles.wine}
          onPress={onPress}
        />
        {isOpen &&
          stocks.map((stock, index) => (
            <BottleCountRow
              key={index}
              name={stock.title}
              count={stock.wineNum}
              color={Colors.gray6}
              style={styles.stock}
              onPress={() => this.showWine(item, stock)}
            />
          ))}
      </>
    );
  };

  override doSomeThingBeforeDidMount() {
    if (this.cabinets.length > 0)
      this.after(500, () => this.setState({ showScrollView: true }, this.wines.reload));
  }

  private choose(id: Id) {
    const selectedCabinetIds = choiceAfterTap(this.state.selectedCabinetIds, id);
    if (selectedCabinetIds !== this.state.selectedCabinetIds)
      this.setState({ selectedCabinetIds }, this.wines.reload);
  }

  private showWine({ productId, type, name, nameEn }: Wine, { cabinetId, title, cabinetCode }: Stock) {
    this.props.saveCurrentCabinet({ id: cabinetId, name: title, code: cabinetCode });
    if (!productId) return NoticeUtil.showToast({ text: '暂无信息酒款', duration: 2000 });
    this.props.navigation.navigate('CabinetProductInfo', { productId, type: type ?? 0, name, nameEn });
  }
}

export default connect(mapState, BindCabinetActions)(CabinetWineStatisticsPage);

const CHIP_WIDTH = Math.floor((DeviceInfo.WINDOW_WIDTH - 75) / 4);

const styles = StyleSheet.create({
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: 15, padding: 15, backgroundColor: Colors.white },
  chip: {
    width: CHIP_WIDTH,
    height: CHIP_WIDTH * 0.4,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.grayD,
  },
  chosenChip: { borderColor: Colors.bgred },
  chipText: { fontSize: 12 },
  chosenText: { color: Colors.bgred },
  caption: { paddingHorizontal: 15, paddingVertical: 12, fontSize: 13, color: Colors.gray9 },
  wine: {
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.grayE6,
    backgroundColor: Colors.white,
  },
  stock: { height: 40, paddingLeft: 30, backgroundColor: Colors.bgf1 },
});
