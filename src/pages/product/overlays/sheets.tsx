import type { Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import { ActionSheet } from '@/components/ui/ActionSheet';
import { BottomPanel } from '@/components/ui/BottomPanel';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { IgnoreBackButton } from '@/components/ui/IgnoreBackButton';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { serviceHotline } from '@/config/settings';
import { linking } from '@/platform/linking';
import { screen } from '@/platform/screen';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { useProductPage } from '../ProductPageContext';
import { Html, texts } from '../parts';

interface Props {
  ref: Ref<ModalBoxHandle>;
  product: ProductDetailModel;
}

export const CustomerServiceSheet = ({ ref, product }: Props) => {
  const { navigation } = useProductPage();
  const choose = (index: number) => {
    if (index === 0) navigation.navigate('ChatCustomer', { productName: product.Name });
    if (index === 1) linking.openURL(`tel:${serviceHotline.replace(/\D/g, '')}`).catch(console.warn);
  };
  return (
    <ActionSheet
      ref={ref}
      title="请选择与澄醴阁品酒师的交谈方式"
      options={['在线咨询', `拨打电话（${serviceHotline}）`, '取消']}
      cancelButtonIndex={2}
      destructiveButtonIndex={2}
      onPress={choose}
    />
  );
};

export const MemberSystemSheet = ({ ref, product }: Props) => (
  <BottomPanel ref={ref} title="会员体系" backButtonClose={false} style={styles.fullScreen}>
    <IgnoreBackButton />
    <Html html={product.MemberDescHtml} style={texts.prose} />
  </BottomPanel>
);

export const PickUpPopup = ({ ref, product: { ZiTiStores = [] } }: Props) => {
  const { _imageShow } = useProductPage();
  return (
    <BottomPanel ref={ref} title="自提仓库">
      {ZiTiStores.filter(({ IsShowMap }) => IsShowMap).map(({ Name, Address, MiNiMapUrl }, index) => (
        <View key={index} style={styles.store}>
          <View style={styles.fill}>
            <Text numberOfLines={1} style={texts.prose}>
              {Name}
            </Text>
            <Text selectable numberOfLines={1} style={texts.label}>
              {Address}
            </Text>
          </View>
          {!!MiNiMapUrl && (
            <Button label="查看地图" guard="main" hitSlop={12} onPress={() => _imageShow(0, [MiNiMapUrl])}>
              <Iconfont name="icon-location" size={22} color={CommonStyle.bgred} />
            </Button>
          )}
        </View>
      ))}
    </BottomPanel>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  fullScreen: {
    height: '100%',
    paddingTop: screen.statusBarHeight,
    borderTopLeftRadius: 0,
    borderTopRightRadius: 0,
  },
  store: {
    paddingBottom: 12,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 12,
    borderBottomWidth: 1,
    borderBottomColor: CommonStyle.bggray,
  },
});
