import { createRef } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { AdvertsSwiper } from '@/components/media/advertSwiper/AdvertsSwiper';
import { PagedProductList } from '@/components/product/PagedProductList';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { UrlUtil } from '@/config/UrlUtil';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { CategoryPanel } from '@/pages/memberShop/CategoryPanel';
import { CONTENT_DELAY_MS } from '@/pages/memberShop/contentDelay';
import { BackButton, NavigationBar, SearchButton } from '@/pages/memberShop/NavigationBar';
import { type BarState, NewRetrieval } from '@/pages/Retrieval/NewRetrieval';
import { selectProducts } from '@/pages/Retrieval/productLoaders';
import {
  AIRPORT_STORE_ID,
  ChannelSaleProduct,
  initialRetrievalState,
  pageQuery,
} from '@/pages/Retrieval/retrievalModel';
import { airportIndexPageActions } from '@/store/airportIndexPage/actions';
import type { RootState } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import marker from './images/location.png';

const shop = { productType: ChannelSaleProduct.airport, StoreId: AIRPORT_STORE_ID };
const retrievalState = { ...initialRetrievalState({ Type: shop.productType }), StoreId: shop.StoreId };

const select = selectProducts(state => state.airportIndexPageProductListStore);
const mapState = (state: RootState) => ({ adverts: state.airportIndexPageProductListStore.adverts });

type Props = RootPageProps<'AirportIndex'> & ReturnType<typeof mapState> & typeof airportIndexPageActions;

class AirportIndex extends BasePage<Props, { showScrollView: boolean }> {
  override state = { showScrollView: false };
  private readonly nav = pageNavigator(
    this.props.navigation,
    'AirportIndex/',
    this.props.params.parentPageCodeTag,
  );
  private readonly newRetrieval = createRef<NewRetrieval>();
  private readonly products = new SliceLoader({
    select,
    reset: this.props.productList_reset,
    request: pageIndex => this.props.productList_requestStart(pageQuery(pageIndex, retrievalState)),
  });

  override render() {
    const { navigate } = this.nav;
    return (
      <Page
        bar={this.renderBar()}
        status={this.state.showScrollView ? 'ready' : 'loading'}
        backgroundColor={CommonStyle.bggray}
      >
        <PagedProductList
          loader={this.products}
          numColumns={2}
          customNavigate={navigate}
          header={
            <View style={styles.header}>
              <View>
                <AdvertsSwiper data={this.props.adverts} customNavigate={navigate} />
                <CategoryPanel productType={shop.productType} customNavigate={navigate} />
              </View>
              <NewRetrieval
                ref={this.newRetrieval}
                retrievalInitState={retrievalState}
                newRetrievalHadChanged={this.search}
              />
            </View>
          }
        />
      </Page>
    );
  }

  private renderBar = () => (
    <NavigationBar
      leftItem={() => <BackButton onPress={this.props.navigation.goBack} />}
      titleItem={() => (
        <Button guard="main" style={styles.title} onPress={this.openMap}>
          <Text style={styles.titleText}>云港机场店</Text>
          <Image source={marker} style={styles.marker} />
        </Button>
      )}
      rightItem={() => <SearchButton onPress={() => this.props.navigation.navigate('Search', shop)} />}
    />
  );

  override doSomeThingBeforeDidMount() {
    this.after(CONTENT_DELAY_MS, () => {
      this.setState({ showScrollView: true });
      this.products.reload();
      this.props.getAirportAdverts_requestStart({ storeId: shop.StoreId });
    });
  }

  private openMap = () =>
    this.props.navigation.navigate('ImageShow', {
      images: [`${UrlUtil.getImageResourceBaseUrl()}/smobile/images/airpimg/airport-map.jpg`],
      imageIndex: 0,
    });

  /** This page keeps its default order: sorted and filtered lists show on the search page. */
  private search = (bar: BarState) => {
    this.props.navigation.navigate('Search', {
      ...shop,
      fromPageType: 'index',
      contentShowViewType: 'searchResultView',
      newRetrievalInitStateParams: bar,
    });
    this.newRetrieval.current?.initRetrievalStateAndFilteredCondition();
  };
}

const styles = StyleSheet.create({
  header: { gap: 1, marginBottom: 1 },
  title: { height: 44, gap: 3, flexDirection: 'row', alignItems: 'center' },
  titleText: { fontSize: 17 },
  marker: { width: 18, height: 18 },
});

export default connect(mapState, airportIndexPageActions)(AirportIndex);
