import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { CommonStyle } from '@/theme/CommonStyle';

interface Props {
  title?: string;
  /** Replaces the title. */
  children?: ReactNode;
  /** Grey, at the right. */
  detail?: string;
  height?: number;
  onPress: () => void;
}

export const SettingRow = ({ title, children, detail, height = 50, onPress }: Props) => (
  <Button guard="main" style={[styles.row, { minHeight: height }]} onPress={onPress}>
    {children ?? <Text style={styles.title}>{title}</Text>}
    <Text numberOfLines={1} style={[styles.detail, !children && styles.rest]}>
      {detail}
    </Text>
    <Iconfont name="icon-arrow-right" size={14} color={CommonStyle.graybbb} />
  </Button>
);

export const SettingGroup = ({ children }: { children: ReactNode }) => (
  <View style={styles.group}>{children}</View>
);

const styles = StyleSheet.create({
  group: { marginTop: 10, gap: 1 },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 15,
    backgroundColor: CommonStyle.white,
  },
  title: { fontSize: 15 },
  detail: { marginLeft: 12, marginRight: 6, fontSize: 13, color: CommonStyle.black9, textAlign: 'right' },
  rest: { flex: 1 },
});
