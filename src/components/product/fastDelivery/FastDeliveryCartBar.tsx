import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { keepFocus } from '@/components/ui/keepFocus';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import type { RootNavigation } from '@/navigation/rootParams';
import { keyboard } from '@/platform/keyboard';
import { screen } from '@/platform/screen';
import { CommonStyle } from '@/theme/CommonStyle';
import type { CartSums } from './localCart';

interface FastDeliveryCartBarProps extends CartSums {
  /** Whether the shop is open. */
  onSale: boolean;
  showChat?: boolean;
  /** Set it in a `Page` footer, which already keeps clear of the home indicator. */
  notIfIphoneX?: boolean;
  /** The bar guards this tap and the checkout. */
  _openCartListModal?: () => void;
  _goBuyPage: () => void;
  navigation?: Pick<RootNavigation, 'navigate'>;
}

export const FastDeliveryCartBar = ({ onSale, navigation, ...props }: FastDeliveryCartBarProps) => {
  const { cartProductSumNum: count, cartProductSumPrice: total, cartProductDeliveryPrice: fee } = props;
  const _customerBtnClick = () => navigation?.navigate('ChatCustomer');
  return (
    <View style={[styles.bar, !props.notIfIphoneX && styles.aboveIndicator]}>
      <Button label="已选商品" guard="main" style={styles.bubble} onPress={props._openCartListModal}>
        <Iconfont name="icon-cart-red" size={20} color={CommonStyle.white} />
        {count > 0 && (
          <View style={[styles.badge, count > 99 && styles.wideBadge]}>
            <Text numberOfLines={1} style={styles.count}>
              {count}
            </Text>
          </View>
        )}
      </Button>
      <View style={styles.sums}>
        {total > 0 && <Text style={styles.total}>¥{total}</Text>}
        {fee > 0 && <Text style={styles.fee}>运费 ¥{fee}</Text>}
      </View>
      {props.showChat && (
        <Button guard="main" style={styles.chat} onPress={_customerBtnClick}>
          <Iconfont name="icon-chat-full" size={20} color={CommonStyle.bgred} />
          <Text style={styles.chatText}>在线咨询</Text>
        </Button>
      )}
      <TextButton
        // Otherwise a press would first correct a typed quantity and then buy it.
        {...keepFocus}
        text={onSale ? '去结算' : '店铺休息中'}
        guard="main"
        disabled={!onSale}
        style={styles.checkoutText}
        containerStyle={[styles.checkout, !onSale && styles.closed]}
        onPress={() => {
          props._goBuyPage();
          keyboard.dismiss();
        }}
      />
    </View>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingHorizontal: 16,
    paddingVertical: 7,
    borderTopWidth: 1,
    borderTopColor: CommonStyle.grayEEE,
    backgroundColor: CommonStyle.white,
  },
  aboveIndicator: { paddingBottom: 7 + screen.bottomInset },
  bubble: { ...centred, width: 40, height: 40, borderRadius: 20, backgroundColor: CommonStyle.bgred },
  badge: {
    ...centred,
    position: 'absolute',
    top: -2,
    right: -8,
    width: 18,
    height: 18,
    borderRadius: 9,
    borderWidth: 1,
    borderColor: CommonStyle.bgred,
    backgroundColor: CommonStyle.white,
  },
  wideBadge: { right: -14, width: 30 },
  count: { fontSize: 12, color: CommonStyle.bgred },
  sums: { flex: 1, paddingLeft: 18 },
  total: { fontSize: 18, fontWeight: 'bold' },
  fee: { fontSize: 12, color: CommonStyle.black6 },
  chat: { ...centred, marginRight: 14 },
  chatText: { marginTop: 2, fontSize: 10, color: CommonStyle.bgred },
  checkout: { ...centred, width: '30%', height: 40, borderRadius: 20, backgroundColor: CommonStyle.bgred },
  closed: { backgroundColor: CommonStyle.graybbb },
  checkoutText: { fontSize: 16, fontWeight: 'bold', color: CommonStyle.white },
});
