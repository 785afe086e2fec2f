import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text, TextInput, type TextInputHandle } from '@/components/ui/Text';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { productColors } from '@/theme/productColors';
import { LabelledRow, texts } from '../parts';
import { numberOf } from '../productModel';

interface Props {
  product: ProductDetailModel;
  CDKey: string;
  onChange(text: string): void;
  inputRef?: Ref<TextInputHandle>;
}

export const InviteCodeRow = ({ defaultDesc, ...props }: Props & { defaultDesc?: string }) => {
  const { product } = props;
  if (!product.IsShowCDKeyBuy) return null;
  const limit = numberOf(product.BuyCodeLimitQuantity);
  return (
    <View style={styles.block}>
      <Text style={styles.offer}>
        {product.CDKeyPriceDesc ?? defaultDesc}
        {!!product.IsShowBuyCodeDesPrice && <Text style={styles.price}>{product.CDKeyPrice}</Text>}
        {limit > 0 && `，限购${limit}${product.IsCombination ? '套' : '瓶'}`}
      </Text>
      <CodeField {...props} label={product.CDKeyInputTitle} width={150} maxLength={20} />
    </View>
  );
};

export const TwiceBuyCodeRow = ({ quantity, ...props }: Props & { quantity: number }) => {
  const { IsOnlyTwiceCDkeyBuy, CDKeyTwiceInputTitle, TwiceCDkeyTipText } = props.product;
  if (!IsOnlyTwiceCDkeyBuy) return null;
  return (
    <View style={styles.block}>
      <CodeField {...props} label={CDKeyTwiceInputTitle} width={160} maxLength={12} />
      <Text style={styles.hint}>{TwiceCDkeyTipText ?? '(仅限已购买本期酒的客户凭邀请码购买)'}</Text>
      {quantity > 0 && (
        <View style={styles.allowed}>
          <LabelledRow label="可购数量">
            <Text style={texts.value}>{quantity} 瓶</Text>
          </LabelledRow>
        </View>
      )}
    </View>
  );
};

const CodeField = ({
  label = '邀请码',
  ...props
}: Props & { label?: string; width: number; maxLength: number }) => (
  <View style={styles.field}>
    <Text style={texts.label}>{label}</Text>
    <TextInput
      ref={props.inputRef}
      style={[styles.input, { width: props.width }]}
      value={props.CDKey}
      maxLength={props.maxLength}
      placeholder="请输入邀请码"
      placeholderTextColor={CommonStyle.black9}
      clearButtonMode="while-editing"
      returnKeyType="done"
      autoCorrect={false}
      autoCapitalize="none"
      underlineColorAndroid="transparent"
      onChangeText={props.onChange}
    />
  </View>
);

const styles = StyleSheet.create({
  block: { marginVertical: 4 },
  offer: { fontSize: 13, color: CommonStyle.bgred },
  price: { fontSize: 20, color: CommonStyle.bgred },
  field: { marginTop: 6, flexDirection: 'row', alignItems: 'center', gap: 10 },
  input: {
    height: 32,
    paddingHorizontal: 8,
    borderRadius: 3,
    fontSize: 13,
    color: CommonStyle.black3,
    backgroundColor: CommonStyle.grayf1f2f3,
  },
  hint: { marginTop: 6, marginLeft: 40, fontSize: 14, color: CommonStyle.black9 },
  allowed: {
    marginTop: 8,
    paddingTop: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: productColors.rule,
  },
});
