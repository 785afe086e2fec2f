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

const LINE_HEIGHT = 1.15;
const sizeOr = (fallback: number, size?: number) => (numberOf(size) > 0 ? numberOf(size) : fallback);
const backgrounds = { cart: CommonStyle.deepBlue, buynow: CommonStyle.bgred };

export const FooterButton = ({ text, kind, config, isBusy, disabled, guard, onPress }: Props) => {
  const backgroundColor = kind ? (config?.backgroundColor ?? backgrounds[kind]) : productColors.unavailable;
  const textSize = sizeOr(15, config?.textSize);
  const subTextSize = config?.subText ? sizeOr(11, config.subTextSize) : 0;
  const look = (color: string | undefined, fontSize: number) => [
    styles.text,
    { color: color ?? CommonStyle.white, fontSize, lineHeight: fontSize * LINE_HEIGHT },
  ];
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
        <Text
          // As many as the bar has room for.
          numberOfLines={Math.max(1, Math.floor((FOOTER_HEIGHT / LINE_HEIGHT - subTextSize) / textSize))}
          style={[look(config?.textColor, textSize), !!config?.subText && styles.bold]}
        >
          {config?.text ?? text}
        </Text>
      )}
      {!!config?.subText && (
        <Text numberOfLines={1} style={look(config.subTextColor, subTextSize)}>
          {config.subText}
        </Text>
      )}
    </Button>
  );
};

const styles = StyleSheet.create({
  button: { flex: 1, height: FOOTER_HEIGHT, paddingHorizontal: 4, justifyContent: 'center' },
  text: { textAlign: 'center' },
  bold: { fontWeight: 'bold' },
});
