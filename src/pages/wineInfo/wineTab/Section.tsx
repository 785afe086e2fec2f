import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';

export const Section = ({ title, children }: { title?: string; children: ReactNode }) => (
  <View style={styles.section}>
    {!!title && <Text style={styles.title}>{title}</Text>}
    {children}
  </View>
);

const styles = StyleSheet.create({
  section: { marginTop: 10, backgroundColor: CommonStyle.white },
  title: {
    paddingVertical: 12,
    paddingHorizontal: 10,
    fontSize: 15,
    fontWeight: 'bold',
    color: CommonStyle.black3,
  },
});
