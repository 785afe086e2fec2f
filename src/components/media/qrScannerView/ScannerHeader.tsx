import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { accents } from '@/theme/accents';
import { Colors } from '@/theme/colors';

/** The translucent top bar above a camera. */
export const ScannerHeader = ({ title, onBack }: { title: string; onBack: () => void }) => {
  const side = useWindowDimensions().height * 0.06;
  return (
    <View style={styles.band}>
      <CustomStatusBar theme={themeSet.WHITE_THEME} />
      <View style={[styles.row, { paddingRight: side }]}>
        <Button label="返回" style={[styles.back, { width: side, height: side }]} onPress={onBack}>
          <Iconfont name="icon-arrow-left" size={20} color={Colors.White} />
        </Button>
        <Text numberOfLines={1} style={styles.title}>
          {title}
        </Text>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  band: { backgroundColor: accents.lightMask },
  row: { flexDirection: 'row', alignItems: 'center' },
  back: { alignItems: 'center', justifyContent: 'center' },
  title: { flex: 1, fontSize: 17, color: Colors.White, textAlign: 'center' },
});
