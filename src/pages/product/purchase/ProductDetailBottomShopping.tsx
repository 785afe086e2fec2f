import { StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { productDetailActions } from '@/store/productDetail/actions';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { selectIsLoggedIn, selectLoginRoute, useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { useLatest } from '../hooks';
import { useProductPage } from '../ProductPageContext';
import { isFutures, numberOf } from '../productModel';
import { FOOTER_HEIGHT, FooterButton } from './FooterButton';
import { type PurchaseKind, purchaseButtons, unavailableText } from './purchaseButtons';

export type BottomButton = PurchaseKind | 'customer' | 'TwiceCDkeyBuy';

interface Props {
  item: ProductDetailModel;
  TwiceCDkeyBuyLoading: boolean;
  bottomBtnClickCallBack(kind: BottomButton): void;
  favoriteCallBack(isFavourite: boolean): void;
}

export const ProductDetailBottomShopping = ({
  item,
  TwiceCDkeyBuyLoading,
  bottomBtnClickCallBack,
  favoriteCallBack,
}: Props) => {
  const { nav, navigation, toastShowMsg } = useProductPage();
  const dispatch = useDispatch();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const loginRoute = useAppSelector(selectLoginRoute);
  const cartCount = useAppSelector(state => state.cartStore.cartProductSum);
  const latest = useLatest(item);

  const openCart = () => {
    const params = { isNewPage: true };
    if (isLoggedIn) navigation.navigate('Cart', params);
    else navigation.navigate(loginRoute, { pageName: 'Cart', params });
  };

  const toggleFavourite = () => {
    const { Id, Type, isStoreProductOfUser } = latest.current;
    dispatch(
      productDetailActions.productFavoriteOrCancel_requestStart({
        productId: Id,
        productType: Type,
        action: !isStoreProductOfUser,
        callBackSuccessFn: isFavourite => {
          favoriteCallBack(isFavourite);
          toastShowMsg(isFavourite ? '收藏成功' : '取消收藏');
        },
        callBackFailFn: toastShowMsg,
      }),
    );
  };

  const stock = numberOf(item.StockQuantity);
  return (
    <View style={styles.bar}>
      <View style={styles.left}>
        <Button style={styles.entry} onPress={() => bottomBtnClickCallBack('customer')}>
          <Iconfont name="icon-chat-full" size={21} color={CommonStyle.bgred} />
          <Text style={[styles.caption, styles.red]}>在线咨询</Text>
        </Button>
        <Button guard="main" style={styles.entry} onPress={openCart}>
          <View>
            <Iconfont name="icon-cart" size={21} color={CommonStyle.gray40} />
            {cartCount > 0 && (
              <View style={[styles.badge, { width: Math.max(16, 6 * String(cartCount).length + 6) }]}>
                <Text testID="cartCount" numberOfLines={1} style={styles.count}>
                  {cartCount}
                </Text>
              </View>
            )}
          </View>
          <Text style={styles.caption}>购物车</Text>
        </Button>
        {!isFutures(item) && (
          <Button guard="main" style={styles.favourite} onPress={() => nav.requireLogin(toggleFavourite)}>
            {item.isStoreProductOfUser ? (
              <Iconfont name="icon-favorite" size={21} color={CommonStyle.bgred} />
            ) : (
              <Iconfont name="icon-favorite-add" size={21} color={CommonStyle.gray40} />
            )}
            <Text style={styles.caption}>收藏</Text>
          </Button>
        )}
      </View>
      <View style={styles.right}>
        {item.IsOnlyTwiceCDkeyBuy && !unavailableText(item, stock) ? (
          <FooterButton
            text="立即购买"
            kind="buynow"
            guard="main"
            isBusy={TwiceCDkeyBuyLoading}
            disabled={TwiceCDkeyBuyLoading}
            onPress={() => bottomBtnClickCallBack('TwiceCDkeyBuy')}
          />
        ) : (
          purchaseButtons(item, stock).map(({ text, kind }) => (
            <FooterButton
              key={text}
              {...{ text, kind }}
              guard="main"
              config={kind === 'buynow' ? item.bottomBuyNowBtnConfig : undefined}
              onPress={kind && (() => bottomBtnClickCallBack(kind))}
            />
          ))
        )}
      </View>
    </View>
  );
};

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  bar: { height: FOOTER_HEIGHT, flexDirection: 'row', backgroundColor: CommonStyle.white },
  left: { flex: 4, flexDirection: 'row', borderTopWidth: 1, borderTopColor: CommonStyle.grayEEE },
  right: { flex: 6, flexDirection: 'row' },
  entry: { ...centred, flex: 1 },
  favourite: { ...centred, width: 42 },
  caption: { marginTop: 3, fontSize: 10, color: CommonStyle.black6 },
  red: { color: CommonStyle.bgred },
  badge: {
    ...centred,
    position: 'absolute',
    top: -4,
    left: 14,
    height: 16,
    borderRadius: 8,
    backgroundColor: CommonStyle.bgred,
  },
  count: { fontSize: 10, color: CommonStyle.white },
});
