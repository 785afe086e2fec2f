import {
  Text as PlainText,
  TextInput as PlainTextInput,
  StyleSheet,
  type TextInputProps,
  type TextProps,
} from 'react-native';

/** Text as the whole app draws it; what a screen gives overrides the defaults. */
export const Text = ({ style, ...props }: TextProps) => (
  <PlainText allowFontScaling={false} {...props} style={[styles.text, style]} />
);

export const TextInput = ({ style, ...props }: TextInputProps & { ref?: React.Ref<PlainTextInput> }) => (
  <PlainTextInput allowFontScaling={false} {...props} style={[styles.input, style]} />
);
export type TextInputHandle = PlainTextInput;

const styles = StyleSheet.create({
  text: { color: '#222', includeFontPadding: false, textAlignVertical: 'center' },
  input: { paddingVertical: 0 },
});
