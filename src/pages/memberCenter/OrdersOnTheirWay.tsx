/*
 * Draws a carousel with one card for each order in delivery, and nothing when there are none. The
 * orders are read from the account slice of the store, so this component starts no request and
 * redraws when that slice changes. The host page hands in the root navigation, which is only
 * passed on to the tracking modal, together with the pressed order.
 */
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import { Iconfont } from '@/components/ui/Iconfont';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import type { RootNavigation } from '@/navigation/rootParams';
import { selectAccount, useAppSelector } from '@/store/selectors';
import { accents } from '@/theme/accents';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';

/**
 * Shared by the carousel and its cards, so that a card fills the frame. Changing one alone would
 * clip the cards or leave a gap.
 */
const HEIGHT = 70;

/** Each order that is being delivered, with its latest tracking step. */
export const OrdersOnTheirWay = ({ navigation }: { navigation: RootNavigation }) => {
  // The 20 is the carousel's horizontal margin of 10 on both sides: a window 375 wide gives slides
  // of 355.
  const width = useWindowDimensions().width - 20;
  const { OrderWuliuInfo: orders } = useAppSelector(selectAccount);
  // Covers a missing list as well as an empty one. It stays below the hooks, which React needs to
  // run in the same order on every render.
  if (!orders?.length) return null;
  return (
    <Carousel width={width} height={HEIGHT} autoplay style={styles.carousel} dotStyle={styles.dot}>
      {orders.map(order => (
        <Button
          guard="main"
          key={order.OrderId}
          style={styles.order}
          onPress={() => NoticeUtil.openWuLiuModal({ order, currentNavigation: navigation })}
        >
          <Picture source={order.FirstProductPictureUrl} fit="contain" style={styles.picture} />
          <View style={styles.tracking}>
            <View style={styles.title}>
              <Iconfont name="icon-truck" size={16} color={CommonStyle.bgred} />
              <Text style={styles.titleText}>等待收货</Text>
            </View>
            <Text style={styles.status} numberOfLines={1}>
              {order.LatestWuliuStatus}
            </Text>
          </View>
          <Iconfont name="icon-arrow-right" size={14} color={CommonStyle.graybbb} />
        </Button>
      ))}
    </Carousel>
  );
};

const styles = StyleSheet.create({
  carousel: { marginHorizontal: 10, borderRadius: 8, overflow: 'hidden', backgroundColor: accents.orderCard },
  dot: { width: 4, height: 4, marginHorizontal: 2 },
  order: { height: HEIGHT, paddingHorizontal: 10, flexDirection: 'row', alignItems: 'center' },
  picture: { width: 48, height: 48, borderRadius: 6, backgroundColor: CommonStyle.white },
  tracking: { flex: 1, marginHorizontal: 10 },
  title: { flexDirection: 'row', alignItems: 'center' },
  titleText: { marginLeft: 5, fontSize: 14, fontWeight: 'bold' },
  status: { marginTop: 5, fontSize: 12, color: CommonStyle.black6 },
});
