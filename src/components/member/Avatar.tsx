import { Image, type StyleProp, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/ui/Picture';
import defaultAvatar from '@/img/txbg.jpg';
import { ExtraUtil } from '@/utils/ExtraUtil';

interface Props {
  source?: string | null;
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** A round picture above the default avatar, which shows when there is none. */
export const Avatar = ({ source, size, style }: Props) => (
  <View style={[{ width: size, height: size, borderRadius: size / 2, overflow: 'hidden' }, style]}>
    <Image source={defaultAvatar} style={filling} />
    {!ExtraUtil.isNullStr(source) && (
      <Picture source={source} placeholderColor="transparent" style={filling} />
    )}
  </View>
);

const filling = { position: 'absolute', width: '100%', height: '100%' } as const;
