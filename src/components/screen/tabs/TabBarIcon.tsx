import { useEffect } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Iconfont, isIconName } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { reach } from '@/platform/backend';
import type { MainTabItem } from '@/store/appCore/tabItems';
import { cartActions } from '@/store/cart/actions';
import { useAppSelector } from '@/store/selectors';
import { Colors } from '@/theme/colors';
import { tabBadge } from './tabBadge';

interface Props {
  /** The screen of the tab; cart and member centre carry a badge. */
  type: string;
  focused: boolean;
  tintColor: string;
  /** Whether the images are glyph names rather than URLs. */
  IconfontIcon: boolean;
  normalImage: string;
  selectedImage: string;
}

/** A tab's icon with its badge from the store. */
export const TabBarIcon = ({ type, focused, tintColor, IconfontIcon, normalImage, selectedImage }: Props) => {
  const badge = useAppSelector(({ cartStore, accountIndexStore }) =>
    tabBadge(type, { ...accountIndexStore, ...cartStore }),
  );
  const dispatch = useDispatch();
  useEffect(() => {
    if (type !== 'Cart') return;
    const timer = setTimeout(() => dispatch(cartActions.cartProductSum_requestStart()), 500);
    return () => clearTimeout(timer);
  }, [type, dispatch]);

  // The server may omit the image, and the item is persisted.
  const image = focused ? selectedImage : normalImage;
  return (
    <View>
      {IconfontIcon
        ? isIconName(image) && <Iconfont name={image} size={21} color={tintColor} />
        : !!image && <Image source={{ uri: reach(image) }} tintColor={tintColor} style={styles.picture} />}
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

/** The `icon` of a tab that the server configures. */
export const tabItemIcon = (item: MainTabItem) => (focused: boolean, tintColor: string) => (
  <TabBarIcon
    type={item.Screen}
    focused={focused}
    tintColor={tintColor}
    IconfontIcon={item.IsIconfontIcon}
    normalImage={item.NormalImage}
    selectedImage={item.SelectedImage}
  />
);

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
    borderColor: Colors.White,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.PrimaryRed,
  },
  count: { color: Colors.White, fontSize: 9, lineHeight: 12 },
});
