import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { ColorInfo, channelColor, hasPlusPrice, ModelPriceView, PriceBadge } from '../../hkKitBarrel';
import type { HKSaleProduct } from '../../store/product/types';
import { roundToCents } from '../../utils/roundToCents';
import { shownPrice } from './purchaseRules';

/** The price beside the picture of the purchase sheet. */
export const SheetPrice = ({ data, hasCode }: { data: HKSaleProduct; hasCode: boolean }) => {
  const { vipUserPriceName, vipUserPrice, vipUserRank, vipUserDiscount } = data;
  if (data.showVipUserPrice)
    return (
      <View style={[styles.area, styles.line]}>
        <PriceBadge text={vipUserPriceName} backgroundColor={ColorInfo.deepBlue} color={ColorInfo.plusText} />
        {Number(vipUserPrice) > 0 && <Text style={styles.amount}>HK$ {roundToCents(vipUserPrice)}</Text>}
        {!!vipUserRank && !!vipUserDiscount && (
          <Text style={styles.caption}>
            {' '}
            ({vipUserRank}
            <Text style={styles.small}>{vipUserDiscount}</Text>折)
          </Text>
        )}
      </View>
    );
  const badgeColor = channelColor(data);
  const codeTitle = hasCode ? data.codePriceName || undefined : '价格';
  return (
    <View style={styles.area}>
      <View style={styles.line}>
        {badgeColor && <PriceBadge text={data.priceName} backgroundColor={badgeColor} />}
        <ModelPriceView
          data={shownPrice(data, hasCode)}
          title={data.codeActivite ? codeTitle : undefined}
          titleVisible={!badgeColor}
          priceTitleViewBackgroundColor={data.priceTitleViewBackgroundColor}
          priceTitleViewTextColor={data.priceTitleViewTextColor}
          titleStyle={styles.caption}
          firstStyle={styles.amount}
          secondStyle={styles.small}
        />
      </View>
      {hasPlusPrice(data) && (
        <ModelPriceView data={data} isPlusVisible showPlusPrice firstStyle={styles.small} />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  area: { flex: 1, rowGap: 5, paddingBottom: 10 },
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center' },
  caption: { fontSize: 13, color: ColorInfo.gray9 },
  amount: { fontSize: 18, color: ColorInfo.bgred },
  small: { fontSize: 14, color: ColorInfo.bgred },
});
