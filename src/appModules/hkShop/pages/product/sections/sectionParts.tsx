import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { ColorInfo, Delimiter, SelectedIcon } from '../../../hkKitBarrel';

export const Card = ({
  title,
  style,
  children,
}: {
  title?: string;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}) => (
  <View style={[styles.card, style]}>
    {!!title && <Text style={styles.title}>{title}</Text>}
    {children}
  </View>
);

export const LabelledRow = ({
  label,
  besideChips,
  children,
}: {
  label: string;
  besideChips?: boolean;
  children: ReactNode;
}) => (
  <View style={styles.row}>
    <Text style={[sectionStyles.label, besideChips && styles.chipLabel]}>{label}</Text>
    <View style={styles.fill}>{children}</View>
  </View>
);

/** The selected chip can't be pressed. */
export const Chip = ({
  text,
  isSelected,
  onPress,
}: {
  text?: string | null;
  isSelected: boolean;
  onPress?: () => void;
}) => (
  <Button
    style={[styles.chip, isSelected && styles.selected]}
    disabled={isSelected}
    guard="hk"
    onPress={onPress}
  >
    <Text style={[sectionStyles.text, isSelected && sectionStyles.red]}>{text}</Text>
    {isSelected && <SelectedIcon size={12} iconSize={6} />}
  </Button>
);

interface RuleListProps {
  rules: readonly string[];
  /** Follows each rule's number. */
  mark?: string;
  style?: StyleProp<TextStyle>;
}

export const RuleList = ({ rules, mark = '、', style }: RuleListProps) => (
  <View style={styles.rules}>
    {rules.map((rule, index) => (
      <View key={index} style={styles.rule}>
        <Text style={[sectionStyles.text, style]}>{`${index + 1}${mark}`}</Text>
        <Text style={[sectionStyles.text, styles.fill, style]}>
          {rule?.split(Delimiter.lineTab).join('\n')}
        </Text>
      </View>
    ))}
  </View>
);

export const sectionStyles = StyleSheet.create({
  label: { fontSize: 12, lineHeight: 20, color: ColorInfo.gray9 },
  text: { fontSize: 13, lineHeight: 20, color: ColorInfo.black3 },
  prose: { fontSize: 14, lineHeight: 25, color: ColorInfo.black3 },
  red: { color: ColorInfo.bgred },
  ruled: {
    paddingBottom: 8,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ColorInfo.grayE6,
  },
});

const styles = StyleSheet.create({
  card: {
    marginTop: 8,
    paddingHorizontal: 10,
    paddingVertical: 12,
    gap: 10,
    backgroundColor: ColorInfo.white,
  },
  title: { fontSize: 16, fontWeight: 'bold', color: ColorInfo.black3 },
  row: { flexDirection: 'row', alignItems: 'flex-start', gap: 10 },
  fill: { flex: 1 },
  chipLabel: { marginTop: 4 },
  chip: {
    alignSelf: 'flex-start',
    paddingHorizontal: 12,
    paddingVertical: 3,
    borderWidth: 1,
    borderColor: ColorInfo.grayE6,
  },
  selected: { borderColor: ColorInfo.bgred },
  rules: { gap: 4 },
  rule: { flexDirection: 'row', alignItems: 'flex-start' },
});
