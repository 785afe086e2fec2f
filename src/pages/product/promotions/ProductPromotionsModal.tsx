import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { BottomPanel } from '@/components/ui/BottomPanel';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import claimed from '@/img/getok.png';
import { productDetailActions } from '@/store/productDetail/actions';
import type { CouponOffer, ProductPromotions } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { useProductPage } from '../ProductPageContext';
import { texts } from '../parts';
import type { UpdateProduct } from '../productModel';
import { couponAmount } from './couponAmount';

export type PromotionKind = 'fareIncrease' | 'giveCoupon';

export interface PromotionsModalHandle {
  /** The kind chooses only the title: both lists always show. */
  _showPromotionProductModal(kind: PromotionKind): void;
}

interface Props {
  ref: Ref<PromotionsModalHandle>;
  productModel: ProductPromotions;
  updateProduct: UpdateProduct;
}

export const ProductPromotionsModal = ({ ref, productModel, updateProduct }: Props) => {
  const { toastShowMsg } = useProductPage();
  const dispatch = useDispatch();
  const panel = useRef<ModalBoxHandle>(null);
  const [type, setType] = useState<PromotionKind>();
  useImperativeHandle(ref, () => ({
    _showPromotionProductModal(kind) {
      setType(kind);
      panel.current?.open();
    },
  }));

  const claim = (chanelCode: string) =>
    dispatch(
      productDetailActions.getGiveCoupon_requestStart({
        chanelCode,
        callBackSuccessFn: result => {
          if (result?.RemainNum === 0)
            updateProduct(({ giveCouponPromotions }) => ({
              giveCouponPromotions: giveCouponPromotions?.map(coupon =>
                coupon.ChanelCode === chanelCode ? { ...coupon, RemainNum: 0 } : coupon,
              ),
            }));
          toastShowMsg('领取成功');
        },
        callBackFailFn: toastShowMsg,
      }),
    );

  return (
    <BottomPanel
      ref={panel}
      title={type === 'giveCoupon' ? '点击领取优惠券' : '可在购物车中换购以下商品'}
      style={styles.sheet}
    >
      {productModel.fareIncreasePromotion?.FareProducts?.map((product, index) => (
        <View key={index} style={[styles.card, styles.addOn]}>
          {!!product.PictureUrl && (
            <Picture source={product.PictureUrl} fit="contain" style={styles.picture} />
          )}
          <View style={styles.fill}>
            <Text style={texts.value}>
              {product.Name}
              <Text style={texts.red}> x{product.Quantity}</Text>
            </Text>
            {!!product.NameEn && <Text style={texts.label}>{product.NameEn}</Text>}
            <Text style={texts.value}>
              换购价：<Text style={texts.red}>{product.AddFee}</Text>
              {'   |   商城价:'}
              <Text style={styles.struck}>￥{product.Price}</Text>
            </Text>
          </View>
        </View>
      ))}
      {productModel.giveCouponPromotions?.map((coupon, index) => (
        <Ticket key={index} coupon={coupon} onClaim={() => claim(coupon.ChanelCode)} />
      ))}
    </BottomPanel>
  );
};

const channelTags: Record<string, { text: string; color: string; backgroundColor: string } | undefined> = {
  1: { text: '国内现货', color: CommonStyle.bgred, backgroundColor: CommonStyle.white },
  2: { text: '跨境商城', color: CommonStyle.white, backgroundColor: CommonStyle.cbpbg },
};

const Ticket = ({ coupon, onClaim }: { coupon: CouponOffer; onClaim(): void }) => {
  const { figure, condition } = couponAmount(coupon);
  const tag = channelTags[coupon.UseChanel ?? ''];
  return (
    <View style={[styles.card, styles.ticket]}>
      <View style={styles.stub}>
        {tag && (
          <Text style={[styles.channel, { color: tag.color, backgroundColor: tag.backgroundColor }]}>
            {tag.text}
          </Text>
        )}
        <Text style={styles.figure}>{figure}</Text>
        {!!condition && <Text style={styles.condition}>{condition}</Text>}
      </View>
      <View style={styles.terms}>
        <Text numberOfLines={4} style={styles.description}>
          {coupon.Description}
        </Text>
        <View style={styles.bottomLine}>
          <Text style={styles.validity}>
            {!!coupon.startTime && `${coupon.startTime} - ${coupon.expireTime ?? ''}`}
          </Text>
          {coupon.RemainNum !== 0 && (
            <TextButton
              text="点击领取"
              guard="main"
              style={styles.claimText}
              containerStyle={styles.claim}
              onPress={onClaim}
            />
          )}
        </View>
        {coupon.RemainNum === 0 && <Image aria-label="已领取" source={claimed} style={styles.stamp} />}
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  sheet: { height: '80%', backgroundColor: CommonStyle.bggray },
  card: { flexDirection: 'row', borderRadius: 6, overflow: 'hidden', backgroundColor: CommonStyle.white },
  addOn: { padding: 10, alignItems: 'center', gap: 10 },
  picture: { width: 60, height: 60 },
  struck: { color: CommonStyle.black9, textDecorationLine: 'line-through' },
  ticket: { height: 112 },
  stub: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: CommonStyle.couponBg },
  channel: {
    position: 'absolute',
    top: 6,
    right: 6,
    paddingHorizontal: 4,
    paddingVertical: 2,
    borderRadius: 2,
    overflow: 'hidden',
    fontSize: 10,
  },
  figure: { fontSize: 26, color: CommonStyle.white },
  condition: { marginTop: 2, fontSize: 12, color: CommonStyle.white },
  terms: { flex: 2, padding: 10 },
  description: { flex: 1, fontSize: 13, lineHeight: 17 },
  bottomLine: { height: 24, flexDirection: 'row', alignItems: 'center' },
  validity: { flex: 1, fontSize: 10, color: CommonStyle.black9 },
  claim: {
    height: 24,
    paddingHorizontal: 8,
    justifyContent: 'center',
    borderWidth: 1,
    borderRadius: 12,
    borderColor: CommonStyle.bgred,
  },
  claimText: { fontSize: 12, color: CommonStyle.bgred },
  stamp: { position: 'absolute', right: 6, bottom: 6, width: 55, height: 55 },
});
