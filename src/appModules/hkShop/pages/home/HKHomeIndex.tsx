import type { FlashListRef } from '@shopify/flash-list';
import { createRef } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { backToTopSide } from '@/components/screen/BackTopFloatWindow';
import { PagedList } from '@/components/screen/PagedList';
import { Screen } from '@/components/screen/Screen';
import { SliceLoader } from '@/components/screen/SliceLoader';
import { DeviceEvents } from '@/constants/events';
import { type RootState, useAppSelector } from '@/store/selectors';
import { ColorInfo, HKPage, HkBackTop, PushType, renderFooterRow } from '../../hkKitBarrel';
import type { HKNavigation, HKTabPageProps } from '../../hkParams';
import {
  homePushWineListDataActionStartCreate,
  homeTopicProductsDataActionResetCreate,
  homeTopicProductsDataActionStartCreate,
} from '../../store/home/actions';
import type { HKPushBlock } from '../../store/home/types';
import { listOf } from '../../store/kit/listOf';
import { HKCategoryPanel } from './HKCategoryPanel';
import { HKHomeAdCarousel } from './HKHomeAdCarousel';
import { HKHorizontalProductList } from './HKHorizontalProductList';
import { HKTopicBlock } from './HKTopicBlock';
import { stripTarget } from './homeRules';

/** The list waits until the shop has slid in. */
const FIRST_RENDER_DELAY_MS = 500;

const actions = {
  homePushWineListDataActionStartCreate,
  homeTopicProductsDataActionResetCreate,
  homeTopicProductsDataActionStartCreate,
};

const selectTopics = (state: RootState) => listOf(state.hkRootStore.homeTopicProductsDataStore);

const asTopicBlocks = (topics: readonly HKPushBlock[]) =>
  topics.map((topic): HKPushBlock => ({ ...topic, pushType: PushType.topicProductItems }));

class HKHomeIndex extends Screen<
  HKTabPageProps & typeof actions,
  { firstRendered: boolean; headerKey: number }
> {
  override state = { firstRendered: false, headerKey: 0 };
  private readonly list = createRef<FlashListRef<HKPushBlock>>();
  private readonly backToTop = backToTopSide();
  private offset = 0;
  private readonly topics = new SliceLoader({
    select: selectTopics,
    reset: () => this.props.homeTopicProductsDataActionResetCreate(),
    request: page => this.props.homeTopicProductsDataActionStartCreate(page),
  });

  override render() {
    const { navigation, homeNavigation } = this.props.screenProps;
    return (
      <HKPage
        title="香港商城"
        onBack={() => homeNavigation.goBack()}
        headerRight={{ type: 'RightSearchButton', guard: 'hk', onPress: this.openSearch }}
        bottomInset={false}
      >
        {this.state.firstRendered ? (
          <PagedList
            ref={this.list}
            loader={this.topics}
            toRows={asTopicBlocks}
            pullToRefresh={false}
            onEndReachedThreshold={0.8}
            ListHeaderComponent={<Header key={this.state.headerKey} navigation={navigation} />}
            renderItem={this.renderTopic}
            renderFooter={renderFooterRow}
            onScroll={event => {
              this.offset = event.nativeEvent.contentOffset.y;
              this.backToTop.onScroll(event);
            }}
          />
        ) : (
          <View style={styles.waiting}>
            <ActivityIndicator color={ColorInfo.bgred} />
          </View>
        )}
        <HkBackTop flatList={this.list} homeNavigation={homeNavigation} side={this.backToTop.side} />
      </HKPage>
    );
  }

  private renderTopic = ({ item }: { item: HKPushBlock }) => (
    <HKTopicBlock data={item} navigation={this.props.screenProps.navigation} />
  );

  override doSomeThingBeforeDidMount() {
    this.after(FIRST_RENDER_DELAY_MS, () => this.setState({ firstRendered: true }));
    this.listen('hkHomeIndexUpdateRender', this.redrawRows);
    this.listen(DeviceEvents.serverDataDiscarded, this.reloadHeader);
    this.props.homePushWineListDataActionStartCreate();
    this.topics.reload();
  }

  /** The adverts and categories request their data when they mount. */
  private reloadHeader = () => {
    this.props.homePushWineListDataActionStartCreate();
    this.setState(({ headerKey }) => ({ headerKey: headerKey + 1 }));
  };

  // The tab container leaves the shop.
  protected override handleBackButton() {
    return false;
  }

  /** iOS may leave the rows blank after a tab switch until the list scrolls. */
  private redrawRows = () => this.list.current?.scrollToOffset({ offset: this.offset + 0.5, animated: true });

  private openSearch = () =>
    this.props.screenProps.navigation.navigate('Search', {
      showProductList: false,
      checkedFilterData: { Channel: [] },
    });
}

const Header = ({ navigation }: { navigation: HKNavigation }) => {
  const blocks = useAppSelector(state => state.hkRootStore.homePushWineListDataStore.ResultData);
  return (
    <View>
      <HKHomeAdCarousel navigation={navigation} />
      <HKCategoryPanel navigation={navigation} />
      {blocks.map((block, index) =>
        block.horizontal ? (
          <HKHorizontalProductList
            key={`${block.name}-${index}`}
            title={block.name}
            products={block.saleProductMobileList}
            showNewIcon={block.showNewIcon}
            moreButtonVisible={block.moreButtonVisible}
            onPressProduct={data => navigation.navigate('ProductInfo', { data })}
            onShowMore={() => navigation.open(stripTarget(block))}
          />
        ) : (
          <HKTopicBlock key={`${block.name}-${index}`} data={block} navigation={navigation} />
        ),
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  waiting: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: ColorInfo.white },
});

export default connect(null, actions)(HKHomeIndex);
