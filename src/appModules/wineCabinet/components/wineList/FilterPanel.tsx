import type { ReactNode, Ref } from 'react';
import {
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { Button } from '@/components/ui/Button';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { screen } from '@/platform/screen';
import { Colors } from '../../constants/CabinetColors';

interface Props {
  ref: Ref<ModalBoxHandle>;
  /** As a fraction of the window's width. */
  widthShare: number;
  resultCount: number;
  onBack: () => void;
  onReset: () => void;
  onApply: () => void;
  children: ReactNode;
}

const PANEL_MARGIN = 12;

const usePanelWidth = (widthShare: number) => Math.floor(useWindowDimensions().width * widthShare);

/** The width that a panel leaves for its content. */
export const usePanelContentWidth = (widthShare: number) => usePanelWidth(widthShare) - 2 * PANEL_MARGIN;

/** The side panel of the wine filter and the tag filter. */
export const FilterPanel = ({ ref, widthShare, resultCount, ...props }: Props) => (
  <ModalBox
    ref={ref}
    position="right"
    duration={300}
    backdropColor={Colors.mask}
    coverScreen
    style={[styles.panel, { width: usePanelWidth(widthShare) }]}
  >
    <ScrollView contentContainerStyle={styles.content}>{props.children}</ScrollView>
    <View style={styles.footer} testID="filter-footer">
      <Text style={[styles.text, styles.count]} numberOfLines={1}>
        <Text style={styles.gold}>{resultCount}</Text>个结果
      </Text>
      <Button style={styles.button} onPress={props.onBack}>
        <Text style={styles.text}>返回</Text>
      </Button>
      <Button style={styles.button} onPress={props.onReset}>
        <Text style={styles.text}>重置</Text>
      </Button>
      <Button style={[styles.button, styles.apply]} guard="main" onPress={props.onApply}>
        <Text style={[styles.text, styles.applyText]}>筛选</Text>
      </Button>
    </View>
  </ModalBox>
);

interface ChipProps {
  text: string;
  isChecked: boolean;
  style?: StyleProp<ViewStyle>;
  onPress: () => void;
  /** Follows the text. */
  children?: ReactNode;
}

export const Chip = ({ text, isChecked, style, onPress, children }: ChipProps) => (
  <Button
    role="checkbox"
    aria-checked={isChecked}
    style={[styles.chip, isChecked && styles.checkedChip, style]}
    onPress={onPress}
  >
    <Text style={[styles.chipText, isChecked && styles.gold]} numberOfLines={1}>
      {text}
    </Text>
    {children}
  </Button>
);

const styles = StyleSheet.create({
  panel: {
    paddingTop: screen.statusBarHeight,
    paddingBottom: screen.bottomInset,
    backgroundColor: Colors.black25,
  },
  content: { paddingHorizontal: PANEL_MARGIN, paddingBottom: 20 },
  footer: { height: 50, flexDirection: 'row', alignItems: 'center', backgroundColor: Colors.balck15 },
  count: { flex: 1, paddingLeft: PANEL_MARGIN },
  button: { width: 68, height: 50, alignItems: 'center', justifyContent: 'center' },
  apply: { backgroundColor: Colors.gold },
  text: { fontSize: 14, color: Colors.whiteD1 },
  applyText: { color: Colors.black },
  gold: { color: Colors.gold },
  chip: {
    maxWidth: '100%',
    height: 32,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: Colors.balck2e,
    backgroundColor: Colors.balck2e,
  },
  checkedChip: { borderColor: Colors.gold },
  chipText: { flexShrink: 1, fontSize: 13, color: Colors.blackaaa },
});
