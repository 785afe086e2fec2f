import { StyleSheet, useWindowDimensions } from 'react-native';
import { Button, type ButtonProps } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { VintageItem } from '@/store/wineInfo/records';
import { ColorInfo } from '@/theme/hkColors';
import { isSameYear } from './firstVintage';

export const CHIP_GAP = 10;

/** Five chips fill the screen. Rounded down, or the fifth would wrap on some screens. */
export const useChipWidth = () => Math.floor((useWindowDimensions().width - CHIP_GAP) / 5 - CHIP_GAP);

export interface VintageChoice {
  vintages: VintageItem[];
  checkedYear: VintageItem;
  checkedYearOnChanged(item: VintageItem): void;
}

interface Props extends Omit<VintageChoice, 'vintages'>, Pick<ButtonProps, 'guard'> {
  item: VintageItem;
}

export const YearCheckItem = ({ item, checkedYear, checkedYearOnChanged, guard }: Props) => {
  const isChecked = isSameYear(item.Year, checkedYear.Year);
  return (
    <Button
      role="radio"
      aria-checked={isChecked}
      disabled={isChecked}
      guard={guard}
      style={[styles.chip, { width: useChipWidth() }, isChecked && styles.checked]}
      onPress={() => checkedYearOnChanged(item)}
    >
      <Text numberOfLines={1} style={{ fontSize: 14, color: isChecked ? ColorInfo.bgred : ColorInfo.black3 }}>
        {item.Year}
      </Text>
    </Button>
  );
};

const styles = StyleSheet.create({
  chip: {
    height: 32,
    marginLeft: CHIP_GAP,
    marginTop: CHIP_GAP,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ColorInfo.bgf1f2f3,
    backgroundColor: ColorInfo.bgf1f2f3,
  },
  checked: { borderColor: ColorInfo.bgred, backgroundColor: ColorInfo.white },
});
