import { memo } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CornerPicture } from '@/components/product/CornerPicture';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import type { HKNavigation } from '../../hkParams';
import type { HKSaleProduct } from '../../store/product/types';
import { ListPriceLine } from './ListPriceLine';
import { ActivityBadge, GroupBuyBadge } from './pictureMarks';
import { WinePicture } from './WinePicture';

/** Asks the picture host for a small square. */
export const RESIZE = '?x-oss-process=image/resize,m_fill,h_600,w_600,limit_0/quality,q_50';
const GAP = 6;
const CORNER_HEIGHT = 36;

/** The `contentContainerStyle` of a two-column list of cards: it makes the three gaps equal. */
export const productGridStyle = { paddingRight: GAP };

interface Props {
  data: HKSaleProduct;
  navigation: HKNavigation;
}

/** A card of a two-column grid. */
export const ListProductItem = memo(({ data, navigation }: Props) => {
  const width = (useWindowDimensions().width - 3 * GAP) / 2;
  const picture = data.picUrl?.[0];
  return (
    <Button
      style={[styles.card, { width }]}
      activeOpacity={1}
      guard="hk"
      onPress={() => navigation.navigate('ProductInfo', { data })}
    >
      <View>
        <WinePicture uri={picture && picture + RESIZE} size={width} />
        <ActivityBadge data={data} style={styles.activity} />
        <CornerPicture
          uri={data.cornerPic}
          maxWidth={width - 16}
          maxHeight={CORNER_HEIGHT}
          style={styles.corner}
        />
      </View>
      <View style={styles.names}>
        <Text style={styles.name} numberOfLines={1}>
          {data.productName}
        </Text>
        <Text style={styles.name} numberOfLines={1}>
          {data.productNameEn}
        </Text>
      </View>
      <ListPriceLine data={data} style={styles.price} />
      <GroupBuyBadge data={data} />
    </Button>
  );
});

const styles = StyleSheet.create({
  card: { flexGrow: 1, marginLeft: GAP, marginTop: GAP, backgroundColor: ColorInfo.white },
  activity: { position: 'absolute', top: 5, right: 5, width: 35, height: 35 },
  corner: { position: 'absolute', left: 8, bottom: -3 },
  names: { marginHorizontal: 8, marginTop: 8, marginBottom: 5 },
  name: { height: 17, lineHeight: 17, fontSize: 12, color: ColorInfo.black3 },
  price: { marginLeft: 8, marginTop: 3, marginBottom: 6 },
});
