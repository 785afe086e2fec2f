import { ActivityIndicator, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import { Colors } from '@/theme/colors';
import { Button, type ButtonProps } from './Button';
import { Text } from './Text';

interface Props extends Pick<ButtonProps, 'onPress' | 'guard' | 'disabled' | 'activeOpacity' | 'style'> {
  text: string;
  /** Shows a spinner instead of the text; presses still fire unless it is `disabled`. */
  isLoading?: boolean;
  loadingText?: string;
  loadingViewColor?: string;
  textStyle?: StyleProp<TextStyle>;
  disabledStyle?: StyleProp<ViewStyle>;
  disabledTextStyle?: StyleProp<TextStyle>;
}

export const LoadingButton = ({
  text,
  isLoading,
  loadingText,
  loadingViewColor = Colors.White,
  style,
  textStyle,
  disabledStyle = styles.disabled,
  disabledTextStyle,
  ...button
}: Props) => (
  <Button
    activeOpacity={0.6}
    label={(isLoading && loadingText) || text}
    {...button}
    style={[styles.button, style, button.disabled && disabledStyle]}
  >
    {isLoading ? (
      <>
        <ActivityIndicator size="small" color={loadingViewColor} />
        {!!loadingText && (
          <Text style={[styles.text, textStyle, { color: loadingViewColor }]}>{loadingText}</Text>
        )}
      </>
    ) : (
      <Text style={[styles.text, textStyle, button.disabled && disabledTextStyle]}>{text}</Text>
    )}
  </Button>
);

const styles = StyleSheet.create({
  button: {
    width: '70%',
    // 15 % of the width.
    aspectRatio: 20 / 3,
    flexDirection: 'row',
    gap: 8,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 5,
    backgroundColor: Colors.PrimaryRed,
  },
  disabled: { backgroundColor: Colors.GrayCC },
  text: { fontSize: 18, color: Colors.White },
});
