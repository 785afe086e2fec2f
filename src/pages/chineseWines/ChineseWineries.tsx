import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ProductGridList } from '@/components/product/ProductGridList';
import { BackTopList } from '@/components/screen/BackTopList';
import { Page } from '@/components/screen/Page';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import type { Id } from '@/store/api/params';
import type { ChineseWineries as Wineries } from '@/store/chineseWines/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ChannelPage, channelApi, request } from './ChannelPage';
import { ChannelBar, PictureBox, SearchBox } from './channelParts';

type Winery = NonNullable<Wineries['BrandCategoryList']>[number];

export default class ChineseWineries extends ChannelPage<RootPageProps<'ChineseWineries'>> {
  override state: { resultData?: Wineries } = {};
  private readonly wineries = new PagedLoader(async () => {
    const resultData = await request(channelApi.GetChineseWineList, {});
    if (this.mounted) this.setState({ resultData });
    return { items: resultData.BrandCategoryList, isLast: true };
  });

  override render() {
    const { resultData } = this.state;
    const bar = (
      <ChannelBar onShare={this.wxShare}>
        <SearchBox onPress={this.openSearch} />
      </ChannelBar>
    );
    return (
      <Page bar={bar} backgroundColor={CommonStyle.bggray}>
        <BackTopList
          loader={this.wineries}
          onConsult={this.consultCustomer}
          ListHeaderComponent={
            resultData && <PictureBox source={resultData.BrandCategoryPic} style={styles.banner} />
          }
          renderItem={this.renderWinery}
        />
      </Page>
    );
  }

  private renderWinery = ({ item, index }: { item: Winery; index: number }) => (
    <WineryCard
      winery={item}
      customNavigate={this.nav.navigate}
      onPress={() => this.openWinery(item.Id, index)}
    />
  );

  override doSomeThingBeforeDidMount() {
    this.wineries.reload();
  }

  protected override shareCard(aid: Id) {
    return {
      path: `/brand/chineseWine/list/list?aid=${aid}`,
      link: `/product/chineseWineList?aid=${aid}`,
      title: '中国名庄',
      picture: this.state.resultData?.SharePictureUrl,
    };
  }
}

interface CardProps {
  winery: Winery;
  customNavigate: CustomNavigate;
  onPress: () => void;
}

const WineryCard = ({ winery, customNavigate, onPress }: CardProps) => {
  const { width } = useWindowDimensions();
  const products = winery.Products ?? [];
  const columns = Math.min(products.length, 3);
  const margin = columns < 3 ? 10 : 0;
  return (
    <View style={styles.card}>
      <Button guard="main" onPress={onPress}>
        <PictureBox source={winery.Pic} fit="contain" style={styles.picture} />
        <View style={styles.heading}>
          <Text numberOfLines={1} style={styles.names}>
            <Text style={styles.name}>{winery.Name}</Text>
            {!!winery.NameEn && `（${winery.NameEn}）`}
          </Text>
          <Iconfont name="icon-arrow-right" size={16} color={CommonStyle.black9} />
        </View>
      </Button>
      {columns > 0 && (
        <ProductGridList
          data={products}
          numColumns={columns}
          productWidth={(width - 30 - columns * margin) / columns}
          productMarginRight={margin}
          productPictureWidth={width < 375 ? 110 : undefined}
          productsStyle={styles.products}
          productBorderRadius={0}
          priceTextFontIsBold
          customNavigate={customNavigate}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  banner: { aspectRatio: 1 / 0.182 },
  card: {
    margin: 10,
    marginBottom: 0,
    borderRadius: 10,
    overflow: 'hidden',
    backgroundColor: CommonStyle.white,
  },
  picture: { aspectRatio: 1 / 0.466 },
  heading: { height: 43, flexDirection: 'row', alignItems: 'center', paddingHorizontal: 10 },
  names: { flex: 1, fontSize: 14 },
  name: { fontSize: 16, fontWeight: 'bold' },
  products: { marginLeft: 10, marginBottom: 6 },
});
