import { StyleSheet, View } from 'react-native';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { Colors } from '../../constants/CabinetColors';

/** A remark or an error under a form's fields. */
export const FormHint = ({ text, color = Colors.gray888 }: { text: string; color?: string }) => (
  <View style={styles.line}>
    <Iconfont name="icon-tip-line" size={15} color={color} />
    <Text style={[styles.text, { color }]}>{text}</Text>
  </View>
);

const styles = StyleSheet.create({
  line: { flexDirection: 'row', alignItems: 'center', gap: 5, marginTop: 12 },
  text: { flex: 1, fontSize: 13 },
});
