import { Children, type ComponentProps, Fragment, type ReactNode } from 'react';
import { ScrollView, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { Text, TextInput } from '@/components/ui/Text';
import { osIsIos } from '@/platform/os';
import { Colors } from '../constants/VirCabinetColors';

/** A page's column of cards. */
export const FormScroll = ({ children }: { children: ReactNode }) => (
  <ScrollView
    keyboardShouldPersistTaps="handled"
    keyboardDismissMode={osIsIos ? 'on-drag' : 'none'}
    contentContainerStyle={styles.column}
  >
    {children}
  </ScrollView>
);

/** Rows with a line between them. */
export const Card = ({ children, style }: { children: ReactNode; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.card, style]}>
    {Children.toArray(children).map((row, index) => (
      <Fragment key={index}>
        {index > 0 && <View style={styles.separator} />}
        {row}
      </Fragment>
    ))}
  </View>
);

export const Row = ({ label, children }: { label?: string | null; children?: ReactNode }) => (
  <View style={styles.row}>
    {!!label && <Text style={styles.label}>{label}</Text>}
    {children}
  </View>
);

interface LinkRowProps {
  icon?: IconName;
  label: string;
  value?: string | null;
  onPress: () => void;
}

export const LinkRow = ({ icon, label, value, onPress }: LinkRowProps) => (
  <Button guard="main" style={styles.row} onPress={onPress}>
    {!!icon && <Iconfont name={icon} size={20} color={Colors.themeBlue} />}
    <Text style={styles.label}>{label}</Text>
    <Text style={styles.value} numberOfLines={1}>
      {value}
    </Text>
    <Iconfont name="icon-arrow-right" size={16} color={Colors.gray78} />
  </Button>
);

interface FieldRowProps extends ComponentProps<typeof TextInput> {
  label?: string;
  value: string;
  onChangeText: (text: string) => void;
  clearable?: boolean;
}

export const FieldRow = ({ label, clearable = true, ...input }: FieldRowProps) => (
  <Row label={label}>
    <TextInput
      aria-label={label}
      placeholderTextColor={Colors.gray78}
      returnKeyType="done"
      returnKeyLabel="完成"
      {...input}
      style={styles.input}
    />
    {clearable && input.value !== '' && (
      <Button label="清空" hitSlop={12} onPress={() => input.onChangeText('')}>
        <Iconfont name="icon-closed" size={16} color={Colors.gray78} />
      </Button>
    )}
  </Row>
);

/** For a field whose return key moves the focus on. Leaving the field first would close and reopen the keyboard. */
export const nextKey = {
  returnKeyType: 'next',
  returnKeyLabel: '下一步',
  submitBehavior: 'submit',
} as const;

export const yearField = {
  label: '酒款年份',
  placeholder: '请输入酒款年份（无年份可不填）',
  keyboardType: 'phone-pad',
} as const;

export const Caption = ({ text }: { text: string }) => <Text style={styles.caption}>{text}</Text>;

export const BlueButton = ({ style, textStyle, ...props }: ComponentProps<typeof LoadingButton>) => (
  <LoadingButton {...props} style={[styles.button, style]} textStyle={[styles.buttonText, textStyle]} />
);

export const TickMark = ({ isTicked }: { isTicked?: boolean | null }) => (
  <Iconfont
    name={isTicked ? 'icon-selected' : 'icon-no-select'}
    size={20}
    color={isTicked ? Colors.themeBlue : Colors.gray9}
  />
);

const styles = StyleSheet.create({
  column: { gap: 12, padding: 12 },
  card: { borderRadius: 10, backgroundColor: Colors.black252525 },
  separator: { height: StyleSheet.hairlineWidth, marginHorizontal: 14, backgroundColor: Colors.borderColor3 },
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: 10,
    paddingHorizontal: 14,
  },
  label: { flexShrink: 1, fontSize: 15, color: Colors.d1d1d1 },
  value: { flex: 1, fontSize: 14, color: Colors.gray9, textAlign: 'right' },
  input: { flex: 1, width: 0, height: 52, fontSize: 14, color: Colors.white },
  caption: { marginHorizontal: 4, fontSize: 13, color: Colors.gray9 },
  button: {
    width: 'auto',
    aspectRatio: 'auto',
    height: 40,
    borderRadius: 20,
    backgroundColor: Colors.themeBlue,
  },
  buttonText: { fontSize: 16 },
});
