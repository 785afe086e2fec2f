import { type ComponentProps, type ReactNode, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { LoadingButton } from '@/components/ui/LoadingButton';
import { Text, TextInput } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';

export const FormBody = ({ children }: { children: ReactNode }) => (
  <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.body}>
    {children}
  </ScrollView>
);

export interface FormRowProps extends ComponentProps<typeof TextInput> {
  label?: string;
  labelWidth?: number;
  /** Shown at the row's end. */
  children?: ReactNode;
}

export const FormRow = ({ label, labelWidth = 48, children, ...input }: FormRowProps) => (
  <View style={styles.row}>
    {!!label && <Text style={[styles.label, { minWidth: labelWidth }]}>{label}</Text>}
    <TextInput
      style={styles.input}
      aria-label={label?.replace(/\s/g, '')}
      autoCapitalize="none"
      autoCorrect={false}
      clearButtonMode="while-editing"
      placeholderTextColor={ColorInfo.grayb}
      returnKeyType="next"
      returnKeyLabel="完成"
      {...input}
    />
    {children}
  </View>
);

export const eyeOf = (showPW: boolean) =>
  showPW
    ? ({ name: 'icon-eye', color: ColorInfo.black3, label: '隐藏密码' } as const)
    : ({ name: 'icon-eye-hide', color: ColorInfo.grayC8, label: '显示密码' } as const);

/** The login field takes no more, so a new password may not be longer. */
export const MAX_PASSWORD_LENGTH = 20;

export const PasswordRow = (props: FormRowProps) => {
  const [showPW, setShowPW] = useState(false);
  const { label, ...glyph } = eyeOf(showPW);
  return (
    <FormRow maxLength={MAX_PASSWORD_LENGTH} secureTextEntry={!showPW} {...props}>
      <Button style={styles.eye} label={label} onPress={() => setShowPW(!showPW)}>
        <Iconfont {...glyph} size={22} />
      </Button>
    </FormRow>
  );
};

export const SubmitButton = ({ style, ...props }: ComponentProps<typeof LoadingButton>) => (
  <LoadingButton
    guard="hk"
    style={[styles.submit, style]}
    textStyle={styles.submitText}
    disabledStyle={styles.disabled}
    {...props}
  />
);

export const LinkRow = ({ children }: { children: ReactNode }) => (
  <View style={styles.links}>{children}</View>
);

export const Link = ({ text, color, onPress }: { text: string; color?: string; onPress: () => void }) => (
  <Button guard="hk" style={styles.link} onPress={onPress}>
    <Text style={[styles.linkText, !!color && { color }]}>{text}</Text>
  </Button>
);

export const Spacer = () => <View style={styles.spacer} />;

const styles = StyleSheet.create({
  body: { paddingTop: 10, paddingBottom: 20 },
  row: {
    height: 50,
    paddingLeft: 15,
    flexDirection: 'row',
    alignItems: 'center',
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ColorInfo.grayE6,
    backgroundColor: ColorInfo.white,
  },
  label: { marginRight: 15, fontSize: 15 },
  input: {
    flex: 1,
    minWidth: 0,
    height: 49,
    paddingVertical: 0,
    paddingLeft: 0,
    paddingRight: 10,
    fontSize: 15,
  },
  eye: { alignSelf: 'stretch', justifyContent: 'center', paddingHorizontal: 15 },
  submit: { width: '90%', aspectRatio: 8, marginTop: 15, alignSelf: 'center' },
  submitText: { fontSize: 16 },
  disabled: { backgroundColor: ColorInfo.grayD8 },
  links: { width: '90%', alignSelf: 'center', flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  link: { paddingVertical: 12 },
  linkText: { fontSize: 13, color: ColorInfo.gray6 },
  spacer: { flex: 1 },
});
