import { Image } from 'react-native';
import { Picture } from '@/components/ui/Picture';
import { getHKImgsFile, imgsName } from '../../data/hkImgs';

/** A square product picture, or the shop's placeholder without one. */
export const WinePicture = ({ uri, size }: { uri?: string | null; size: number }) =>
  uri ? (
    <Picture source={uri} fit="contain" style={{ width: size, height: size }} />
  ) : (
    <Image
      source={getHKImgsFile(imgsName.defaultLogo)}
      resizeMode="contain"
      style={{ width: size, height: size }}
    />
  );
