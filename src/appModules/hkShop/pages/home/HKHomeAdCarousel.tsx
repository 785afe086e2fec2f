import { useEffect } from 'react';
import { useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import { Deferred } from '@/components/ui/Deferred';
import { Picture } from '@/components/ui/Picture';
import { useAppSelector } from '@/store/selectors';
import { ColorInfo } from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import { homeAdDataActionStartCreate } from '../../store/home/actions';
import type { HKHomeAdvert } from '../../store/home/types';
import { advertTarget } from './homeRules';

export const HKHomeAdCarousel = ({ navigation }: { navigation: HKNavigation }) => {
  const dispatch = useDispatch();
  const adverts = useAppSelector(state => state.hkRootStore.homeAdDataStore.ResultData);
  const { width } = useWindowDimensions();
  const size = { width, height: (width * 10) / 23 };
  useEffect(() => void dispatch(homeAdDataActionStartCreate()), [dispatch]);

  const open = (advert: HKHomeAdvert) => {
    const target = advertTarget(advert);
    if (target) navigation.open(target);
  };
  return (
    <View style={[size, { backgroundColor: ColorInfo.grayEF }]}>
      {adverts.length > 0 && (
        <Deferred>
          <Carousel height={size.height} autoplay>
            {adverts.map((advert, index) => (
              <Button
                key={index}
                label="广告"
                style={size}
                activeOpacity={1}
                guard="hk"
                onPress={() => open(advert)}
              >
                {!!advert.appPicUrl && <Picture source={advert.appPicUrl} style={size} />}
              </Button>
            ))}
          </Carousel>
        </Deferred>
      )}
    </View>
  );
};
