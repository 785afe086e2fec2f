import { type Ref, useImperativeHandle, useRef } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import type { ProductItemModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';
import type { ProductTap } from '../openProduct';
import { ProductItem } from '../ProductItem';
import { FastDeliveryCartBar } from './FastDeliveryCartBar';
import { type CartSums, FAST_DELIVERY_QUERY } from './localCart';

export interface FastDeliveryCartModalHandle {
  _showModal(): void;
}

interface Props extends CartSums {
  ref?: Ref<FastDeliveryCartModalHandle>;
  /** The chosen products only. */
  productList: ProductItemModel[];
  /** Without it a tap on a card opens nothing. */
  productTap?: ProductTap;
  onSale: boolean;
  toastShowMsg: (text: string) => void;
  inputNumValueChangeFn: () => void;
  _goBuyPage: () => void;
}

export const FastDeliveryCartModal = ({
  ref,
  productList,
  productTap,
  toastShowMsg,
  inputNumValueChangeFn,
  ...bar
}: Props) => {
  const box = useRef<ModalBoxHandle>(null);
  useImperativeHandle(ref, () => ({ _showModal: () => box.current?.open() }));

  const clearCart = () => {
    if (productList.length === 0) return;
    NoticeUtil.showDialog({
      tipTitle: '温馨提示',
      title: '确认要清空此购物车吗？',
      titleCenter: true,
      callbackConfirm() {
        for (const product of productList) product.inputNumValue = 0;
        inputNumValueChangeFn();
      },
    });
  };

  return (
    <ModalBox ref={box} position="bottom" swipeToClose={false} avoidKeyboard style={styles.sheet}>
      <View style={styles.header}>
        <Text style={styles.title}>已选商品（{bar.cartProductSumNum}）</Text>
        <TextButton text="清空购物车" guard="main" style={styles.clear} onPress={clearCart} />
        <Button label="关闭" hitSlop={10} style={styles.close} onPress={() => box.current?.close()}>
          <Iconfont name="icon-toclosed" size={16} color={CommonStyle.black9} />
        </Button>
      </View>
      <ScrollView style={styles.list} keyboardShouldPersistTaps="handled">
        {productList.map((item, index) => (
          <View key={item.Id} style={index > 0 && styles.divided}>
            <ProductItem
              {...productTap}
              {...{ item, index, toastShowMsg, inputNumValueChangeFn }}
              urlQueryParams={FAST_DELIVERY_QUERY}
              numColumns={1}
              productBorderRadius={8}
              priceTextFontIsBold
              moduleLocation={index}
              showInputNumValueView
              sumLength={productList.length}
            />
          </View>
        ))}
      </ScrollView>
      <FastDeliveryCartBar {...bar} />
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  sheet: { height: '70%', borderTopLeftRadius: 16, borderTopRightRadius: 16 },
  header: { height: 26, margin: 16, marginBottom: 8, flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1, fontSize: 16, fontWeight: 'bold' },
  clear: { fontSize: 14, color: CommonStyle.black9 },
  close: { marginLeft: 20 },
  list: { flex: 1 },
  divided: { borderTopWidth: 1, borderTopColor: CommonStyle.bggray },
});
