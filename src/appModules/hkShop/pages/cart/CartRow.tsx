import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { ColorInfo } from '@/theme/hkColors';
import { Tick } from '../../components/Tick';
import { ModelPriceView, QuantityInput, SaleType, WinePicture } from '../../hkKitBarrel';
import type { HKCartRow } from '../../store/cart/types';

interface Props {
  source: HKCartRow;
  onCheckedChange: (isChecked: boolean) => void;
  onDelete: () => void;
  onPress: () => void;
  onPressInput: () => void;
}

export const CartRow = ({ source, onCheckedChange, onDelete, onPress, onPressInput }: Props) => {
  const { isChecked, productName, price, priceName, npoint, saleType } = source;
  const costsPoints = saleType === SaleType.po || saleType === SaleType.pap;
  return (
    <View style={styles.row}>
      <Tick
        isChecked={isChecked}
        label={`选择${productName ?? ''}`}
        onPress={() => onCheckedChange(!isChecked)}
      />
      <View style={styles.body}>
        <Button style={styles.product} guard="hk" onPress={onPress}>
          <WinePicture uri={source.picUrl} size={60} />
          <View style={styles.texts}>
            <Text style={styles.name} numberOfLines={1}>
              {productName}
            </Text>
            <Text style={styles.note} numberOfLines={1}>
              {source.productNameEn}
            </Text>
            <ModelPriceView
              data={{ price, priceName, nPoint: npoint, saleType: costsPoints ? saleType : SaleType.pr }}
              titleStyle={styles.note}
              firstStyle={styles.price}
              secondStyle={styles.price}
            />
            {!!source.point && <Text style={styles.note}>赠积分：{source.point}</Text>}
          </View>
        </Button>
        <View style={styles.controls}>
          <Button label="修改数量" onPress={onPressInput}>
            <QuantityInput
              source={{ ...source, inputQuantity: Number(source.inputQuantity) || 0 }}
              editable={false}
              width={110}
              height={28}
              buttonTextStyle={styles.sign}
            />
          </Button>
          <Button style={styles.trash} label="删除商品" onPress={onDelete}>
            <Iconfont name="icon-trash" color={ColorInfo.gray9} />
          </Button>
        </View>
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: 1, backgroundColor: ColorInfo.white },
  body: { flex: 1, paddingTop: 12, paddingBottom: 4 },
  product: { flexDirection: 'row', gap: 10, paddingRight: 10 },
  texts: { flex: 1, gap: 3 },
  name: { fontSize: 14, color: ColorInfo.black3 },
  note: { fontSize: 12, color: ColorInfo.gray80 },
  price: { fontSize: 15, color: ColorInfo.bgred },
  controls: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', paddingLeft: 70 },
  // A tap opens the quantity dialog, so the signs must not look disabled.
  sign: { color: ColorInfo.black3 },
  trash: { padding: 12 },
});
