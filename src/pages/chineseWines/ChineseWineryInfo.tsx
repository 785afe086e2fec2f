import { StyleSheet, View } from 'react-native';
import { ProductItem } from '@/components/product/ProductItem';
import { BackTopList } from '@/components/screen/BackTopList';
import { Page, type PageStatus } from '@/components/screen/Page';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { Text } from '@/components/ui/Text';
import type { RootPageProps } from '@/navigation/rootParams';
import type { Id } from '@/store/api/params';
import type { ChineseWinery } from '@/store/chineseWines/records';
import type { ProductItemModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ChannelPage, channelApi, fetchProducts, request } from './ChannelPage';
import { ChannelBar, HeadSheet, PictureBox, SearchBox } from './channelParts';

const SHARE_PICTURE_SIZE = '?x-oss-process=image/resize,m_fill,w_500,h_400,limit_0/quality,q_50';

interface State {
  status: PageStatus;
  winery: Partial<ChineseWinery>;
}

export default class ChineseWineryInfo extends ChannelPage<RootPageProps<'ChineseWineryInfo'>, State> {
  override state: State = { status: 'loading', winery: {} };
  private readonly brandId = Number(this.props.params.brandId) || 0;
  private readonly products = new PagedLoader(page => fetchProducts({ BrandId: this.brandId }, page));

  override render() {
    const bar = (
      <ChannelBar onShare={this.wxShare}>
        <SearchBox onPress={this.openSearch} />
      </ChannelBar>
    );
    return (
      <Page bar={bar} status={this.state.status} onRetry={this.load} backgroundColor={CommonStyle.bggray}>
        <BackTopList
          loader={this.products}
          showsVerticalScrollIndicator={false}
          onConsult={this.consultCustomer}
          ListHeaderComponent={<Introduction winery={this.state.winery} />}
          renderItem={this.renderProduct}
        />
      </Page>
    );
  }

  private renderProduct = ({ item, index }: { item: ProductItemModel; index: number }) => (
    <View style={styles.product}>
      <ProductItem
        item={item}
        numColumns={1}
        index={index}
        sumLength={this.products.getState().items.length}
        productBorderRadius={20}
        priceTextFontIsBold
        customNavigate={this.nav.navigate}
      />
    </View>
  );

  override doSomeThingBeforeDidMount() {
    this.load();
  }

  private load = () => {
    this.setState({ status: 'loading' });
    request(channelApi.GetBrandInfo, { Id: this.brandId }).then(
      this.whileMounted(winery => {
        this.setState({ status: 'ready', winery });
        this.products.reload();
      }),
      this.whileMounted(() => this.setState({ status: 'failed' })),
    );
  };

  protected override shareCard(aid: Id) {
    const { Name, NameEn, Pic } = this.state.winery;
    return {
      path: `/brand/brandInfo/brandInfo?id=${this.brandId}&aid=${aid}`,
      link: `/product/brandInfo?id=${this.brandId}&aid=${aid}`,
      title: `${Name ?? ''} ${NameEn ?? ''}`,
      picture: Pic && `${Pic}${SHARE_PICTURE_SIZE}`,
    };
  }
}

const Introduction = ({ winery }: Pick<State, 'winery'>) => (
  <View>
    <PictureBox source={winery.Pic} style={styles.picture} />
    <HeadSheet style={styles.card}>
      <View style={styles.identity}>
        <PictureBox source={winery.Logo} fit="contain" style={styles.logo} />
        <View style={styles.names}>
          <Text style={styles.name}>{winery.Name}</Text>
          <Text style={styles.nameEn}>{winery.NameEn}</Text>
        </View>
      </View>
      <Text style={styles.introduction}>{winery.Introduction}</Text>
    </HeadSheet>
    <View style={styles.section}>
      <View style={styles.rule} />
      <Text style={styles.sectionTitle}>酒庄酒款</Text>
    </View>
  </View>
);

const styles = StyleSheet.create({
  picture: { aspectRatio: 1 / 0.466 },
  card: { borderRadius: 20 },
  identity: { flexDirection: 'row', alignItems: 'center' },
  logo: { width: 124, height: 64, borderWidth: 1, borderColor: CommonStyle.grayEEE },
  names: { flex: 1, marginLeft: 12 },
  name: { fontSize: 18, fontWeight: 'bold' },
  nameEn: { marginTop: 4, fontSize: 14, color: CommonStyle.black6 },
  introduction: { marginTop: 12, fontSize: 13, lineHeight: 22, color: CommonStyle.black6 },
  section: { height: 48, alignItems: 'center', justifyContent: 'center' },
  rule: { width: 24, height: 2, marginBottom: 4, backgroundColor: CommonStyle.bgred },
  sectionTitle: { fontSize: 16, fontWeight: 'bold', color: CommonStyle.bgred },
  product: { marginBottom: 1 },
});
