/*
 * Draws the futures shop: adverts, channels, a recommended column, capacity and year tabs and a
 * filter bar, all as the header of a paged product list. `load` requests the adverts and the first
 * screen; the first screen brings the tabs whose values go into the product query, so the list is
 * loaded only after it. A new year reloads the list directly, and a new capacity does so by way of
 * the filter bar. The chosen tabs are React state, while the filter is an instance field.
 */
import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { AdvertsSwiper } from '@/components/media/advertSwiper/AdvertsSwiper';
import { PagedProductList } from '@/components/product/PagedProductList';
import { BasePage } from '@/components/screen/BasePage';
import type { PageStatus } from '@/components/screen/Page';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { DeviceEvents } from '@/constants/events';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { type BarState, NewRetrieval } from '@/pages/Retrieval/NewRetrieval';
import { selectProducts } from '@/pages/Retrieval/productLoaders';
import {
  ChannelSaleProduct,
  initialRetrievalState,
  pageQuery,
  readTabs,
  type ValueTab,
} from '@/pages/Retrieval/retrievalModel';
import { TabRow } from '@/pages/Retrieval/TabRow';
import { accountIndexActions } from '@/store/accountIndex/actions';
import { appScreenAdvertActions } from '@/store/appScreenAdvert/actions';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { memberShopIndexPageActions } from '@/store/memberShopIndexPage/actions';
import type { RecommendColumnRecord, ShopFirstScreenData } from '@/store/memberShopIndexPage/records';
import { newExpectShopIndexPageActions } from '@/store/newExpectShopIndexPage/actions';
import { decodeText } from '@/utils/decodeText';
import { eventBus } from '@/utils/eventBus';
import { CategoryPanel } from './CategoryPanel';
import { CONTENT_DELAY_MS } from './contentDelay';
import { RecommendColumn } from './RecommendColumn';
import { ShopFrame } from './ShopFrame';

const productType = ChannelSaleProduct.future;
const select = selectProducts(state => state.newExpectShopIndexPageProductListStore);
const actions = {
  ...newExpectShopIndexPageActions,
  firstScreen_requestStart: memberShopIndexPageActions.firstScreen_requestStart,
  getBannerAd_requestStart: appScreenAdvertActions.getBannerAd_requestStart,
  addMainlandShopApiHeader: accountIndexActions.addMainlandShopApiHeader,
};

type Props = RootPageProps<'ExpectShopInex'> & typeof actions;

/**
 * Until the first screen arrives both tab lists are empty, so looking up the selected tab gives
 * undefined.
 */
interface State {
  status: PageStatus;
  adverts?: AdvertItem[];
  recommendColumnData?: RecommendColumnRecord[];
  yearList: ValueTab[];
  yearSelectedIndex: number;
  capacities: ValueTab[];
  capacityIndex: number;
}

/** The futures shop. Links name it with this spelling. */
class ExpectShopInex extends BasePage<Props, State> {
  override state: State = {
    status: 'loading',
    yearList: [],
    yearSelectedIndex: 0,
    capacities: [],
    capacityIndex: 0,
  };
  private readonly nav = pageNavigator(
    this.props.navigation,
    'ExpectShopInex/',
    this.props.params.parentPageCodeTag,
  );
  /**
   * Lets `selectCapacity` reach the filter bar. It is null while the bar isn't drawn, which is the
   * case as long as there are no capacities.
   */
  private readonly newRetrieval = createRef<NewRetrieval>();
  /**
   * Not React state: a change takes effect at once and redraws nothing by itself. It is replaced
   * by a new object each time, never altered in place.
   */
  private retrievalState = initialRetrievalState({ Type: productType });
  private readonly products = new SliceLoader({
    select,
    reset: this.props.productList_reset,
    // Reads the year and the filter at the moment of each request, so one loader serves every
    // selection. In return, a new selection has to be in place before `reload` is called.
    request: pageIndex => {
      const { yearList, yearSelectedIndex } = this.state;
      this.props.productList_requestStart(
        pageQuery(pageIndex, this.retrievalState, yearList[yearSelectedIndex]),
      );
    },
  });

  override render() {
    const { navigation, params } = this.props;
    const { status, yearList, yearSelectedIndex, capacities, capacityIndex } = this.state;
    // Shared by the frame's head and the category panel. The years and the chosen index travel on
    // as default params for the pages opened from there.
    const shop = {
      productType,
      customNavigate: this.nav.navigate,
      defaultParams: { yearList, yearSelectedIndex },
    };
    // The title comes from the link and is decoded before display; a missing or empty one falls
    // back to the default.
    const navLeftText = decodeText(String(params.title || '波尔多期酒'));
    return (
      <ShopFrame
        head={{ ...shop, navLeftText, onBack: navigation.goBack }}
        status={status}
        onRetry={this.load}
      >
        <PagedProductList
          loader={this.products}
          numColumns={2}
          customNavigate={shop.customNavigate}
          keepsHeaderInPlace
          header={
            <View style={styles.header}>
              <AdvertsSwiper data={this.state.adverts} customNavigate={shop.customNavigate} />
              <CategoryPanel {...shop} />
              <RecommendColumn data={this.state.recommendColumnData} customNavigate={shop.customNavigate} />
              {capacities.length > 1 && (
                <TabRow
                  isLarge
                  tabs={capacities}
                  selectedIndex={capacityIndex}
                  onSelect={this.selectCapacity}
                />
              )}
              <TabRow
                isLarge
                guard="main"
                tabs={yearList}
                selectedIndex={yearSelectedIndex}
                onSelect={this.selectYear}
              />
              {capacities.length > 0 && (
                <NewRetrieval
                  ref={this.newRetrieval}
                  retrievalInitState={this.retrievalState}
                  newRetrievalHadChanged={this.NewRetrievalCallback}
                  year={yearList[yearSelectedIndex]}
                />
              )}
            </View>
          }
        />
      </ShopFrame>
    );
  }

  override doSomeThingBeforeDidMount() {
    // It comes from a link, and an invalid header value would break every later request.
    const sc = String(this.props.params.sc ?? '');
    // Accepts one or more visible ASCII characters, from `!` to `~`. An empty value, a space, a
    // line break or a Chinese character makes the test fail, and no header is added. This comes
    // before `load`, ahead of the page's own requests.
    if (/^[!-~]+$/.test(sc)) this.props.addMainlandShopApiHeader('sc', sc);
    this.load();
  }

  /**
   * Also serves as the retry handler, so it sets the status back to loading. The page's status
   * depends on the first screen alone: the advert request has no failure callback and only fills
   * in its block.
   */
  private load = () => {
    const { bncode, cty } = this.props.params;
    this.setState({ status: 'loading' });
    this.props.getBannerAd_requestStart({
      code: bncode || 'MQJBANNER',
      callBackSuccessFn: adverts => this.setState({ adverts }),
    });
    this.props.firstScreen_requestStart({
      type: productType,
      cty,
      callBackSuccessFn: this.whileMounted(this.showFirstScreen),
      callBackFailFn: () => this.setState({ status: 'failed' }),
    });
  };

  /**
   * The server may preselect a capacity. With tab values of 750 and 1500 and an index of 1, the
   * filter starts with '1500'; without an index the first tab is used, and without a tab the
   * capacity is an empty text. The filter is set before the tabs are drawn, because the bar takes
   * it as its initial state.
   */
  private showFirstScreen = (firstScreen: ShopFirstScreenData) => {
    const capacities = readTabs(firstScreen.ExpectTabList);
    const capacityIndex = firstScreen.SelectExpectTabIndex ?? 0;
    this.retrievalState = {
      ...this.retrievalState,
      Capacity: String(capacities[capacityIndex]?.value ?? ''),
    };
    this.setState({
      recommendColumnData: firstScreen.RecommendColumn,
      yearList: readTabs(firstScreen.ExpectYearList),
      capacities,
      capacityIndex,
    });
    // The status stays loading during the delay. `reload` runs as the callback of `setState`, once
    // the ready state has been applied and the years are in place for the query.
    this.after(CONTENT_DELAY_MS, () => {
      this.setState({ status: 'ready' }, this.products.reload);
      eventBus.emit(DeviceEvents.ShowGuideModalByPageCode, {
        pageCode: 'App_FutureShop_Home',
        pageData: null,
      });
    });
  };

  /**
   * `setState` may apply later, so `reload` waits for its callback; called straight after, it
   * could still query the previous year.
   */
  private selectYear = (yearSelectedIndex: number) =>
    this.setState({ yearSelectedIndex }, this.products.reload);

  /** The bar clears its filter and calls back, which reloads the list. */
  private selectCapacity = (capacityIndex: number) => {
    // Only moves the highlight. The value for the bar is looked up with the argument, since
    // `this.state.capacityIndex` may still be the old one here.
    this.setState({ capacityIndex });
    this.newRetrieval.current?.updataCapacity(String(this.state.capacities[capacityIndex]?.value ?? ''));
  };

  /**
   * The bar's fields replace those of the same name, and the others, such as `Type`, are kept
   * unless the bar sends them. Since the filter isn't React state, the reload can follow at once.
   */
  private NewRetrievalCallback = (bar: BarState) => {
    this.retrievalState = { ...this.retrievalState, ...bar };
    this.products.reload();
  };
}

const styles = StyleSheet.create({ header: { marginBottom: 6 } });

export default connect(null, actions)(ExpectShopInex);
