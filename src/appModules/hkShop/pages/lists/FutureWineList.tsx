import { createRef } from 'react';
import { type ConnectedProps, connect } from 'react-redux';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import type { RootState } from '@/store/selectors';
import type { Vintage } from '../../data/checkYearData';
import { AndroidBackComponent, HKPage, Retrieval, sortTypes } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import type { ConditionValue } from '../../store/filter/types';
import {
  requstSeriesProductsActionStartCreate,
  topicListTopicIconDataActionStartCreate,
} from '../../store/productList/actions';
import { getSpellSaleProductListStart } from '../../store/spellSale/actions';
import { ProductGrid } from './ProductGrid';
import { defaultSort, ownProductsLoader, type SortState, sortParams } from './productLoaders';
import { SeriesPage } from './SeriesPage';
import { YearSheet } from './YearSheet';

const connector = connect(
  (state: RootState) => ({ topics: state.hkRootStore.topicListTopicIconDataStore.ResultData }),
  {
    topicListTopicIconDataActionStartCreate,
    requstSeriesProductsActionStartCreate,
    getSpellSaleProductListStart,
  },
);

interface State extends SortState {
  TopicCategorys: ConditionValue[];
  checkedYear: Partial<Vintage>;
  checkSpellSale: boolean;
}

/** The series list of futures, of direct purchase, and of its group buys. */
class FutureWineList extends AndroidBackComponent<
  HKPageProps<'FutureWineList'> & ConnectedProps<typeof connector>,
  State
> {
  override state: State = {
    Sort: this.props.params.sortTypes ?? defaultSort.Sort,
    Direction: this.props.params.sortDirection ?? defaultSort.Direction,
    TopicCategorys: this.props.params.topicCategory ? [this.props.params.topicCategory] : [],
    checkedYear: this.props.params.checkedYear ?? {},
    checkSpellSale: false,
  };
  private readonly yearSheet = createRef<ModalBoxHandle>();
  private readonly products = ownProductsLoader((page, ...callbacks) => {
    const { saleProductType, spellSaleInfoVisible } = this.props.params;
    const { TopicCategorys, checkedYear, checkSpellSale } = this.state;
    const common = {
      ...page,
      ...sortParams(this.state),
      topicCategory: TopicCategorys.length ? TopicCategorys : null,
    };
    if (spellSaleInfoVisible)
      this.props.getSpellSaleProductListStart({ ...common, spell: checkSpellSale }, ...callbacks);
    else
      this.props.requstSeriesProductsActionStartCreate(
        { ...common, saleProductType: [saleProductType], year: checkedYear.searchData },
        ...callbacks,
      );
  });

  override render() {
    const { topics, params, navigation, screenProps } = this.props;
    const { Sort, Direction, TopicCategorys, checkedYear, checkSpellSale } = this.state;
    const { reload } = this.products;
    if (!params.saleProductType) return <HKPage title="全部系列" status="failed" />;
    return (
      <SeriesPage
        channel={params.saleProductType}
        topics={topics}
        chosen={TopicCategorys}
        onChoose={TopicCategorys => this.setState({ TopicCategorys }, reload)}
        onBack={() => this.onBack()}
        overlay={
          <YearSheet
            sheet={this.yearSheet}
            checkedYear={checkedYear}
            onChange={checkedYear => this.setState({ checkedYear }, reload)}
          />
        }
      >
        <Retrieval
          {...{ Sort, Direction, checkedYear, checkSpellSale }}
          showRating
          showCheckYear
          showCheckYearModal={() => this.yearSheet.current?.open()}
          onRetrievalChange={this.onRetrievalChange}
          onSortBySpellSale={
            params.spellSaleInfoVisible ? checkSpellSale => this.setState({ checkSpellSale }, reload) : null
          }
        />
        <ProductGrid
          loader={this.products}
          navigation={navigation}
          homeNavigation={screenProps.homeNavigation}
          onEndReachedThreshold={0.1}
        />
      </SeriesPage>
    );
  }

  override doSomeThingBeforeDidMount() {
    const { saleProductType } = this.props.params;
    if (!saleProductType) return;
    this.props.topicListTopicIconDataActionStartCreate(saleProductType);
    this.products.reload();
  }

  private onRetrievalChange = (Sort: string, Direction?: string) =>
    this.setState(
      { Sort, Direction, checkSpellSale: this.state.checkSpellSale && Sort !== sortTypes.sortType },
      this.products.reload,
    );
}

export default connector(FutureWineList);
