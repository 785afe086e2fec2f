import { StyleSheet, TouchableOpacity, useWindowDimensions, View } from 'react-native';
import { Carousel } from '@/components/ui/Carousel';
import { Picture } from '@/components/ui/Picture';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { useAccount } from './memberStores';

/** One advert stands still, several take turns. */
export const BottomAdverts = ({ onPress }: { onPress: (advert: AdvertItem) => void }) => {
  const width = useWindowDimensions().width - 20;
  const { memberCenterBottomAdverts: adverts } = useAccount();
  if (!adverts?.length) return null;
  const height = width * 0.348;
  return (
    <View style={styles.place}>
      <Carousel width={width} height={height} autoplay>
        {adverts.map((advert, index) => (
          <TouchableOpacity
            key={index}
            activeOpacity={0.9}
            accessibilityRole="button"
            accessibilityLabel={advert.Title}
            onPress={() => onPress(advert)}
          >
            <Picture source={advert.PictureUrl ?? ''} style={{ width, height }} />
          </TouchableOpacity>
        ))}
      </Carousel>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { marginTop: 10, marginHorizontal: 10, borderRadius: 8, overflow: 'hidden' },
});
