import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { Tick } from '../../components/Tick';
import { QuantityInput, SaleProductType, WinePicture } from '../../hkKitBarrel';
import { formStyles } from '../delivery/formParts';
import type { StoredWine } from './collection';

interface Props {
  wines: StoredWine[];
  /** Without an index the change is for all wines. */
  onChange: (change: Partial<StoredWine>, index?: number) => void;
}

export const WineSelection = ({ wines, onChange }: Props) => {
  const isAllChecked = wines.length > 0 && wines.every(wine => wine.isChecked);
  return (
    <View style={formStyles.block}>
      <Tick isChecked={isAllChecked} onPress={() => onChange({ isChecked: !isAllChecked })}>
        <Text style={formStyles.text}>选择酒款</Text>
      </Tick>
      {wines.map((wine, index) => {
        const setQuantity = (selectedDeliveryQuantity: number | '') =>
          onChange({ selectedDeliveryQuantity }, index);
        return (
          <View key={index} style={[formStyles.row, styles.wine]}>
            <Tick
              isChecked={wine.isChecked}
              label={`选择${wine.productName ?? ''}`}
              style={styles.tick}
              onPress={() => onChange({ isChecked: !wine.isChecked }, index)}
            />
            <WinePicture uri={wine.picUrl} size={60} />
            <View style={styles.texts}>
              <Text style={formStyles.text} numberOfLines={1}>
                {wine.productName}
              </Text>
              <Text style={formStyles.small} numberOfLines={1}>
                {wine.productNameEn}
              </Text>
              <View style={styles.quantity}>
                <Text style={formStyles.small}>提货数量</Text>
                <QuantityInput
                  source={{
                    saleProductType: SaleProductType.SPOT,
                    stock: wine.surplusQuantity,
                    inputQuantity: wine.selectedDeliveryQuantity,
                  }}
                  width={100}
                  height={30}
                  onChangeQuantity={setQuantity}
                  onChangeText={setQuantity}
                />
                <Text style={formStyles.small}>（剩余{wine.surplusQuantity}瓶）</Text>
              </View>
            </View>
          </View>
        );
      })}
    </View>
  );
};

const styles = StyleSheet.create({
  wine: { paddingLeft: 0, paddingVertical: 10, gap: 4 },
  tick: { alignSelf: 'stretch' },
  texts: { flex: 1, gap: 3 },
  quantity: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 5 },
});
