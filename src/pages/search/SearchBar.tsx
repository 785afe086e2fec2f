import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { browserStyle } from '@/components/ui/browserStyle';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text, TextInput, type TextInputHandle, whenEntered } from '@/components/ui/Text';
import { ProductTypes } from '@/constants/enums';
import { BarButton, NavigationBar } from '@/pages/memberShop/NavigationBar';
import { screen } from '@/platform/screen';
import { CommonStyle } from '@/theme/CommonStyle';

interface Props {
  ref: Ref<TextInputHandle>;
  value: string;
  placeholder: string;
  productType: number;
  /** Shows the stock/cross-border switch. */
  onOpenSwitch?: () => void;
  onChangeText: (text: string) => void;
  onSubmit: (text: string) => void;
  onFocus: () => void;
  onBlur: () => void;
  onCancel: () => void;
}

const shops = [
  { type: ProductTypes.SPOT, name: '现货' },
  { type: ProductTypes.CROSS_BORDER, name: '跨境' },
] as const;

/** Every other shop counts as "现货". */
const shownShop = (productType: number) => shops[productType === ProductTypes.CROSS_BORDER ? 1 : 0];

export const SearchBar = ({ productType, onOpenSwitch, onSubmit, onFocus, onCancel, ...input }: Props) => (
  <NavigationBar
    titleItem={() => (
      <View style={styles.box}>
        <Iconfont name="icon-search" size={18} color={CommonStyle.black9} />
        <TextInput
          {...input}
          {...whenEntered(onFocus)}
          aria-label="搜索"
          returnKeyType="search"
          returnKeyLabel="搜索"
          autoCorrect={false}
          autoCapitalize="none"
          placeholderTextColor={CommonStyle.black9}
          style={[styles.input, browserStyle({ outlineStyle: 'none' })]}
          onSubmitEditing={({ nativeEvent }) => onSubmit(nativeEvent.text)}
        />
        {input.value !== '' && (
          <Button guard="main" label="清空" style={styles.button} onPress={() => input.onChangeText('')}>
            <Iconfont name="icon-closed" size={16} color={CommonStyle.graybbb} />
          </Button>
        )}
        {onOpenSwitch && (
          <Button style={styles.button} onPress={onOpenSwitch}>
            <Text style={styles.shop}>{shownShop(productType).name}</Text>
            <Iconfont name="icon-arrow-down-small" size={14} />
          </Button>
        )}
      </View>
    )}
    rightItem={() => (
      <BarButton guard="main" style={styles.cancel} onPress={onCancel}>
        <Text style={styles.cancelText}>取消</Text>
      </BarButton>
    )}
  />
);

interface ShopSwitchProps {
  productType: number;
  onSelect: (productType: number) => void;
  onClose: () => void;
}

/** The list that drops down from the search box. */
export const ShopSwitch = ({ productType, onSelect, onClose }: ShopSwitchProps) => (
  <View style={StyleSheet.absoluteFill}>
    <Button label="关闭" activeOpacity={1} style={StyleSheet.absoluteFill} onPress={onClose} />
    <View role="menu" style={styles.list}>
      {shops.map(({ type, name }) => {
        const isCurrent = type === shownShop(productType).type;
        const choose = () => {
          onClose();
          if (!isCurrent) onSelect(type);
        };
        return (
          <Button key={type} role="menuitem" style={styles.row} onPress={choose}>
            <Text style={[styles.shop, isCurrent && styles.red]}>{name}</Text>
          </Button>
        );
      })}
    </View>
  </View>
);

const styles = StyleSheet.create({
  box: {
    flex: 1,
    height: 30,
    marginLeft: 15,
    paddingLeft: 8,
    borderRadius: 15,
    flexDirection: 'row',
    alignItems: 'center',
    backgroundColor: CommonStyle.bggray,
  },
  input: { flex: 1, minWidth: 0, height: 30, paddingHorizontal: 5, fontSize: 14, color: CommonStyle.black3 },
  button: { height: 30, paddingLeft: 4, paddingRight: 8, flexDirection: 'row', alignItems: 'center' },
  shop: { fontSize: 13 },
  red: { color: CommonStyle.bgred },
  cancel: { width: 55 },
  cancelText: { fontSize: 15 },
  list: {
    position: 'absolute',
    top: screen.statusBarHeight + 37.5,
    right: 55,
    width: 68,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: CommonStyle.grayddd,
    backgroundColor: CommonStyle.white,
  },
  row: { height: 38, alignItems: 'center', justifyContent: 'center' },
});
