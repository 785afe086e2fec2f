import { Dimensions, StyleSheet, View } from 'react-native';
import { ProductItem } from '@/components/product/ProductItem';
import { BackTopList } from '@/components/screen/BackTopList';
import { Page } from '@/components/screen/Page';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { chineseWineCritics } from '@/config/settings';
import { UrlUtil } from '@/config/UrlUtil';
import type { RootPageProps } from '@/navigation/rootParams';
import type { Id } from '@/store/api/params';
import type { ScoredWine } from '@/store/chineseWines/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ChannelPage, channelApi, request } from './ChannelPage';
import { ChannelBar, HeadSheet, PictureBox, Pill, Rating } from './channelParts';

export default class ChineseWineHighScore extends ChannelPage<RootPageProps<'ChineseWineHighScore'>> {
  override state = { highScoreType: 1 };
  /** The pictures change under their names, so each visit fetches them afresh. */
  private readonly openedAt = Date.now();
  private readonly wines = new PagedLoader(async pageIndex => ({
    items: await request(channelApi.GetHighScoreChineseWines, { type: this.state.highScoreType, pageIndex }),
  }));

  override render() {
    return (
      <Page bar={<ChannelBar look="white" title="高分推荐" onShare={this.wxShare} />}>
        <BackTopList
          loader={this.wines}
          onConsult={this.consultCustomer}
          ListHeaderComponent={this.renderHeader()}
          renderItem={this.renderWine}
        />
      </Page>
    );
  }

  private renderHeader = () => (
    <View>
      {/* "hign" is the picture's real name. */}
      <PictureBox source={this.pictureUrl('cw-hign-score')} style={styles.picture} />
      <HeadSheet style={styles.critics}>
        {chineseWineCritics.map(({ type, initials }) => (
          <Pill
            key={type}
            text={initials}
            isSelected={type === this.state.highScoreType}
            style={styles.critic}
            onPress={() => this.setState({ highScoreType: type }, this.wines.reload)}
          />
        ))}
      </HeadSheet>
    </View>
  );

  private renderWine = ({ item }: { item: ScoredWine }) => (
    <View style={styles.row}>
      <Rating value={item.Score} />
      <View style={styles.wine}>
        <ProductItem
          item={item}
          numColumns={1}
          // Narrow screens need the room for the scores.
          productPictureWidth={Dimensions.get('window').width < 375 ? 100 : 120}
          productBorderRadius={0}
          priceTextFontIsBold
          customNavigate={this.nav.navigate}
        />
      </View>
    </View>
  );

  override doSomeThingBeforeDidMount() {
    this.wines.reload();
  }

  private pictureUrl = (name: string) =>
    `${UrlUtil.getImageResourceBaseUrl()}/actimg/${name}.jpg?v=${this.openedAt}`;

  protected override shareCard(aid: Id) {
    return {
      path: `/brand/chineseWine/gaoFen/gaoFen?&aid=${aid}`,
      link: `/product/GaoFenChineseWine?aid=${aid}`,
      title: '中国名庄高分推荐',
      picture: this.pictureUrl('cn_gaofen_share'),
    };
  }
}

const styles = StyleSheet.create({
  picture: { aspectRatio: 1 / 0.517 },
  critics: { flexDirection: 'row', gap: 15 },
  critic: { flex: 1, backgroundColor: CommonStyle.bggray },
  row: { flexDirection: 'row', paddingLeft: 8, borderBottomWidth: 1, borderBottomColor: CommonStyle.bggray },
  // Cancels out the card's own inset.
  wine: { flex: 1, marginLeft: -10 },
});
