import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { useAppSelector } from '@/store/selectors';
import { ColorInfo, FooterActionType, NumberIcon } from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import { PurchaseButton } from './PurchaseButton';

interface Props {
  footerActionType: string;
  addCartEnable?: boolean | null;
  navigation: HKNavigation;
  showToast: (text: string, duration?: number) => void;
  onConsult: () => void;
  toShoppingCart: () => void;
  addCart: () => void;
  buyNow: () => void;
  onCreateSpellSaleOrder: () => void;
}

export const HKProductFooterBar = (props: Props) => {
  const cartCount = useAppSelector(state => state.hkRootStore.userOrderNumGroupStore.ResultData.CartNum);
  return (
    <View testID="productFooter" style={styles.bar}>
      <Button style={styles.link} guard="hk" onPress={props.onConsult}>
        <Iconfont name="icon-chat" size={20} color={ColorInfo.gray6} />
        <Text style={styles.linkText}>在线咨询</Text>
      </Button>
      <Button style={styles.link} guard="hk" onPress={props.toShoppingCart}>
        <Iconfont name="icon-cart" size={20} color={ColorInfo.gray6} />
        <Text style={styles.linkText}>购物车</Text>
        <NumberIcon number={cartCount} style={styles.badge} />
      </Button>
      <Actions {...props} />
    </View>
  );
};

const Actions = ({
  footerActionType,
  addCartEnable,
  navigation,
  showToast,
  addCart,
  buyNow,
  onCreateSpellSaleOrder,
}: Props) => {
  const halfCase = <PurchaseButton text="半箱拼购" tone="blue" guard="hk" onPress={onCreateSpellSaleOrder} />;
  switch (footerActionType) {
    case FooterActionType.SellOut:
      return <PurchaseButton text="已售罄" />;
    case FooterActionType.OffShelf:
      return <PurchaseButton text="已下架" />;
    case FooterActionType.Vip:
      return <PurchaseButton text="仅限Vip购买" />;
    case FooterActionType.VIPPlus:
      return <PurchaseButton text="仅限白金卡会员购买" />;
    case FooterActionType.Login:
      return <PurchaseButton text="登  录" guard="hk" onPress={() => navigation.navigate('Login')} />;
    case FooterActionType.CodeOnlySell:
      return <PurchaseButton text="立即购买" onPress={() => showToast('该商品仅限上方邀请码购买', 1000)} />;
    case FooterActionType.SpellSale:
      return halfCase;
    case FooterActionType.SpellSaleAndFullSale:
      return (
        <>
          {halfCase}
          <PurchaseButton text="整箱购买" guard="hk" onPress={buyNow} />
        </>
      );
    default:
      return (
        <>
          {!!addCartEnable && <PurchaseButton text="加入购物车" tone="blue" guard="hk" onPress={addCart} />}
          <PurchaseButton text="立即购买" guard="hk" onPress={buyNow} />
        </>
      );
  }
};

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: ColorInfo.grayE6,
    backgroundColor: ColorInfo.white,
  },
  link: { width: 64, alignItems: 'center', justifyContent: 'center', gap: 3 },
  linkText: { fontSize: 11, color: ColorInfo.gray6 },
  badge: { position: 'absolute', top: 3, left: 36 },
});
