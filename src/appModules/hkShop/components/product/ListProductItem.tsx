import { memo, useEffect, useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture, pictureSize } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { HKNavigation } from '../../hkParams';
import type { HKSaleProduct } from '../../store/product/types';
import { ListPriceLine } from './ListPriceLine';
import { WinePicture } from './WinePicture';

const RESIZE = '?x-oss-process=image/resize,m_fill,h_600,w_600,limit_0/quality,q_50';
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
        {!ExtraUtil.isNullStr(data.activePic) && isActivityRunning(data) && (
          <Picture source={data.activePic} fit="contain" style={styles.activity} />
        )}
        {ExtraUtil.isHttpStartUrl(data.cornerPic) && (
          <CornerPicture key={data.cornerPic} uri={data.cornerPic!} maxWidth={width - 16} />
        )}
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
      {!!data.spelling && (
        <View style={styles.groupBuy}>
          <Text style={styles.groupBuyText}>正在拼购</Text>
        </View>
      )}
    </Button>
  );
});

const isActivityRunning = ({ activePicStartTime: start, activePicEndTime: end }: HKSaleProduct) =>
  !!start && !!end && new Date(start).getTime() < Date.now() && Date.now() < new Date(end).getTime();

const CornerPicture = ({ uri, maxWidth }: { uri: string; maxWidth: number }) => {
  const [size, setSize] = useState<{ width: number; height: number }>();
  useEffect(() => {
    // A picture that can't be measured stays hidden.
    pictureSize(uri).then(setSize, () => {});
  }, [uri]);
  if (!size?.width) return null;
  const scale = Math.min(1, CORNER_HEIGHT / size.height, maxWidth / size.width);
  return (
    <Picture
      source={uri}
      fit="contain"
      style={[styles.corner, { width: size.width * scale, height: size.height * scale }]}
    />
  );
};

const styles = StyleSheet.create({
  card: { flexGrow: 1, marginLeft: GAP, marginTop: GAP, backgroundColor: ColorInfo.white },
  activity: { position: 'absolute', top: 5, right: 5, width: 35, height: 35 },
  corner: { position: 'absolute', left: 8, bottom: -3 },
  names: { marginHorizontal: 8, marginTop: 8, marginBottom: 5 },
  name: { height: 17, lineHeight: 17, fontSize: 12, color: ColorInfo.black3 },
  price: { marginLeft: 8, marginTop: 3, marginBottom: 6 },
  groupBuy: {
    position: 'absolute',
    top: 0,
    right: 0,
    paddingVertical: 1,
    paddingHorizontal: 5,
    borderBottomLeftRadius: 4,
    borderBottomRightRadius: 4,
    backgroundColor: ColorInfo.bgred,
  },
  groupBuyText: { fontSize: 12, color: ColorInfo.white },
});
