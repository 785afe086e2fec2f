import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { selectAccount, useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { priceRows } from './purchaseRules';

export const PriceRows = ({ product, large }: { product: ProductDetailModel; large?: boolean }) => {
  const isPlusUser = useAppSelector(state => selectAccount(state).IsPlusUser);
  return priceRows(product, isPlusUser).map(({ amount, tag }, key) => (
    <View key={key} style={styles.row}>
      {tag && (
        <Text style={[styles.tag, { backgroundColor: tag.backgroundColor, color: tag.color }]}>
          {tag.text}
        </Text>
      )}
      <Text style={[styles.amount, large && styles.large]}>{`¥${amount}`}</Text>
    </View>
  ));
};

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  tag: { paddingHorizontal: 4, borderRadius: 2, fontSize: 10, lineHeight: 16 },
  amount: { fontSize: 15, color: CommonStyle.bgred },
  large: { fontSize: 21, fontWeight: 'bold' },
});
