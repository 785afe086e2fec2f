import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Colors } from '@/theme/colors';
import { Button } from './Button';
import { Text } from './Text';

interface Props {
  confirmText: string;
  /** Without it the confirm button takes the whole width. */
  cancelText?: string;
  onConfirm: () => void;
  onCancel: () => void;
  confirmColor?: string;
  confirmTextColor?: string;
  textStyle?: StyleProp<TextStyle>;
}

/** The button row at the bottom of a dialog. */
export const DialogButtons = ({
  confirmColor = Colors.PrimaryRed,
  confirmTextColor = Colors.White,
  ...props
}: Props) => (
  <View style={styles.row}>
    {props.cancelText !== undefined && (
      <Button
        guard="dialog"
        activeOpacity={1}
        style={[styles.button, styles.cancel]}
        onPress={props.onCancel}
      >
        <Text style={[styles.text, { color: Colors.Black6 }, props.textStyle]}>{props.cancelText}</Text>
      </Button>
    )}
    <Button
      guard="dialog"
      activeOpacity={1}
      style={[styles.button, { backgroundColor: confirmColor, borderTopColor: confirmColor }]}
      onPress={props.onConfirm}
    >
      <Text style={[styles.text, { color: confirmTextColor }, props.textStyle]}>{props.confirmText}</Text>
    </Button>
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  button: { flex: 1, padding: 15, borderTopWidth: 1 },
  cancel: { backgroundColor: Colors.White, borderTopColor: Colors.GrayEF },
  text: { fontSize: 15, textAlign: 'center' },
});
