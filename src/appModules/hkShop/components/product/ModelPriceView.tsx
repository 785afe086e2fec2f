import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { getModelPriceName } from '../../utils/hkCommonUtil';
import { PriceBadge } from './PriceBadge';
import { isSpecialPrice, type PriceData, positive, priceFigures } from './priceFigures';

interface Props {
  data: PriceData;
  title?: string;
  titleVisible?: boolean;
  /** The caption is a badge with both colours, plain text with `titleStyle`, and otherwise hidden. */
  titleStyle?: StyleProp<TextStyle>;
  priceTitleViewBackgroundColor?: string | null;
  priceTitleViewTextColor?: string | null;
  firstStyle?: StyleProp<TextStyle>;
  secondStyle?: StyleProp<TextStyle>;
  /** Shows the Plus price beside the price, or with `showPlusPrice` instead of it. */
  isPlusVisible?: boolean;
  showPlusPrice?: boolean;
}

export const ModelPriceView = (props: Props) => (
  <View style={styles.line}>
    {props.isPlusVisible && props.data.price !== null ? <PlusLine {...props} /> : <PriceLine {...props} />}
  </View>
);

const PriceLine = (props: Props) => {
  const [first, second] = priceFigures(props.data);
  if (!first && !second) return null;
  return (
    <>
      {props.titleVisible !== false && <Caption {...props} />}
      <Text>
        <Text style={props.firstStyle}>{first}</Text>
        <Text style={props.secondStyle}>{second}</Text>
      </Text>
    </>
  );
};

const Caption = ({ data, title, titleStyle, ...colors }: Props) => {
  const text = title || data.priceName || getModelPriceName(data.activityType);
  const { priceTitleViewBackgroundColor: backgroundColor, priceTitleViewTextColor: color } = colors;
  if (backgroundColor && color)
    return <PriceBadge {...{ text, backgroundColor, color }} fontSize={isSpecialPrice(data) ? 11 : 12} />;
  if (!titleStyle) return null;
  return (
    <Text style={[styles.caption, titleStyle]} numberOfLines={1}>
      {text}
    </Text>
  );
};

const PlusLine = ({ data: { price, plusPrice, plusPriceName }, showPlusPrice, firstStyle }: Props) =>
  showPlusPrice ? (
    <>
      <PriceBadge text={plusPriceName || 'Plus专享价'} />
      <Text style={firstStyle}>HK$ {positive(plusPrice)}</Text>
    </>
  ) : (
    <>
      {positive(price) > 0 && <Text style={[styles.beforeBadge, firstStyle]}>HK$ {positive(price)}</Text>}
      {positive(plusPrice) > 0 && (
        <PriceBadge text={`${plusPriceName || 'Plus'} HK$ ${positive(plusPrice)}`} />
      )}
    </>
  );

const styles = StyleSheet.create({
  // Wraps, because a clipped amount would read as another amount.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', flexShrink: 1 },
  caption: { marginRight: 6 },
  beforeBadge: { marginRight: 5 },
});
