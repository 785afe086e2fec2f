import { Image, StyleSheet, View } from 'react-native';
import { Picture } from '@/components/ui/Picture';
import { useAppSelector } from '@/store/selectors';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { getHKImgsFile, imgsName } from '../../data/hkImgs';
import { selectHKLoginSubject } from '../../utils/hkLogin';

/** The customer's picture above the default one, which shows for a guest and when it fails to load. */
export const HKAvatar = ({ size }: { size: number }) => {
  const url = useAppSelector(selectHKLoginSubject).account?.portraitIconUrl;
  const box = { width: size, height: size };
  return (
    <View style={[box, { borderRadius: size / 2, overflow: 'hidden' }]}>
      <Image source={getHKImgsFile(imgsName.default_tx)} style={box} />
      {!ExtraUtil.isNullStr(url) && (
        <Picture source={url} placeholderColor="transparent" style={[StyleSheet.absoluteFill, box]} />
      )}
    </View>
  );
};
