import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ColorInfo } from '@/theme/hkColors';

export const TickMark = ({ isChecked }: { isChecked?: boolean | null }) => (
  <Iconfont
    name={isChecked ? 'icon-ok' : 'icon-no-select'}
    color={isChecked ? ColorInfo.bgred : ColorInfo.gray9}
  />
);

interface Props {
  isChecked?: boolean | null;
  onPress: () => void;
  label?: string;
  role?: 'checkbox' | 'radio';
  disabled?: boolean;
  style?: StyleProp<ViewStyle>;
  /** Follow the mark, and can be tapped like it. */
  children?: ReactNode;
}

export const Tick = ({ isChecked, role = 'checkbox', style, children, ...button }: Props) => (
  <Button {...button} role={role} aria-checked={!!isChecked} activeOpacity={1} style={[styles.row, style]}>
    <TickMark isChecked={isChecked} />
    {children}
  </Button>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 10 },
});
