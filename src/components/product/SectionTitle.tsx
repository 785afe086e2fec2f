import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';

interface Props {
  title?: ReactNode;
  /** Follows the title. */
  children?: ReactNode;
  openMore?: () => void;
}

/** The heading of a block of products, with "更多" at its right end where there is more. */
export const SectionTitle = ({ title, children, openMore }: Props) => (
  <View style={styles.row}>
    <View style={styles.bar} />
    <Text style={styles.title} numberOfLines={1}>
      {title}
    </Text>
    {children}
    {openMore && (
      <Button guard="main" style={styles.more} onPress={openMore}>
        <Text>更多</Text>
        <Iconfont name="icon-arrow-right" size={16} />
      </Button>
    )}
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
  title: { flexShrink: 1, fontSize: 16, fontWeight: 'bold' },
  more: { marginLeft: 'auto', flexDirection: 'row', alignItems: 'center' },
});
