import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { priceName } from '../../constants/hkConstants';
import type { HKNavigation } from '../../hkParams';
import type { HKOrderProduct } from '../../store/order/types';
import { ModelPriceView } from '../product/ModelPriceView';
import { PriceBadge } from '../product/PriceBadge';
import { WinePicture } from '../product/WinePicture';

interface Props {
  data: HKOrderProduct;
  /** A tap opens the product. */
  touchable?: boolean;
  navigation?: HKNavigation;
  isDeliveryRecord?: boolean;
}

/** A line of an order, a storage record or a pick-up. */
export const OrderWineItem = ({ data, touchable, navigation, isDeliveryRecord }: Props) => {
  const quantity = isDeliveryRecord ? data.deliveryQuantity : data.depositQuantity || data.quantity;
  const line = (
    <View style={styles.line}>
      <WinePicture uri={data.picUrl} size={60} />
      <View style={styles.middle}>
        <Text style={styles.text} numberOfLines={1}>
          {data.productName}
        </Text>
        {!!data.productNameEn && (
          <Text style={styles.text} numberOfLines={1}>
            {data.productNameEn}
          </Text>
        )}
        <Detail data={data} isDeliveryRecord={isDeliveryRecord} />
      </View>
      <Text style={[styles.note, styles.quantity]}>{typeof quantity === 'number' && `x ${quantity}`}</Text>
    </View>
  );
  if (!touchable) return line;
  const openProduct = () =>
    navigation?.navigate('ProductInfo', { data: { ...data, id: data.saleProductId } });
  return (
    <Button activeOpacity={0.7} guard="hk" onPress={openProduct}>
      {line}
    </Button>
  );
};

const Detail = ({ data, isDeliveryRecord }: Props) => {
  if (data.depositQuantity)
    return (
      <Text style={styles.note}>
        剩余 {data.depositQuantity - (data.deliveryQuantity ?? 0)}
        {data.unitName}
      </Text>
    );
  if (isDeliveryRecord) return null;
  const isFree = data.factPrice === 0 && data.point === 0 && data.price === 0 && !data.nPoint;
  if (data.freeGive || isFree)
    return (
      <View style={styles.gift}>
        <PriceBadge text="赠品" fontSize={12} />
      </View>
    );
  return (
    <ModelPriceView
      data={data}
      title={priceName.price}
      titleStyle={styles.text}
      firstStyle={styles.text}
      secondStyle={styles.second}
    />
  );
};

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: 1,
    padding: 10,
    backgroundColor: ColorInfo.white,
  },
  middle: { flex: 1, marginLeft: 10, gap: 3 },
  text: { fontSize: 13, color: ColorInfo.black3 },
  second: { fontSize: 11, color: ColorInfo.black3 },
  note: { fontSize: 12, color: ColorInfo.gray9 },
  quantity: { minWidth: 40, textAlign: 'right' },
  gift: { flexDirection: 'row' },
});
