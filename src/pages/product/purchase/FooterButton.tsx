import { ActivityIndicator, StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { productColors } from '@/theme/productColors';
import { numberOf } from '../productModel';
import type { PurchaseButton } from './purchaseButtons';

export const FOOTER_HEIGHT = 50;

interface Props extends PurchaseButton {
  /** The buy button's style from the server. */
  config?: ProductDetailModel['bottomBuyNowBtnConfig'];
  isBusy?: boolean;
  disabled?: boolean;
  guard?: 'main';
  onPress?: () => void;
}

const backgrounds = { cart: CommonStyle.deepBlue, buynow: CommonStyle.bgred };

export const FooterButton = ({ text, kind, config, isBusy, disabled, guard, onPress }: Props) => {
  const backgroundColor = kind ? (config?.backgroundColor ?? backgrounds[kind]) : productColors.unavailable;
  const look = (color: string | undefined, size: number | undefined, defaultSize: number) => ({
    color: color ?? CommonStyle.white,
    fontSize: numberOf(size) > 0 ? numberOf(size) : defaultSize,
  });
  return (
    <Button
      guard={guard}
      disabled={!kind || disabled}
      style={[styles.button, { backgroundColor }]}
      onPress={onPress}
    >
      {isBusy ? (
        <ActivityIndicator color={CommonStyle.white} />
      ) : (
        <Text style={[look(config?.textColor, config?.textSize, 15), !!config?.subText && styles.bold]}>
          {config?.text ?? text}
        </Text>
      )}
      {!!config?.subText && (
        <Text style={look(config.subTextColor, config.subTextSize, 11)}>{config.subText}</Text>
      )}
    </Button>
  );
};

const styles = StyleSheet.create({
  button: { flex: 1, height: FOOTER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
  bold: { fontWeight: 'bold' },
});
