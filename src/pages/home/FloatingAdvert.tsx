import { Animated, StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import type { LiveAdvertModel } from '@/store/mainPage/records';
import type { AdvertImageAd, PopupAdModel } from '@/store/popup/records';
import { ExtraUtil } from '@/utils/ExtraUtil';
import type { HomeNavigator } from './homeNavigator';

interface Props {
  live?: LiveAdvertModel;
  advert?: Partial<AdvertImageAd>;
  /** The offset from the bottom of the page. */
  bottom: Animated.AnimatedInterpolation<number>;
  nav: HomeNavigator;
}

/** The floating advert. A live show takes precedence. */
export const FloatingAdvert = ({ live, advert, bottom, nav }: Props) => {
  if (live && ExtraUtil.isHttpStartUrl(live.PicUrl)) {
    const open = () => nav.openLiveAdvert(live);
    return <Floating look={live} picture={live.PicUrl} side={54} right={3} bottom={bottom} onPress={open} />;
  }
  if (advert?.ImageUrl && ExtraUtil.isHttpStartUrl(advert.ImageUrl)) {
    const open = () => nav.openAdvertLink(advert.Url);
    return (
      <Floating look={advert} picture={advert.ImageUrl} side={56} right={1} bottom={bottom} onPress={open} />
    );
  }
  return null;
};

/** The response holds a list of adverts or a single one, or is the advert itself. */
export const floatingAdvertOf = (reply: PopupAdModel): Partial<AdvertImageAd> => {
  // A product advert has no `ImageUrl`, so it is never rendered here.
  const Data = reply.Data as AdvertImageAd | AdvertImageAd[] | undefined;
  return (Array.isArray(Data) ? Data[0] : Data) ?? (reply as Partial<AdvertImageAd>);
};

interface FloatingProps {
  look: { width?: number; height?: number; right?: number; opacity?: number };
  picture: string;
  side: number;
  right: number;
  bottom: Animated.AnimatedInterpolation<number>;
  onPress: () => void;
}

const Floating = ({ look, picture, side, right, bottom, onPress }: FloatingProps) => {
  const size = { width: look.width || side, height: look.height || side };
  const place = { right: look.right ?? right, opacity: look.opacity ?? 1 };
  return (
    <Animated.View
      style={[styles.place, size, place, { transform: [{ translateY: Animated.multiply(bottom, -1) }] }]}
    >
      <Button guard="main" label="活动" onPress={onPress}>
        <Picture source={picture} fit="contain" placeholderColor="transparent" alwaysReload style={size} />
      </Button>
    </Animated.View>
  );
};

const styles = StyleSheet.create({ place: { position: 'absolute', bottom: 0 } });
