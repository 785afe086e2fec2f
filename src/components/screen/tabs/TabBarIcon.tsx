import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch, useSelector } from 'react-redux';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { reach } from '@/platform/backend';
import { cartActions } from '@/store/cart/actions';
import { Colors } from '@/theme/colors';
import { type Counts, tabBadge } from './tabBadge';

interface Props {
  /** The screen of the tab; cart and member centre carry a badge. */
  type: string;
  focused: boolean;
  tintColor: string;
  /** The icons are glyph names, otherwise pictures. */
  IconfontIcon: boolean;
  normalImage: string;
  selectedImage: string;
}

interface Counted {
  cartStore: Pick<Counts, 'cartProductSum'>;
  accountIndexStore: Omit<Counts, 'cartProductSum'>;
}

/** The icon of a tab, with the counts that the store holds for it. */
export const TabBarIcon = ({ type, focused, tintColor, IconfontIcon, normalImage, selectedImage }: Props) => {
  const badge = useSelector(({ cartStore, accountIndexStore }: Counted) =>
    tabBadge(type, { ...accountIndexStore, ...cartStore }),
  );
  const dispatch = useDispatch();
  useEffect(() => {
    if (type !== 'Cart') return;
    const timer = setTimeout(() => dispatch(cartActions.cartProductSum_requestStart()), 500);
    return () => clearTimeout(timer);
  }, [type, dispatch]);

  const image = focused ? selectedImage : normalImage;
  return (
    <View>
      {IconfontIcon ? (
        <Iconfont name={image} size={21} color={tintColor} />
      ) : (
        // A server may leave the picture out, and the item is kept over restarts.
        !!image && <Image source={{ uri: reach(image) }} tintColor={tintColor} style={styles.picture} />
      )}
      {badge === 'dot' && <View style={styles.dot} testID="tab-dot" />}
      {typeof badge === 'number' && (
        <View style={styles.badge}>
          <Text style={styles.count} numberOfLines={1}>
            {badge}
          </Text>
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  picture: { width: 21, height: 21 },
  dot: {
    position: 'absolute',
    top: 0,
    right: -12,
    width: 10,
    height: 10,
    borderRadius: 5,
    backgroundColor: Colors.PrimaryRed,
  },
  badge: {
    position: 'absolute',
    top: -3,
    right: -10,
    minWidth: 16,
    height: 16,
    paddingHorizontal: 2,
    borderRadius: 8,
    borderWidth: 1,
    borderColor: '#fff',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.PrimaryRed,
  },
  count: { color: '#fff', fontSize: 9, lineHeight: 12 },
});
