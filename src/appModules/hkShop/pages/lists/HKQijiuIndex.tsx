import { createRef } from 'react';
import { Dimensions, StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { SliceLoader } from '@/components/screen/SliceLoader';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Picture } from '@/components/ui/Picture';
import { TextButton } from '@/components/ui/TextButton';
import { DeviceEvents } from '@/constants/events';
import type { RootState } from '@/store/selectors';
import { checkYearData, type Vintage } from '../../data/checkYearData';
import { ColorInfo, HKPage, HkAndroidBackComponent, Retrieval, SaleProductType } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import {
  futureTopicIconDataActionStartCreate,
  requstFutureHomeProductsListDataActionResetCreate,
  requstFutureHomeProductsListDataActionStartCreate,
} from '../../store/home/actions';
import { listOf } from '../../store/kit/listOf';
import { ProductGrid } from './ProductGrid';
import { defaultSort, PAGE_SIZE, type SortState, sortParams } from './productLoaders';
import { TOPIC_ROW_HEIGHT, TopicIconRow } from './TopicIconRow';
import { YearSheet } from './YearSheet';

const { FUTURE } = SaleProductType;
const capacities = ['750ml', '1.5L', '3L', '6L'];

const selectProducts = (state: RootState) => listOf(state.hkRootStore.futureHomeProductsListDataStore);

const connector = connect(
  ({ hkRootStore }: RootState) => ({
    topics: hkRootStore.futureTopicIconDataStore.ResultData,
    topPicture: hkRootStore.futureHomeProductsListDataStore.FuturePageTopPic,
  }),
  {
    futureTopicIconDataActionStartCreate,
    requstFutureHomeProductsListDataActionResetCreate,
    requstFutureHomeProductsListDataActionStartCreate,
  },
);

interface State extends SortState {
  /** Empty when the route names a size without a tab: then all sizes are listed. */
  productCapacity: string;
  checkedYear: Partial<Vintage>;
}

/** Bordeaux futures. */
class HKQijiuIndex extends HkAndroidBackComponent<
  HKPageProps<'HKQijiuIndex'> & ConnectedProps<typeof connector>,
  State
> {
  override state: State = {
    ...defaultSort,
    productCapacity:
      capacities.find(size => size === (this.props.params.productCapacity || capacities[0])) ?? '',
    checkedYear: checkYearData.ResultData[0] ?? {},
  };
  /** The server replaces the top picture under the same address. */
  private readonly openedAt = Date.now();
  private readonly yearSheet = createRef<ModalBoxHandle>();
  private readonly products = new SliceLoader({
    select: selectProducts,
    reset: () => this.props.requstFutureHomeProductsListDataActionResetCreate(),
    request: pageIndex =>
      this.props.requstFutureHomeProductsListDataActionStartCreate({
        ...sortParams(this.state),
        productCapacity: this.state.productCapacity,
        saleProductType: [FUTURE],
        year: this.state.checkedYear.searchData,
        pageIndex,
        pageSize: PAGE_SIZE,
      }),
  });

  override render() {
    const { topics, topPicture, navigation, screenProps } = this.props;
    const { Sort, Direction, productCapacity, checkedYear } = this.state;
    const { reload } = this.products;
    const pictureHeight = (Dimensions.get('window').width * 7) / 15;
    const bar = (
      <Retrieval
        {...{ Sort, Direction, checkedYear }}
        showRating
        showCheckYear
        showCheckYearModal={() => this.yearSheet.current?.open()}
        onRetrievalChange={(Sort, Direction) => this.setState({ Sort, Direction }, reload)}
      />
    );
    const header = (
      <>
        <Picture source={`${topPicture}?v=${this.openedAt}`} style={{ height: pictureHeight }} />
        <TopicIconRow
          topics={topics}
          onPressTopic={topicCategory =>
            navigation.navigate('FutureWineList', { saleProductType: FUTURE, topicCategory, checkedYear })
          }
        />
        {!!productCapacity && (
          <CapacityTabs
            selected={productCapacity}
            onSelect={productCapacity => this.setState({ productCapacity }, reload)}
          />
        )}
        <View style={styles.bar}>{bar}</View>
      </>
    );
    return (
      <HKPage
        title="波尔多期酒"
        onBack={() => this.onBack()}
        headerRight={{ type: 'RightSearchButton', guard: 'hk', onPress: this.openSearch }}
        overlay={
          <YearSheet
            sheet={this.yearSheet}
            checkedYear={checkedYear}
            onChange={checkedYear => this.setState({ checkedYear }, reload)}
          />
        }
      >
        <ProductGrid
          loader={this.products}
          navigation={navigation}
          homeNavigation={screenProps.homeNavigation}
          onEndReachedThreshold={0.1}
          header={header}
          floating={{ bar, offset: pictureHeight + (topics.length ? TOPIC_ROW_HEIGHT : 0) }}
        />
      </HKPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.props.futureTopicIconDataActionStartCreate();
    this.listen(DeviceEvents.serverDataDiscarded, () => this.props.futureTopicIconDataActionStartCreate());
    this.products.reload();
  }

  private openSearch = () =>
    this.props.navigation.navigate('Search', {
      showProductList: false,
      checkedFilterData: { Channel: [FUTURE] },
    });
}

const CapacityTabs = ({ selected, onSelect }: { selected: string; onSelect: (capacity: string) => void }) => (
  <View style={styles.tabs}>
    {capacities.map(capacity => (
      <TextButton
        key={capacity}
        text={capacity}
        containerStyle={[styles.tab, capacity === selected && styles.selectedTab]}
        style={[styles.tabText, capacity === selected && styles.selectedText]}
        guard="main"
        onPress={() => onSelect(capacity)}
      />
    ))}
  </View>
);

const styles = StyleSheet.create({
  bar: { marginTop: 1 },
  tabs: {
    height: 44,
    marginTop: 6,
    flexDirection: 'row',
    justifyContent: 'space-around',
    backgroundColor: ColorInfo.white,
  },
  tab: {
    minWidth: 60,
    alignItems: 'center',
    justifyContent: 'center',
    borderBottomWidth: 2,
    borderBottomColor: ColorInfo.transparent,
  },
  selectedTab: { borderBottomColor: ColorInfo.bgred },
  tabText: { fontSize: 16, color: ColorInfo.black3 },
  selectedText: { fontWeight: 'bold', color: ColorInfo.bgred },
});

export default connector(HKQijiuIndex);
