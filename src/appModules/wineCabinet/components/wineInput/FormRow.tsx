import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text, TextInput } from '@/components/ui/Text';
import { Colors } from '../../constants/CabinetColors';

/** One underlined line of a form. */
export const FormRow = ({ label, children }: { label?: string; children: ReactNode }) => (
  <View style={styles.row}>
    {!!label && <Text style={styles.label}>{label}</Text>}
    {children}
  </View>
);

type FieldProps = ComponentProps<typeof TextInput> & {
  /** Adds a clear button while the field holds text. */
  clearable?: boolean;
};

/** The text field of a `FormRow`. */
export const FormField = ({ clearable, ...props }: FieldProps) => (
  <>
    <TextInput
      placeholderTextColor={Colors.gray78}
      returnKeyType="done"
      returnKeyLabel="完成"
      style={styles.field}
      {...props}
    />
    {clearable && !!props.value && (
      <Button label="清空" hitSlop={10} onPress={() => props.onChangeText?.('')}>
        <Iconfont name="icon-closed" size={16} color={Colors.gray78} />
      </Button>
    )}
  </>
);

const styles = StyleSheet.create({
  row: {
    height: 50,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 15,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: Colors.gray40,
  },
  label: { fontSize: 15, color: Colors.whiteD1 },
  field: { flex: 1, minWidth: 0, height: 40, fontSize: 15, color: Colors.white },
});
