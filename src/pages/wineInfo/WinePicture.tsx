import { Image, type ImageStyle, type ViewStyle } from 'react-native';
import { Picture } from '@/components/ui/Picture';
import defaultLogo from '@/img/default_logo.jpg';

/** Shows the shop's logo when there is no picture. */
export const WinePicture = ({ uri, style }: { uri?: string; style: ImageStyle & ViewStyle }) =>
  uri ? (
    <Picture source={uri} fit="contain" style={style} />
  ) : (
    <Image source={defaultLogo} resizeMode="contain" style={style} />
  );
