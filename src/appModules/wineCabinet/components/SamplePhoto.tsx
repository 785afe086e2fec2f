import { Image, type ImageSourcePropType, StyleSheet, useWindowDimensions, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { Colors } from '../constants/CabinetColors';

interface Props {
  source: ImageSourcePropType;
  /** As a fraction of the window's width. */
  widthShare: number;
  /** Width divided by height. */
  ratio: number;
  caption?: string;
}

/** Shows how to photograph a wine. */
export const SamplePhoto = ({ source, widthShare, ratio, caption }: Props) => {
  const width = useWindowDimensions().width * widthShare;
  return (
    <View style={styles.frame}>
      <Image source={source} style={[styles.photo, { width, height: width / ratio }]} />
      {!!caption && <Text style={styles.caption}>{caption}</Text>}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { alignItems: 'center', gap: 10 },
  photo: { borderRadius: 4 },
  caption: { fontSize: 13, color: Colors.gray888 },
});
