import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import { Picture } from '@/components/ui/Picture';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import { selectAccount, useAppSelector } from '@/store/selectors';

/** Several adverts rotate. */
export const BottomAdverts = ({ onPress }: { onPress: (advert: AdvertItem) => void }) => {
  const width = useWindowDimensions().width - 20;
  const { memberCenterBottomAdverts: adverts } = useAppSelector(selectAccount);
  if (!adverts?.length) return null;
  const height = width * 0.348;
  return (
    <View style={styles.place}>
      <Carousel width={width} height={height} autoplay>
        {adverts.map((advert, index) => (
          <Button
            guard="main"
            key={index}
            activeOpacity={0.9}
            label={advert.Title}
            onPress={() => onPress(advert)}
          >
            <Picture source={advert.PictureUrl ?? ''} style={{ width, height }} />
          </Button>
        ))}
      </Carousel>
    </View>
  );
};

const styles = StyleSheet.create({
  place: { marginTop: 10, marginHorizontal: 10, borderRadius: 8, overflow: 'hidden' },
});
