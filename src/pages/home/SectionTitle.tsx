import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/text';
import { CommonStyle } from '@/utils/CommonStyle';

/** The heading of a part of the feed; what leads on stands at its right end. */
export const SectionTitle = ({ title, children }: { title?: ReactNode; children?: ReactNode }) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <Text style={styles.title} numberOfLines={1}>
      {title}
    </Text>
    {children}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', paddingTop: 5, paddingBottom: 10 },
  bar: {
    width: 5,
    height: 18,
    marginRight: 6,
    borderRadius: 3,
    backgroundColor: CommonStyle.recommendTitleTipBg,
  },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold' },
});
