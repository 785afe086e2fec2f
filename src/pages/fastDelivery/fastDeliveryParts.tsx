import { type ReactNode, useContext } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { BackContext } from '@/components/screen/PageContext';
import { Iconfont } from '@/components/ui/Iconfont';
import { Text } from '@/components/ui/Text';
import { BarButton } from '@/pages/memberShop/NavigationBar';
import type { SaleChannel } from '@/store/fastDelivery/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';

export const FastDeliveryBar = ({ children }: { children?: ReactNode }) => (
  <View style={styles.red}>
    <CustomStatusBar theme={themeSet.WHITE_THEME} />
    <View style={styles.row}>
      <BarButton label="返回" onPress={useContext(BackContext)}>
        <Iconfont name="icon-arrow-left" size={22} color={CommonStyle.white} />
      </BarButton>
      <Text style={styles.title}>疾风配</Text>
      {children}
    </View>
  </View>
);

export const ShopHeading = ({ shop, children }: { shop: SaleChannel; children?: ReactNode }) => (
  <View style={[styles.row, styles.heading]}>
    <Iconfont name="icon-shops-ful" size={34} color={CommonStyle.bgred} />
    <View style={styles.texts}>
      <Text numberOfLines={1} style={styles.name}>
        {shop.Name}
      </Text>
      <Text numberOfLines={1} style={styles.delivery}>
        {shop.Distance}
        {!!shop.Distance && <Text style={styles.divider}>{'  |  '}</Text>}
        {shop.DeliveryName}
      </Text>
    </View>
    {children}
  </View>
);

export const showNoDelivery = () => NoticeUtil.showToast({ text: '该地址暂不支持配送，请选择其他地址' });

const styles = StyleSheet.create({
  red: { backgroundColor: CommonStyle.bgred },
  row: { flexDirection: 'row', alignItems: 'center' },
  title: { fontSize: 18, fontWeight: 'bold', color: CommonStyle.white },
  heading: { padding: 12 },
  texts: { flex: 1, marginLeft: 10 },
  name: { fontSize: 16, fontWeight: 'bold' },
  delivery: { marginTop: 4, fontSize: 12, color: CommonStyle.black6 },
  divider: { fontSize: 12, color: CommonStyle.grayC8 },
});
