import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { AdvertsSwiper } from '@/components/media/advertSwiper/AdvertsSwiper';
import { SectionTitle } from '@/components/product/SectionTitle';
import { useListState } from '@/components/screen/PagedList';
import type { ListLoader } from '@/components/screen/PagedLoader';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import { Text } from '@/components/ui/Text';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import { RecommendColumn } from '@/pages/memberShop/RecommendColumn';
import type { ChannelLinkItem, ChineseWinesIndexData } from '@/store/chineseWines/records';
import type { ProductItemModel } from '@/store/productList/records';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';
import { ArrayUtil } from '@/utils/ArrayUtil';
import { PictureBox } from './channelParts';

type OpenTile = (item: ChannelLinkItem, index: number, remark: string) => void;

interface Props {
  data: Partial<ChineseWinesIndexData>;
  products: ListLoader<ProductItemModel>;
  customNavigate: CustomNavigate;
  openWineries: () => void;
  openWinery: (brandId: number, index: number) => void;
  openTile: OpenTile;
}

/** Everything above the channel's products. A block without data shows white boxes. */
export const IndexHeader = ({ data, products, customNavigate, openTile, ...props }: Props) => {
  const width = useWindowDimensions().width - 20;
  const hasProducts = useListState(products).items.length > 0;
  return (
    <View>
      <View style={styles.blocks}>
        <AdvertsSwiper
          data={data.Banners}
          width={width}
          style={styles.banners}
          customNavigate={customNavigate}
        />
        <Wineries {...props} data={data} width={width} />
        <Regions regions={data.RegionItems} width={width} openTile={openTile} />
        <Recommends tiles={data.BottomRecommend} width={(width - GAP) / 2} openTile={openTile} />
      </View>
      <RecommendColumn data={data.RecommendData} customNavigate={customNavigate} />
      <View style={styles.productsTitle}>{hasProducts && <SectionTitle title="全部酒款" />}</View>
    </View>
  );
};

const Wineries = ({
  data,
  width,
  ...on
}: Pick<Props, 'data' | 'openWinery' | 'openWineries'> & { width: number }) => {
  const side = Math.floor((width - 2 * GAP) / 3);
  const size = [styles.rounded, { width: side, height: 0.51 * side }];
  const wineries = data.BrandItems ?? [];
  return (
    <View>
      <SectionTitle title={data.Title || '中国名庄'} openMore={data.MoreUrl ? on.openWineries : undefined} />
      <View style={styles.logos}>
        {wineries.map(({ Id, Logo }, index) => (
          <Button key={index} guard="main" label="酒庄" onPress={() => on.openWinery(Id, index)}>
            <PictureBox source={Logo} fit="contain" style={size} />
          </Button>
        ))}
        {wineries.length === 0 &&
          Array.from({ length: 6 }, (_, index) => <PictureBox key={index} style={size} />)}
      </View>
    </View>
  );
};

interface BlockProps {
  width: number;
  openTile: OpenTile;
}

const Regions = ({ regions, width, openTile }: BlockProps & { regions?: ChannelLinkItem[] }) => (
  <Carousel width={width} height={84} loop={false} paginationStyle={styles.dots}>
    {ArrayUtil.chunkArray<ChannelLinkItem>(regions?.length ? regions : [{}, {}, {}, {}], 4).map(
      (cells, page) => (
        <View key={page} style={styles.row}>
          {cells.map((item, index) => (
            <Button
              key={index}
              guard="main"
              style={[styles.region, { width: width / 4 }]}
              onPress={() => openTile(item, index, '点击中国名庄汇的区域栏目')}
            >
              <PictureBox source={item.Logo} style={styles.circle} />
              <Text numberOfLines={1} style={styles.regionName}>
                {item.Name}
              </Text>
            </Button>
          ))}
        </View>
      ),
    )}
  </Carousel>
);

const Recommends = ({
  tiles,
  width,
  openTile,
}: BlockProps & { tiles: ChineseWinesIndexData['BottomRecommend'] }) => {
  const left: ChannelLinkItem[] = tiles?.LeftRecommends?.length ? tiles.LeftRecommends : [{}];
  const right = [tiles?.RightItem1, tiles?.RightItem2, tiles?.RightItem3];
  return (
    <View style={[styles.row, styles.spread]}>
      <Carousel width={width} height={1.4 * width} autoplay style={styles.rounded}>
        {left.map((item, index) => (
          <Button
            key={index}
            guard="main"
            label={item.Name || item.Title}
            onPress={() => openTile(item, index, '点击中国名庄汇的左边推荐广告栏')}
          >
            <PictureBox source={item.PictureUrl} style={{ width, height: 1.4 * width }} />
            {!!item.Title && (
              <View style={styles.band}>
                <Text numberOfLines={2} style={styles.bandText}>
                  {item.Title}
                </Text>
              </View>
            )}
          </Button>
        ))}
      </Carousel>
      <View style={styles.spread}>
        {right.map((item, index) => (
          <Button
            key={index}
            guard="main"
            label={item?.Name || item?.Title}
            onPress={() => item && openTile(item, index, '点击中国名庄汇的右边推荐广告栏')}
          >
            <PictureBox
              source={item?.PictureUrl}
              style={[styles.rounded, { width, height: (index < 2 ? 0.5 : 0.31) * width }]}
            />
          </Button>
        ))}
      </View>
    </View>
  );
};

const GAP = 8;

const styles = StyleSheet.create({
  blocks: { padding: 10, paddingBottom: 0, gap: 10 },
  banners: { borderRadius: 10, overflow: 'hidden', backgroundColor: CommonStyle.white },
  rounded: { borderRadius: 6, overflow: 'hidden' },
  row: { flexDirection: 'row' },
  spread: { justifyContent: 'space-between' },
  logos: { flexDirection: 'row', flexWrap: 'wrap', gap: GAP },
  dots: { bottom: 0 },
  region: { alignItems: 'center', paddingTop: 6, paddingHorizontal: 2 },
  circle: { width: 44, height: 44, borderRadius: 22 },
  regionName: { marginTop: 6, fontSize: 12 },
  band: { position: 'absolute', top: 0, left: 0, right: 0, padding: 8, backgroundColor: accents.lightMask },
  bandText: { fontSize: 13, lineHeight: 18, color: CommonStyle.white },
  productsTitle: { minHeight: 10, paddingHorizontal: 10 },
});
