import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import type { RootNavigation } from '@/navigation/rootParams';
import {
  ColorInfo,
  channelColor,
  hasPlusPrice,
  ModelPriceView,
  PriceBadge,
  SaleType,
} from '../../hkKitBarrel';
import type { HKSaleProduct } from '../../store/product/types';
import { consultationOnline } from '../../utils/consultationOnline';
import { roundToCents } from '../../utils/roundToCents';
import { isDirectPurchase, shownPrice } from './purchaseRules';

/** When there is a member price, only that price is red. */
const amountStyle = (data: HKSaleProduct) => [styles.amount, !!data.showVipUserPrice && styles.dark];

const Remark = ({ text }: { text?: string | null }) =>
  text ? <Text style={styles.remark}>{text}</Text> : null;

export const CodeSalePrices = ({ data }: { data: HKSaleProduct }) => {
  const model = shownPrice(data, true);
  const { saleType, realPrice, nPoint, minAccount } = model;
  return (
    <>
      {!!data.showPrice && (
        <View style={styles.line}>
          <ModelPriceView
            data={{ saleType, price: realPrice, nPoint }}
            title="价   格"
            titleStyle={styles.caption}
            firstStyle={styles.listPrice}
            secondStyle={styles.listPrice}
          />
          <Remark text={data.remarkAfterPrice2} />
        </View>
      )}
      {!!data.showCodePrice && (
        <View style={styles.line}>
          <ModelPriceView
            data={model}
            title={model.codePriceName}
            titleStyle={styles.remark}
            firstStyle={amountStyle(data)}
            secondStyle={styles.second}
          />
          {minAccount > 1 && <Text style={styles.caption}>/瓶 (每箱{minAccount}瓶)</Text>}
        </View>
      )}
    </>
  );
};

interface Props {
  data: HKSaleProduct;
  homeNavigation: RootNavigation;
  note: ReactNode;
}

export const SalePrice = ({ data, homeNavigation, note }: Props) => {
  const model = shownPrice(data);
  const { minAccount, realPrice } = model;
  const hasListPrice = typeof realPrice === 'number';
  const badgeColor = channelColor(data);
  const isTimed = data.saleType === SaleType.vip || data.saleType === SaleType.app;
  return (
    <>
      <View style={styles.line}>
        {badgeColor && <PriceBadge text={data.priceName} backgroundColor={badgeColor} fontSize={12} />}
        <ModelPriceView
          data={model}
          titleVisible={!badgeColor}
          priceTitleViewBackgroundColor={data.priceTitleViewBackgroundColor}
          priceTitleViewTextColor={data.priceTitleViewTextColor}
          titleStyle={styles.caption}
          firstStyle={amountStyle(data)}
          secondStyle={styles.second}
        />
        <Remark text={data.remarkAfterPrice2} />
        {minAccount > 1 && <Text style={styles.caption}>/瓶</Text>}
        {isTimed && !!data.showOriginalPrice && hasListPrice && (
          <Text style={styles.caption}>
            ({data.originalPriceName || '原价'} HK${roundToCents(realPrice)})
          </Text>
        )}
        {minAccount > 1 && <Text style={styles.caption}>(每箱{minAccount}瓶)</Text>}
        {note}
      </View>
      {hasPlusPrice(data) && (
        <View style={styles.line}>
          <ModelPriceView data={model} isPlusVisible showPlusPrice firstStyle={styles.second} />
          <Remark text={data.remarkAfterPlusPrice} />
        </View>
      )}
      {data.saleType === SaleType.plus && hasListPrice && (
        <Text
          style={styles.caption}
        >{`${data.originalPriceName ?? ''}\u2002HK $${roundToCents(realPrice)}`}</Text>
      )}
      {!!data.activiteTimeTip && <Text style={styles.timeTip}>{data.activiteTimeTip}</Text>}
      {isDirectPurchase(data) && <OverseaTip data={data} homeNavigation={homeNavigation} />}
    </>
  );
};

const OverseaTip = ({ data, homeNavigation }: Omit<Props, 'note'>) => {
  if (!data.overseaTip) return null;
  const [color, url] = (data.overseaTipLinkUrl ?? '').split('|');
  const open = () => {
    if (url?.includes('_kefu.html')) consultationOnline(homeNavigation, { productId: data.id });
    else if (url) homeNavigation.navigate('WebViewPage', { url, showNavBar: true });
  };
  return (
    <TextButton
      text={data.overseaTip}
      style={[styles.caption, { color: color || ColorInfo.blue }]}
      disabled={!url}
      guard="hk"
      onPress={open}
    />
  );
};

const styles = StyleSheet.create({
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 4 },
  caption: { fontSize: 13, color: ColorInfo.gray9 },
  amount: { fontSize: 20, color: ColorInfo.bgred },
  dark: { color: ColorInfo.black3 },
  second: { fontSize: 15, color: ColorInfo.bgred },
  listPrice: { fontSize: 14, color: ColorInfo.black3 },
  remark: { fontSize: 13, color: ColorInfo.bgred },
  timeTip: { fontSize: 12, color: ColorInfo.bgred },
});
