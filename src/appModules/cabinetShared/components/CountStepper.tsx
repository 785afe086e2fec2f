import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text, TextInput, type TextInputHandle } from '@/components/ui/Text';
import { digitsOf, settledCount, steppedCount } from '../utils/wineInput';
import type { CabinetTheme } from './CabinetTheme';

interface Props {
  ref?: Ref<TextInputHandle>;
  theme: CabinetTheme;
  /** Names the field for screen readers. */
  label?: string;
  /** Leaving the field keeps a typed 0, for a form that refuses it with a text. */
  keepsZero?: boolean;
  /** May be empty or "0" while the user types: submit `settledCount(count)`. */
  count: string;
  onChange: (count: string) => void;
  /** After a step and when the field is left, with a count of at least 1. */
  onSettled?: (count: string) => void;
}

/** The number of bottles: "-", a field and "+". */
export const CountStepper = ({
  ref,
  theme,
  label = '瓶数',
  keepsZero,
  count,
  onChange,
  onSettled,
}: Props) => {
  const settle = (next: string) => {
    onChange(next);
    onSettled?.(next);
  };
  const stepButton = (sign: string, label: string, step: 1 | -1) => (
    <Button label={label} style={styles.step} onPress={() => settle(steppedCount(count, step))}>
      <Text style={[styles.sign, { color: theme.text }]}>{sign}</Text>
    </Button>
  );
  return (
    <View style={[styles.frame, { borderColor: theme.muted }]}>
      {stepButton('-', '减少数量', -1)}
      <TextInput
        ref={ref}
        aria-label={label}
        value={count}
        keyboardType="number-pad"
        returnKeyType="done"
        returnKeyLabel="完成"
        style={[styles.field, { color: theme.text, borderColor: theme.muted }]}
        onChangeText={text => onChange(digitsOf(text))}
        onBlur={() => settle((keepsZero && count) || settledCount(count))}
      />
      {stepButton('+', '增加数量', 1)}
    </View>
  );
};

const styles = StyleSheet.create({
  frame: { flexDirection: 'row', borderWidth: StyleSheet.hairlineWidth, borderRadius: 3 },
  step: { width: 30, height: 28, alignItems: 'center', justifyContent: 'center' },
  sign: { fontSize: 18 },
  field: {
    width: 42,
    height: 28,
    paddingHorizontal: 0,
    borderLeftWidth: StyleSheet.hairlineWidth,
    borderRightWidth: StyleSheet.hairlineWidth,
    fontSize: 14,
    textAlign: 'center',
  },
});
