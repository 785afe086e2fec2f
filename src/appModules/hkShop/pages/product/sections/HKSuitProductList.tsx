import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { requstFailToastString, WinePicture } from '../../../hkKitBarrel';
import type { HKNavigation } from '../../../hkParams';
import { isSuccess } from '../../../store/kit/replies';
import { getSaleProductActionStartCreate } from '../../../store/product/actions';
import type { HKSaleProductLookup, HKSuitWine } from '../../../store/product/types';
import { roundToCents } from '../../../utils/roundToCents';
import { scoreText } from '../scoreText';
import { Card, sectionStyles } from './sectionParts';

interface Props {
  data: HKSuitWine[];
  saleProductType: string;
  navigation: HKNavigation;
  showToast: (text: string) => void;
}

/** The wines of a set. */
export const HKSuitProductList = ({ data, saleProductType, navigation, showToast }: Props) => {
  const dispatch = useDispatch();
  const total = (each: (wine: HKSuitWine) => number | null | undefined) =>
    roundToCents(data.reduce((sum, wine) => sum + (each(wine) ?? 0) * (wine.quantity ?? 0), 0));
  const bottles = total(() => 1);
  const listTotal = total(wine => wine.unitPrice);
  const activityTotal = total(wine => wine.discountPrice);

  const openWine = (reply: HKSaleProductLookup) => {
    const { status, data: found, message } = reply;
    if (!navigation.isFocused() || (isSuccess(reply) && status === 'fail')) return;
    if (isSuccess(reply) && status === 'success' && found?.id)
      navigation.navigate('ProductInfo', { data: { ...found.product, id: found.id } });
    else showToast(message || requstFailToastString.requstNetError);
  };
  const onPressProductItemJump = (productId: number) =>
    dispatch(getSaleProductActionStartCreate({ params: { productId, saleProductType }, callBack: openWine }));

  return (
    <Card title={`本套装酒单（共 ${bottles} 瓶）`}>
      {data.map((wine, index) => (
        <Button
          key={index}
          style={[styles.row, sectionStyles.ruled]}
          guard="hk"
          onPress={() => onPressProductItemJump(wine.productId)}
        >
          <WinePicture uri={wine.picture} size={60} />
          <View style={styles.fill}>
            <Text style={sectionStyles.text} numberOfLines={1}>
              {wine.productName}
            </Text>
            {detailLines(wine).map(line => (
              <Text key={line} style={sectionStyles.label} numberOfLines={1}>
                {line}
              </Text>
            ))}
          </View>
        </Button>
      ))}
      {activityTotal > 0 && listTotal > 0 && activityTotal !== listTotal && (
        <Text style={[sectionStyles.text, styles.total]}>
          共 {bottles} 瓶，合计 活动价/原价：
          <Text style={sectionStyles.red}>
            HK$ {activityTotal}/HK$ {listTotal}
          </Text>
        </Text>
      )}
    </Card>
  );
};

const detailLines = ({ productNameEn, productRatingAgencies, country, quantity, unitPrice }: HKSuitWine) => {
  const scores = productRatingAgencies
    ?.slice(0, 3)
    .map(({ name, minScore, maxScore }) => scoreText(name, minScore, maxScore))
    .join('');
  const price = typeof unitPrice === 'number' ? ` | 单价 : HK$ ${roundToCents(unitPrice)}` : '';
  const details = `${country ?? ''} | 数量 : ${quantity ?? 0}${price}`;
  return [productNameEn, scores && `评分: ${scores}`, details].filter(Boolean);
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  fill: { flex: 1 },
  total: { textAlign: 'right' },
});
