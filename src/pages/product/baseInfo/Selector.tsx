import { StyleSheet } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Text } from '@/components/ui/Text';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { selectIsLoggedIn, selectLoginRoute, useAppSelector } from '@/store/selectors';
import { useProductPage } from '../ProductPageContext';
import { Arrow, Chips, LabelledRow, Section, texts } from '../parts';
import { stockText } from '../purchase/purchaseQuantity';

interface Props {
  product: ProductDetailModel;
  selectedSpecIndex: number;
  inputNumValue: number;
  updateSpecIndex(index: number): void;
  chooseQuantity(): void;
}

/** The packs, or for a product sold by the bottle the chosen quantity. */
export const Selector = ({ product, ...props }: Props) => {
  const { navigation } = useProductPage();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const loginRoute = useAppSelector(selectLoginRoute);
  const packs = product.SpecPrice ?? [];
  return (
    <Section>
      {packs.length > 0 ? (
        <LabelledRow label="规格">
          <Chips
            labels={packs.map(({ SpecStr }) => SpecStr)}
            chosen={props.selectedSpecIndex}
            onPress={props.updateSpecIndex}
          />
        </LabelledRow>
      ) : (
        <Button
          guard="main"
          hitSlop={10}
          style={styles.row}
          onPress={isLoggedIn ? props.chooseQuantity : () => navigation.navigate(loginRoute)}
        >
          <Text style={[texts.label, styles.fill]}>
            {product.BuyQuantityTipDesc ?? '已选数量'}：{' '}
            <Text style={styles.quantity}>{props.inputNumValue}</Text>
          </Text>
          {!!product.IsShowStock && <Text style={texts.label}>{stockText(product, 0)}</Text>}
          <Arrow />
        </Button>
      )}
    </Section>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  row: { height: 26, flexDirection: 'row', alignItems: 'center', gap: 4 },
  quantity: { fontSize: 12 },
});
