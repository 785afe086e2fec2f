import { type Ref, useImperativeHandle, useRef } from 'react';
import {
  type StyleProp,
  StyleSheet,
  type TextStyle,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Text, TextInput, type TextInputHandle } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ColorInfo } from '@/theme/hkColors';
import {
  decreaseQuantity,
  increaseQuantity,
  QuantityInputService,
  type QuantitySource,
  type QuantityValidation,
  typedQuantity,
  validateQuantity,
} from '../../utils/QuantityInputService';

export interface QuantityInputHandle {
  blur(): void;
}

interface Props {
  ref?: Ref<QuantityInputHandle>;
  /** Never written to: the owner stores what the callbacks report. */
  source: QuantitySource;
  /** When false it is a label, and taps reach the view around it. */
  editable?: boolean;
  width?: number;
  height?: number;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
  buttonTextStyle?: StyleProp<TextStyle>;
  showToast?: (text: string) => void;
  /** From the buttons, and the corrected quantity when typing ends. */
  onChangeQuantity?: (quantity: number) => void;
  /** While typing: not above the maximum, but otherwise unchecked. */
  onChangeText?: (quantity: number | '') => void;
  /** Called after `onChangeQuantity`; `result` is the validation result of the typed text. */
  onBlur?: (validation: QuantityValidation) => void;
}

export const QuantityInput = ({ ref, source, editable = true, onChangeQuantity, ...props }: Props) => {
  const window = useWindowDimensions();
  const { width = window.width * 0.15, height = window.height * 0.04 } = props;
  const field = useRef<TextInputHandle>(null);
  useImperativeHandle(ref, () => ({ blur: () => field.current?.blur() }));

  const increase = () => {
    const quantity = increaseQuantity(source);
    if (quantity === undefined) props.showToast?.('库存不足');
    else if (quantity !== source.inputQuantity) onChangeQuantity?.(quantity);
  };
  const endTyping = () => {
    const validation = validateQuantity(source);
    onChangeQuantity?.(validation.validatedQuantity);
    props.onBlur?.(validation);
  };
  const button = (text: string, label: string, isEnabled: boolean, onPress: () => void) => {
    const textStyle = [styles.sign, !isEnabled && styles.disabled, props.buttonTextStyle];
    return editable ? (
      <TextButton
        {...{ text, label, onPress }}
        disabled={!isEnabled}
        activeOpacity={0.6}
        containerStyle={styles.button}
        style={textStyle}
      />
    ) : (
      <View style={styles.button}>
        <Text style={textStyle}>{text}</Text>
      </View>
    );
  };

  const isAboveMinimum =
    (source.inputQuantity || 0) > QuantityInputService.getInstance().getMinPurchaseQuantity(source);
  const value = String(source.inputQuantity ?? '');
  return (
    <View style={[styles.box, { width, height }, props.style]}>
      {button('-', '减少数量', isAboveMinimum, () => onChangeQuantity?.(decreaseQuantity(source)))}
      <View style={styles.middle}>
        {editable ? (
          <TextInput
            ref={field}
            aria-label="数量"
            style={[styles.number, styles.field, props.textStyle]}
            value={value}
            maxLength={9}
            keyboardType="number-pad"
            returnKeyType="done"
            onChangeText={text => props.onChangeText?.(typedQuantity(source, text))}
            onBlur={endTyping}
          />
        ) : (
          <Text style={[styles.number, props.textStyle]}>{value}</Text>
        )}
      </View>
      {button('+', '增加数量', editable, increase)}
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    borderWidth: 1,
    borderColor: ColorInfo.grayE6,
    backgroundColor: ColorInfo.white,
  },
  button: { flex: 3, alignItems: 'center', justifyContent: 'center' },
  sign: { fontSize: 18, color: ColorInfo.black3 },
  disabled: { color: ColorInfo.grayb },
  middle: {
    flex: 6,
    justifyContent: 'center',
    borderLeftWidth: 1,
    borderRightWidth: 1,
    borderColor: ColorInfo.grayE6,
  },
  number: { fontSize: 14, color: ColorInfo.black3, textAlign: 'center' },
  field: { flex: 1, width: '100%', padding: 0 },
});
