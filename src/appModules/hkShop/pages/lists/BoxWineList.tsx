import { Dimensions, StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { DeviceEvents } from '@/constants/events';
import { screen } from '@/platform/screen';
import type { RootState } from '@/store/selectors';
import {
  HeaderSizeValue,
  HKPage,
  HkAndroidBackComponent,
  RETRIEVAL_HEIGHT,
  Retrieval,
  SaleProductType,
  sortTypes,
} from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import {
  boxTopicIconDataActionStartCreate,
  requstBoxHomeProductsListDataActionStartCreate,
} from '../../store/home/actions';
import { getSpellSaleProductListStart } from '../../store/spellSale/actions';
import { ProductGrid } from './ProductGrid';
import { defaultSort, ownProductsLoader, type SortState, sortParams } from './productLoaders';
import { TOPIC_ROW_HEIGHT, TopicIconRow } from './TopicIconRow';

const { FCL } = SaleProductType;

const connector = connect(
  (state: RootState) => ({ topics: state.hkRootStore.boxTopicIconDataStore.ResultData }),
  {
    boxTopicIconDataActionStartCreate,
    requstBoxHomeProductsListDataActionStartCreate,
    getSpellSaleProductListStart,
  },
);

type State = SortState & { checkSpellSale: boolean };

/** Bordeaux direct purchase, or with `spellSaleInfoVisible` its group buys. */
class BoxWineList extends HkAndroidBackComponent<
  HKPageProps<'BoxWineList'> & ConnectedProps<typeof connector>,
  State
> {
  override state: State = { ...defaultSort, checkSpellSale: false };
  private readonly spellSaleInfoVisible = !!this.props.params.spellSaleInfoVisible;
  private readonly products = ownProductsLoader((page, ...callbacks) => {
    const common = { ...page, ...sortParams(this.state) };
    if (this.spellSaleInfoVisible)
      this.props.getSpellSaleProductListStart({ ...common, spell: this.state.checkSpellSale }, ...callbacks);
    else
      this.props.requstBoxHomeProductsListDataActionStartCreate(
        { ...common, saleProductType: [FCL] },
        ...callbacks,
      );
  });

  override render() {
    const { topics, navigation, screenProps } = this.props;
    const barsHeight = screen.statusBarHeight + HeaderSizeValue.headerHeight + 1 + RETRIEVAL_HEIGHT;
    return (
      <HKPage
        title={this.spellSaleInfoVisible ? '整箱拼购' : '波尔多直购'}
        onBack={() => this.onBack()}
        headerRight={{ type: 'RightSearchButton', guard: 'hk', onPress: this.openSearch }}
      >
        <ProductGrid
          loader={this.products}
          navigation={navigation}
          homeNavigation={screenProps.homeNavigation}
          onEndReachedThreshold={0.1}
          header={
            <>
              <TopicIconRow topics={topics} onPressTopic={this.openTopic} />
              <View style={styles.bar}>{this.renderBar({ showYear: true })}</View>
            </>
          }
          floating={{
            bar: this.renderBar({ showYear: false }),
            offset: (topics.length ? TOPIC_ROW_HEIGHT : 0) + 1,
          }}
          shortListFooterHeight={Dimensions.get('window').height - barsHeight}
        />
      </HKPage>
    );
  }

  private renderBar({ showYear }: { showYear: boolean }) {
    return (
      <Retrieval
        {...this.state}
        showRating
        showYear={showYear}
        onRetrievalChange={this.onRetrievalChange}
        onSortBySpellSale={this.spellSaleInfoVisible ? this.onSortBySpellSale : null}
      />
    );
  }

  override doSomeThingBeforeDidMount() {
    this.props.boxTopicIconDataActionStartCreate();
    this.listen(DeviceEvents.serverDataDiscarded, () => this.props.boxTopicIconDataActionStartCreate());
    this.products.reload();
  }

  private onRetrievalChange = (Sort: string, Direction?: string) =>
    this.setState(
      { Sort, Direction, checkSpellSale: this.state.checkSpellSale && Sort !== sortTypes.sortType },
      this.products.reload,
    );

  private onSortBySpellSale = (checkSpellSale: boolean) =>
    this.setState({ checkSpellSale }, this.products.reload);

  private openTopic = (topicCategory?: number) =>
    this.props.navigation.navigate('FutureWineList', {
      saleProductType: FCL,
      topicCategory,
      spellSaleInfoVisible: this.spellSaleInfoVisible,
    });

  private openSearch = () =>
    this.props.navigation.navigate('Search', {
      showProductList: false,
      checkedFilterData: { Channel: [FCL] },
    });
}

const styles = StyleSheet.create({ bar: { marginTop: 1 } });

export default connector(BoxWineList);
