import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Picture } from '@/components/ui/Picture';
import emptyBottle from '../images/kong.png';

/** A wine's picture, or the empty bottle when it has none or it fails to load. `style` sets the size. */
export const WinePicture = ({ uri, style }: { uri?: string | null; style: StyleProp<ViewStyle> }) => {
  const [failedUri, setFailedUri] = useState<string>();
  if (uri && uri !== failedUri)
    return <Picture source={uri} fit="contain" style={style} onError={() => setFailedUri(uri)} />;
  return (
    <View style={style}>
      <Image source={emptyBottle} resizeMode="contain" style={styles.bottle} />
    </View>
  );
};

const styles = StyleSheet.create({ bottle: { width: '100%', height: '100%' } });
