import {
  type StyleProp,
  StyleSheet,
  type TextInputProps,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { TextInput } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ColorInfo } from '@/theme/hkColors';

interface FieldProps
  extends Pick<
    TextInputProps,
    'value' | 'placeholder' | 'placeholderTextColor' | 'keyboardType' | 'onChangeText'
  > {
  clearButtonVisible?: boolean;
  /** Defaults to `onChangeText('')`. */
  onClearText?: () => void;
  style?: StyleProp<ViewStyle>;
}

export const ClearableInput = ({
  clearButtonVisible = true,
  onClearText,
  style,
  value = '',
  ...input
}: FieldProps) => (
  <View style={[styles.box, style]}>
    <TextInput
      style={styles.input}
      autoCapitalize="none"
      autoCorrect={false}
      {...input}
      value={value}
      placeholder={input.placeholder ?? '请输入文本'}
      placeholderTextColor={input.placeholderTextColor ?? ColorInfo.gray80}
    />
    {clearButtonVisible && value !== '' && (
      <Button style={styles.clear} label="清除" onPress={onClearText ?? (() => input.onChangeText?.(''))}>
        <Iconfont name="icon-closed" size={18} color={ColorInfo.grayC8} />
      </Button>
    )}
  </View>
);

interface Props extends FieldProps {
  buttonText?: string;
  onPressButton?: () => void;
  buttonDisable?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  disableButtonStyle?: StyleProp<ViewStyle>;
  disableButtonTextStyle?: StyleProp<TextStyle>;
}

/** A field for a code, with its button. */
export const SingleInputRow = ({
  buttonText = '确定',
  onPressButton,
  buttonDisable,
  style,
  buttonStyle,
  buttonTextStyle,
  disableButtonStyle,
  disableButtonTextStyle,
  ...field
}: Props) => (
  <View style={[styles.row, style]}>
    <ClearableInput {...field} style={styles.filled} />
    <TextButton
      text={buttonText}
      disabled={buttonDisable}
      containerStyle={[styles.button, buttonStyle, buttonDisable && [styles.disabled, disableButtonStyle]]}
      style={[
        styles.buttonText,
        buttonTextStyle,
        buttonDisable && [styles.disabledText, disableButtonTextStyle],
      ]}
      onPress={onPressButton}
    />
  </View>
);

const styles = StyleSheet.create({
  row: { height: 55, flexDirection: 'row', padding: 10, gap: 10, backgroundColor: ColorInfo.white },
  box: { flexDirection: 'row' },
  filled: { flex: 1, borderRadius: 3, backgroundColor: ColorInfo.bgf1f2f3 },
  input: { flex: 1, minWidth: 0, paddingVertical: 0, paddingLeft: 10, fontSize: 14 },
  clear: { justifyContent: 'center', paddingHorizontal: 8 },
  button: {
    justifyContent: 'center',
    paddingHorizontal: 20,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: ColorInfo.bgred,
  },
  buttonText: { fontSize: 14, color: ColorInfo.bgred },
  disabled: { borderColor: ColorInfo.grayC8, backgroundColor: ColorInfo.grayC8 },
  disabledText: { color: ColorInfo.white },
});
