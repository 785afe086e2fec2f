import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ProductItem } from '@/components/product/ProductItem';
import { BackTopList } from '@/components/screen/BackTopList';
import { Page, type PageStatus } from '@/components/screen/Page';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { DeviceEvents } from '@/constants/events';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { CHINESE_WINES_SERIES } from '@/pages/Retrieval/retrievalModel';
import type { Id } from '@/store/api/params';
import type { ChannelLinkItem, ChineseWinesIndexData } from '@/store/chineseWines/records';
import type { ProductItemModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { eventBus } from '@/utils/eventBus';
import { ChannelPage, channelApi, fetchProducts, request } from './ChannelPage';
import { tileTarget } from './channelLinks';
import { ChannelBar, SearchBox } from './channelParts';
import { IndexHeader } from './IndexHeader';

interface State {
  status: PageStatus;
  resultData: Partial<ChineseWinesIndexData>;
}

export default class ChineseWinesIndex extends ChannelPage<RootPageProps<'ChineseWinesIndex'>, State> {
  override state: State = { status: 'loading', resultData: {} };
  private readonly products = new PagedLoader(page =>
    fetchProducts({ TopicCategoryIds: CHINESE_WINES_SERIES }, page),
  );

  override render() {
    const { status, resultData } = this.state;
    return (
      <Page bar={this.renderBar()} status={status} onRetry={this.load} backgroundColor={CommonStyle.bggray}>
        <BackTopList
          loader={this.products}
          numColumns={2}
          onConsult={this.consultCustomer}
          renderItem={this.renderProduct}
          ListHeaderComponent={
            <IndexHeader
              data={resultData}
              products={this.products}
              customNavigate={this.nav.navigate}
              openWineries={this.openWineries}
              openWinery={this.openWinery}
              openTile={this._commonItemJump}
            />
          }
        />
      </Page>
    );
  }

  private renderBar = () => (
    <View>
      <ChannelBar title={this.state.resultData.Name || '中国名庄汇'} onShare={this.wxShare} />
      <View style={styles.searchBand}>
        <SearchBox onPress={this.openSearch} />
        <Button
          guard="main"
          label="筛选"
          style={styles.sort}
          onPress={() => this.openSearch('点击筛选', 'searchResultView')}
        >
          <Iconfont name="icon-sort" size={22} color={CommonStyle.white} />
        </Button>
      </View>
    </View>
  );

  private renderProduct = ({ item, index }: { item: ProductItemModel; index: number }) => (
    <ProductCell item={item} isLeft={index % 2 === 0} customNavigate={this.nav.navigate} />
  );

  override doSomeThingBeforeDidMount() {
    this.load();
  }

  private load = () => {
    this.setState({ status: 'loading' });
    request(channelApi.GetIndexData, {}).then(
      this.whileMounted(resultData => {
        this.setState({ status: 'ready', resultData });
        this.products.reload();
        eventBus.emit(DeviceEvents.ShowGuideModalByPageCode, {
          pageCode: 'App_ChineseWines_Home',
          pageData: null,
        });
      }),
      this.whileMounted(() => this.setState({ status: 'failed' })),
    );
  };

  private openWineries = () =>
    this.nav.navigate('ChineseWineries', undefined, {
      remark: '点击中国名庄酒庄更多',
      traceRoute: `${this.pageCodeTag}ChineseWineries`,
    });

  private _commonItemJump = (item: ChannelLinkItem, index: number, remark: string) => {
    const target = tileTarget(item);
    if (target) this.nav.open(target, this.trace(remark, index));
  };

  protected override shareCard(aid: Id) {
    return {
      path: `/brand/chineseWine/index/index?&aid=${aid}`,
      link: `/product/chinesewine?aid=${aid}`,
      title: '中国名庄汇',
      picture: this.state.resultData.SharePictureUrl,
    };
  }
}

interface CellProps {
  item: ProductItemModel;
  isLeft: boolean;
  customNavigate: CustomNavigate;
}

const ProductCell = ({ isLeft, ...card }: CellProps) => (
  <View style={[styles.cell, isLeft ? styles.left : styles.right]}>
    <ProductItem
      {...card}
      productWidth={(useWindowDimensions().width - 18) / 2}
      productBorderRadius={0}
      priceTextFontIsBold
    />
  </View>
);

const styles = StyleSheet.create({
  searchBand: { flexDirection: 'row', paddingLeft: 12, paddingBottom: 8, backgroundColor: CommonStyle.bgred },
  sort: { width: 50, alignItems: 'center', justifyContent: 'center' },
  cell: { flex: 1, paddingBottom: 6 },
  left: { paddingLeft: 6, paddingRight: 3 },
  right: { paddingLeft: 3, paddingRight: 6 },
});
