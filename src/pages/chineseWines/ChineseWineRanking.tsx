import { ScrollView, StyleSheet, View } from 'react-native';
import { BackTopList } from '@/components/screen/BackTopList';
import { Page, type PageStatus } from '@/components/screen/Page';
import { PagedLoader } from '@/components/screen/PagedLoader';
import type { RootPageProps } from '@/navigation/rootParams';
import type { Id } from '@/store/api/params';
import type { Billboards, BillboardWine } from '@/store/chineseWines/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { BillboardHeading, BillboardRow } from './BillboardRow';
import { ChannelPage, channelApi, request } from './ChannelPage';
import { billboardWineTarget } from './channelLinks';
import { ChannelBar, HeadSheet, PictureBox, Pill } from './channelParts';

const TITLE = '中国名庄汇榜单';
const SOLID_BAR_OFFSET = 90;

type Heading = 'ShopWines' | 'MarvessanWines';
type Row = BillboardWine | Heading;

const section = (heading: Heading, wines?: BillboardWine[] | null): Row[] =>
  wines?.length ? [heading, ...wines] : [];

interface State {
  status: PageStatus;
  billboards: Partial<Billboards>;
  selectedIndex: number;
  isScrolled: boolean;
}

export default class ChineseWineRanking extends ChannelPage<RootPageProps<'ChineseWineRanking'>, State> {
  override state: State = { status: 'loading', billboards: {}, selectedIndex: 0, isScrolled: false };
  private readonly rows = new PagedLoader<Row>(async () => {
    if (!this.selected) return undefined;
    const { ShopWines, MarvessanWines } = await request(channelApi.GetBillBoardWines, {
      Id: this.selected.Id,
    });
    return {
      items: [...section('ShopWines', ShopWines), ...section('MarvessanWines', MarvessanWines)],
      isLast: true,
    };
  });

  private get selected() {
    return this.state.billboards.BillBoardList?.[this.state.selectedIndex];
  }

  override render() {
    const { status, isScrolled, billboards } = this.state;
    const isSolid = isScrolled || !billboards.BannerPic;
    const bar = (
      <View style={styles.bar}>
        <ChannelBar look={isSolid ? 'white' : 'clear'} title={isSolid ? TITLE : ''} onShare={this.wxShare} />
      </View>
    );
    return (
      <Page bar={null} overlay={bar} status={status} onRetry={this.load} backgroundColor={CommonStyle.bggray}>
        <BackTopList
          loader={this.rows}
          showsVerticalScrollIndicator={false}
          onConsult={this.consultCustomer}
          onOffset={this.onOffset}
          ListHeaderComponent={this.renderHeader()}
          getItemType={row => typeof row}
          renderItem={this.renderRow}
        />
      </Page>
    );
  }

  private renderHeader() {
    const { billboards, selectedIndex } = this.state;
    return (
      <View>
        <PictureBox source={billboards.BannerPic} style={styles.banner} />
        <HeadSheet style={styles.sheet}>
          <ScrollView horizontal showsHorizontalScrollIndicator={false}>
            {billboards.BillBoardList?.map(({ Name }, index) => (
              <Pill
                key={index}
                text={Name}
                isSelected={index === selectedIndex}
                style={styles.chip}
                onPress={() => this.setState({ selectedIndex: index }, this.rows.reload)}
              />
            ))}
          </ScrollView>
        </HeadSheet>
      </View>
    );
  }

  private renderRow = ({ item, index }: { item: Row; index: number }) =>
    typeof item === 'string' ? (
      <BillboardHeading isOnSale={item === 'ShopWines'} />
    ) : (
      <BillboardRow
        wine={item}
        showsAward={!!this.selected?.Type}
        onPress={() => this.openWine(item, index)}
      />
    );

  override doSomeThingBeforeDidMount() {
    this.load();
  }

  private load = () => {
    this.setState({ status: 'loading' });
    request(channelApi.GetBillBoardList, {}).then(
      this.whileMounted(billboards => this.setState({ status: 'ready', billboards }, this.rows.reload)),
      this.whileMounted(() => this.setState({ status: 'failed' })),
    );
  };

  private onOffset = (offset: number) => {
    const isScrolled = offset > SOLID_BAR_OFFSET;
    if (isScrolled !== this.state.isScrolled) this.setState({ isScrolled });
  };

  private openWine(wine: BillboardWine, index: number) {
    const target = billboardWineTarget(wine);
    if (target) this.nav.open(target, this.trace('商品详情', index));
  }

  protected override shareCard(aid: Id) {
    return {
      path: `/brand/chineseWine/bangDan/bangDan?aid=${aid}`,
      link: `/product/bangDan?aid=${aid}`,
      title: TITLE,
      picture: this.state.billboards.SharePictureUrl,
    };
  }
}

const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  banner: { aspectRatio: 1 / 0.623 },
  sheet: { paddingBottom: 10, backgroundColor: CommonStyle.bggray },
  chip: { width: 96, marginRight: 10, backgroundColor: CommonStyle.f9f0e2Color },
});
