import type { ComponentProps } from 'react';
import { StyleSheet } from 'react-native';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { Colors } from '../constants/CabinetColors';

/** The cabinet's main button. It fills its parent's width and takes no presses while loading. */
export const GoldButton = ({ style, textStyle, ...props }: ComponentProps<typeof LoadingButton>) => (
  <LoadingButton
    loadingViewColor={Colors.black}
    disabled={props.isLoading}
    disabledStyle={props.isLoading ? styles.loading : styles.disabled}
    {...props}
    style={[styles.button, style]}
    textStyle={[styles.text, textStyle]}
  />
);

const styles = StyleSheet.create({
  button: { width: 'auto', aspectRatio: 'auto', height: 44, backgroundColor: Colors.gold },
  loading: { backgroundColor: Colors.gold },
  disabled: { backgroundColor: Colors.balck555 },
  text: { fontSize: 16, color: Colors.black },
});
