import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { ProductType, SaleType } from '../../constants/hkConstants';
import { SaleProductType } from '../../constants/SaleProductType';
import type { HKSaleProduct } from '../../store/product/types';
import { SaleProductPriceModel } from '../../utils/SaleProductPriceModel';
import { ModelPriceView } from './ModelPriceView';
import { PriceBadge } from './PriceBadge';
import { positive } from './priceFigures';

/** The price of a product in a list, with its channel or member badge. */
export const ListPriceLine = ({ data, style }: { data: HKSaleProduct; style?: StyleProp<ViewStyle> }) => {
  if (data.showVipUserPrice)
    return (
      <View style={[styles.line, style]}>
        <PriceBadge
          text={data.vipUserPriceName}
          backgroundColor={ColorInfo.deepBlue}
          color={ColorInfo.plusText}
        />
        {positive(data.vipUserPrice) > 0 && (
          <Text style={styles.first}>HK$ {positive(data.vipUserPrice)}</Text>
        )}
      </View>
    );
  const badgeColor = channelColor(data);
  return (
    <View style={[styles.line, style]}>
      {badgeColor && <PriceBadge text={data.priceName} backgroundColor={badgeColor} />}
      <ModelPriceView
        data={SaleProductPriceModel.forList(data)}
        titleVisible={!badgeColor}
        isPlusVisible={hasPlusPrice(data)}
        priceTitleViewBackgroundColor={data.priceTitleViewBackgroundColor}
        priceTitleViewTextColor={data.priceTitleViewTextColor}
        titleStyle={styles.caption}
        firstStyle={styles.first}
        secondStyle={styles.second}
      />
    </View>
  );
};

/** The colour of the badge that takes the place of the price's caption, for products that have one. */
export const channelColor = ({ saleProductType, saleType }: HKSaleProduct) => {
  if (saleProductType === SaleProductType.FCL) return ColorInfo.wathet;
  if (saleProductType === SaleProductType.FUTURE) return ColorInfo.future;
  return saleProductType === SaleProductType.SPOT && saleType === SaleType.plus ? ColorInfo.bgred : undefined;
};

export const hasPlusPrice = ({ plusPrice, saleProductType, saleType, productType }: HKSaleProduct) =>
  !!plusPrice &&
  saleProductType === SaleProductType.SPOT &&
  saleType === SaleType.pr &&
  productType === ProductType.SINGLE_WINE;

const styles = StyleSheet.create({
  line: { minHeight: 20, flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  caption: { fontSize: 12, color: ColorInfo.black3 },
  first: { fontSize: 14, color: ColorInfo.bgred },
  second: { fontSize: 12, color: ColorInfo.bgred },
});
