import { ScrollView, StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ColorInfo } from '../../hkKitBarrel';

/** The conditions that a list is filtered by. */
export const CheckedStrip = ({ titles, onClear }: { titles: string[]; onClear: () => void }) =>
  titles.length ? (
    <View testID="checkedStrip" style={styles.strip}>
      <Text style={styles.label}>已选:</Text>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} contentContainerStyle={styles.titles}>
        {titles.map((title, index) => (
          <View key={index} style={styles.chip}>
            <Text style={styles.title}>{title}</Text>
          </View>
        ))}
      </ScrollView>
      <TextButton
        text="清除"
        containerStyle={styles.clear}
        style={styles.label}
        guard="hk"
        onPress={onClear}
      />
    </View>
  ) : null;

const styles = StyleSheet.create({
  strip: {
    height: 38,
    marginTop: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingLeft: 10,
    backgroundColor: ColorInfo.white,
  },
  label: { fontSize: 13, color: ColorInfo.gray6 },
  titles: { gap: 6 },
  chip: {
    paddingHorizontal: 8,
    paddingVertical: 3,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: ColorInfo.bgred,
  },
  title: { fontSize: 12, color: ColorInfo.bgred },
  clear: { height: 38, justifyContent: 'center', paddingHorizontal: 12 },
});
