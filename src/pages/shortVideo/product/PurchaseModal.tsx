import { type Ref, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Carousel } from '@/components/ui/Carousel';
import { HtmlText } from '@/components/ui/HtmlText';
import { Iconfont, type IconName } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { screen } from '@/platform/screen';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { useAppSelector } from '@/store/selectors';
import { CommonStyle } from '@/theme/CommonStyle';
import { PriceRows } from './PriceRows';
import type { ProductActions } from './productActions';
import { serviceLine } from './purchaseRules';

interface Props {
  ref: Ref<ModalBoxHandle>;
  product: ProductDetailModel;
  height: number;
  actions: ProductActions;
  onClosed(): void;
}

/** The video plays on above it, so the backdrop is clear. */
export const PurchaseModal = ({ ref, product, height, actions, onClosed }: Props) => {
  const service = serviceLine(product);
  return (
    <ModalBox
      ref={ref}
      position="bottom"
      swipeToClose={false}
      backdropColor={CommonStyle.clear}
      style={[styles.modal, { height }]}
      onClosed={onClosed}
    >
      <Gallery pictures={product.pictureUrls?.flatMap(({ GreatPic }) => GreatPic || []) ?? []} />
      <Button label="分享" guard="main" style={styles.share} onPress={actions.share}>
        <Iconfont name="icon-share" size={18} color={CommonStyle.black3} />
      </Button>
      <View style={styles.details}>
        <Button guard="main" style={styles.nameLine} onPress={actions.openProduct}>
          <Text selectable numberOfLines={2} style={styles.name}>
            {product.Name}
          </Text>
          <Iconfont name="icon-arrow-right" size={14} color={CommonStyle.black9} />
        </Button>
        {!!service && <HtmlText html={service} style={styles.service} />}
        <PriceRows product={product} large />
      </View>
      <BottomBar isFavorite={!!product.isStoreProductOfUser} actions={actions} />
    </ModalBox>
  );
};

/** Takes the height that the texts leave. */
const Gallery = ({ pictures }: { pictures: string[] }) => {
  const [size, setSize] = useState({ width: 0, height: 0 });
  return (
    <View
      style={styles.gallery}
      onLayout={({ nativeEvent: { layout } }) => setSize({ width: layout.width, height: layout.height })}
    >
      {size.height > 0 && pictures.length > 0 && (
        <Carousel {...size} autoplay activeDotStyle={styles.activeDot}>
          {pictures.map((uri, key) => (
            <Picture key={key} source={uri} fit="contain" style={size} />
          ))}
        </Carousel>
      )}
    </View>
  );
};

const BottomBar = ({ isFavorite, actions }: { isFavorite: boolean; actions: ProductActions }) => {
  const cartCount = useAppSelector(state => state.cartStore.cartProductSum);
  return (
    <View style={styles.bar}>
      <Shortcut text="商城" icon="icon-phome-line" onPress={actions.openMall} />
      <Shortcut text="咨询" icon="icon-chat" onPress={actions.openChat} />
      <Shortcut
        text="收藏"
        icon={isFavorite ? 'icon-favorite' : 'icon-favorite-add'}
        color={isFavorite ? CommonStyle.bgred : undefined}
        onPress={actions.toggleFavorite}
      />
      <Shortcut text="购物车" icon="icon-cart" badge={cartCount} onPress={actions.openCart} />
      <View style={styles.purchase}>
        <Button label="加入购物车" guard="main" style={styles.add} onPress={actions.addToCart}>
          <Iconfont name="icon-cart-add" size={22} color={CommonStyle.bgred} />
        </Button>
        <Button guard="main" style={styles.buy} onPress={actions.buyNow}>
          <Text style={styles.buyText}>立即购买</Text>
        </Button>
      </View>
    </View>
  );
};

interface ShortcutProps {
  text: string;
  icon: IconName;
  color?: string;
  badge?: number;
  onPress(): void;
}

const Shortcut = ({ text, icon, color = CommonStyle.black3, badge, onPress }: ShortcutProps) => (
  <Button guard="main" style={styles.shortcut} onPress={onPress}>
    <Iconfont name={icon} size={20} color={color} />
    <Text style={styles.shortcutText}>{text}</Text>
    {Number(badge) > 0 && (
      <View style={styles.badge}>
        <Text style={styles.badgeText}>{badge}</Text>
      </View>
    )}
  </Button>
);

const centred = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  modal: {
    paddingBottom: screen.bottomInset,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
    overflow: 'hidden',
    backgroundColor: CommonStyle.white,
  },
  gallery: { flex: 1, marginTop: 12, overflow: 'hidden' },
  activeDot: { backgroundColor: CommonStyle.bgred },
  share: {
    ...centred,
    position: 'absolute',
    top: 10,
    right: 10,
    width: 34,
    height: 34,
    borderRadius: 17,
    backgroundColor: CommonStyle.bggray,
  },
  details: { gap: 6, padding: 15 },
  nameLine: { flexDirection: 'row', alignItems: 'center', gap: 8 },
  name: { flex: 1, fontSize: 16, lineHeight: 22, fontWeight: 'bold', color: CommonStyle.black3 },
  service: { fontSize: 12, color: CommonStyle.black9 },
  bar: {
    height: 54,
    flexDirection: 'row',
    paddingHorizontal: 4,
    borderTopWidth: StyleSheet.hairlineWidth,
    borderTopColor: CommonStyle.lineColor,
  },
  shortcut: { ...centred, width: 44 },
  shortcutText: { marginTop: 2, fontSize: 10, color: CommonStyle.black6 },
  badge: {
    ...centred,
    position: 'absolute',
    top: 4,
    right: 2,
    minWidth: 15,
    height: 15,
    paddingHorizontal: 3,
    borderRadius: 8,
    backgroundColor: CommonStyle.bgred,
  },
  badgeText: { fontSize: 9, color: CommonStyle.white },
  purchase: { flex: 1, flexDirection: 'row', margin: 8, borderRadius: 19, overflow: 'hidden' },
  add: { ...centred, flex: 2, backgroundColor: CommonStyle.redeed0d6 },
  buy: { ...centred, flex: 3, backgroundColor: CommonStyle.bgred },
  buyText: { fontSize: 14, color: CommonStyle.white },
});
