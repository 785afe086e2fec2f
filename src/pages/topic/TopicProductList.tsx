import { createRef } from 'react';
import { connect } from 'react-redux';
import { AdvertsSwiper } from '@/components/media/advertSwiper/AdvertsSwiper';
import { PagedProductList } from '@/components/product/PagedProductList';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { LoadingState } from '@/components/screen/PageStates';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps, RootParams } from '@/navigation/rootParams';
import { CONTENT_DELAY_MS } from '@/pages/memberShop/contentDelay';
import { type BarState, NewRetrieval } from '@/pages/Retrieval/NewRetrieval';
import { filteredProducts } from '@/pages/Retrieval/productLoaders';
import {
  ChannelSaleProduct,
  initialRetrievalState,
  pageQuery,
  type RetrievalState,
  readTabs,
  storeOf,
} from '@/pages/Retrieval/retrievalModel';
import { TabRow } from '@/pages/Retrieval/TabRow';
import { appScreenAdvertActions } from '@/store/appScreenAdvert/actions';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { categoryActions } from '@/store/category/actions';
import { categoryRequestType, type SeriesMenuItem, seriesMenu } from '@/store/category/seriesMenu';
import { currentStore } from '@/store/currentStore';
import type { FilterOption } from '@/store/filterData/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { DropdownMenuHeader } from './DropdownMenuHeader';
import { SubSeriesStrip } from './SubSeriesStrip';

const WHITE_WINE_VARIETY = 4;
const { xianHuo, future, overSea, airport } = ChannelSaleProduct;
/** Banner codes number the shops in their own way. */
const bannerShops: Record<number, number | undefined> = {
  [xianHuo]: 1,
  [future]: 2,
  [overSea]: 3,
  [airport]: 6,
};

const firstRetrievalState = (params: RootParams['TopicProductList']): RetrievalState => {
  const given = initialRetrievalState(params.retrievalState);
  const VarietyIds = params.showWhiteWine ? WHITE_WINE_VARIETY : given.VarietyIds;
  const TopicCategoryIds = Number(params.id) || given.TopicCategoryIds;
  const shop = Number(params.productType ?? Number.NaN);
  const Type = (Number.isNaN(shop) ? given.Type : shop) || xianHuo;
  return {
    ...given,
    Type,
    VarietyIds,
    InitVarietyIds: VarietyIds,
    TopicCategoryIds,
    InitTopicCategoryIds: TopicCategoryIds,
    JiFenIds: 0,
    StoreId: storeOf(Type, params.StoreId),
    Capacity: params.retrievalState?.Capacity ?? '',
  };
};

const seriesOf = (entry: SeriesMenuItem) => Number(entry.pageParams?.['id']) || 0;

const actions = {
  getCategorysByType: categoryActions.getCategorysByType,
  getBannerAd_requestStart: appScreenAdvertActions.getBannerAd_requestStart,
};

type Props = RootPageProps<'TopicProductList'> & typeof actions;

interface State {
  showScrollView: boolean;
  adverts: AdvertItem[];
  topicCategoryId: number;
  subTopicList: FilterOption[];
  yearSelectedIndex: number;
}

/** The products of one series of a shop. */
class TopicProductList extends BasePage<Props, State> {
  override state: State = {
    showScrollView: false,
    adverts: [],
    topicCategoryId: Number(this.props.params.id) || 0,
    subTopicList: [],
    yearSelectedIndex: Number(this.props.params.yearSelectedIndex) || 0,
  };
  private readonly nav = pageNavigator(
    this.props.navigation,
    'TopicProductList/',
    this.props.params.parentPageCodeTag,
  );
  private readonly productType = Number(this.props.params.productType) || xianHuo;
  private readonly yearList = readTabs(this.props.params.yearList);
  // Fixed while the page is open; its own category request serves later visits.
  private readonly menu = seriesMenu(currentStore().getState().categoryStore, this.productType);
  private readonly newRetrieval = createRef<NewRetrieval>();
  private retrievalState = firstRetrievalState(this.props.params);
  private readonly products = filteredProducts(pageIndex =>
    pageQuery(pageIndex, this.retrievalState, this.yearList[this.state.yearSelectedIndex]),
  );
  private bannerRequestId = 0;

  override render() {
    const { navigation, params } = this.props;
    const { showScrollView, adverts, topicCategoryId, subTopicList, yearSelectedIndex } = this.state;
    const { StoreId } = this.retrievalState;
    return (
      <Page bar={null} backgroundColor={CommonStyle.bggray}>
        <DropdownMenuHeader
          entries={this.menu}
          selectedIndex={Math.max(0, this.menu.map(seriesOf).indexOf(Number(params.id)))}
          showWhiteWine={!!params.showWhiteWine}
          onSelectMenu={this.onNewSelectMenu}
          onBack={navigation.goBack}
          onSearch={() => navigation.navigate('Search', { productType: this.productType, StoreId })}
        >
          <TabRow
            guard="main"
            tabs={this.yearList}
            selectedIndex={yearSelectedIndex}
            onSelect={this.selectYear}
          />
          <SubSeriesStrip entries={subTopicList} selectedId={topicCategoryId} onSelect={this.selectSeries} />
          <NewRetrieval
            ref={this.newRetrieval}
            retrievalInitState={this.retrievalState}
            newRetrievalHadChanged={this.NewRetrievalCallback}
            year={this.yearList[yearSelectedIndex]}
            setSubTopicList={this.setSubTopicList}
          />
          {showScrollView ? (
            <PagedProductList
              loader={this.products}
              numColumns={1}
              customNavigate={this.nav.navigate}
              StoreId={StoreId}
              showNoDataTip
              header={
                adverts.length > 0 ? (
                  <AdvertsSwiper data={adverts} customNavigate={this.nav.navigate} />
                ) : null
              }
            />
          ) : (
            <LoadingState />
          )}
        </DropdownMenuHeader>
      </Page>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.after(CONTENT_DELAY_MS, () => this.setState({ showScrollView: true }, this.products.reload));
    this.props.getCategorysByType({ type: categoryRequestType(this.productType) });
    this.getBannerAd(this.state.topicCategoryId);
  }

  private getBannerAd(seriesId: number) {
    const id = ++this.bannerRequestId;
    if (seriesId === 0) return this.setState({ adverts: [] });
    this.props.getBannerAd_requestStart({
      code: `XLPATHPIC_${seriesId}_${bannerShops[this.productType] ?? 1}`,
      callBackSuccessFn: adverts => id === this.bannerRequestId && this.setState({ adverts }),
    });
  }

  private onNewSelectMenu = (entry: SeriesMenuItem) => {
    this.setState({ subTopicList: [] });
    this.selectSeries(seriesOf(entry));
    this.getBannerAd(seriesOf(entry));
  };

  /** The bar clears its filter and calls back, which reloads the list. */
  private selectSeries = (topicCategoryId: number) => {
    this.setState({ topicCategoryId });
    this.newRetrieval.current?.updataTopicCategoryIds(topicCategoryId);
  };

  /** A series without sub-series of its own keeps the strip, so that its siblings stay in reach. */
  private setSubTopicList = (subSeries: FilterOption[]) => {
    if (subSeries.length === 0) return;
    this.setState(({ topicCategoryId }) => ({
      subTopicList: [{ Id: topicCategoryId, Name: '全部' }, ...subSeries.filter(Boolean)],
    }));
  };

  private selectYear = (yearSelectedIndex: number) =>
    this.setState({ yearSelectedIndex }, this.products.reload);

  private NewRetrievalCallback = (bar: BarState) => {
    this.retrievalState = { ...this.retrievalState, ...bar };
    this.products.reload();
  };
}

export default connect(null, actions)(TopicProductList);
