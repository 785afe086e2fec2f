import { StyleSheet, View } from 'react-native';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import type { CabinetTheme } from '../CabinetTheme';

interface Props {
  theme: CabinetTheme;
  icon: IconName;
  label: string;
  value?: string | null;
}

export const WinePropertyRow = ({ theme, icon, label, value }: Props) => (
  <View style={styles.row}>
    <Iconfont name={icon} size={17} color={theme.accent} />
    <Text style={[styles.label, { color: theme.muted }]}>{label}</Text>
    <Text style={[styles.value, { color: theme.text }]}>{value}</Text>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, paddingHorizontal: 15, paddingVertical: 13 },
  label: { fontSize: 14 },
  value: { flex: 1, marginLeft: 12, fontSize: 14, textAlign: 'right' },
});
