import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { PrefixBadge, roomForPrefix } from '@/components/product/ProductName';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { ProductTypes } from '@/constants/enums';
import { isBrowser, osIsIos } from '@/platform/os';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { useProductPage } from '../ProductPageContext';
import { Chips, Html, INSET, LabelledRow, texts } from '../parts';
import { badgeColor } from '../price/priceRows';
import { isSingleWine } from '../productModel';

interface Props {
  product: ProductDetailModel;
  storeId: number | string;
  /** The prices. */
  children: ReactNode;
}

/** Name, descriptions, scores, series and vintages. */
export const NamePanel = ({ product, storeId, children }: Props) => {
  const { navigation } = useProductPage();
  const { YearProducts: vintages = [], TopicCategoryId: id } = product;
  const series =
    product.Type === ProductTypes.SPOT && product.ProductDetailPropertiesModel?.TopicCategoryName;
  const chosenVintage = vintages.findIndex(({ Year }) => String(Year) === String(product.Year));

  const openSeries = () =>
    id && navigation.navigate('TopicProductList', { productType: 0, id, showWhiteWine: false });
  const _switchYearProduct = (index: number) => {
    const { Id, Type, Year } = vintages[index]!;
    if (String(Year) === String(product.Year)) return;
    navigation.replace('ProductInfo', { productId: Id, productType: Type, productPictureUrls: [], storeId });
  };

  return (
    <View style={styles.panel}>
      <Name product={product} />
      {!!product.NameEn && (
        <Text selectable style={styles.nameEn}>
          {product.NameEn}
        </Text>
      )}
      <Html
        html={product.Description}
        style={[styles.description, !product.DescriptionIsBlack && texts.red]}
      />
      <Html
        html={product.Description2}
        style={[styles.description, !product.Description2IsBlack && texts.red]}
      />
      {!!product.RecommendedReason && (
        <Text style={[texts.value, styles.description]}>
          <Text style={[texts.red, styles.bold]}>推荐 : </Text>
          {product.RecommendedReason}
        </Text>
      )}
      {!!product.Summary && (
        <LabelledRow label={isSingleWine(product) ? '评分' : undefined}>
          <Text style={texts.value}>{product.Summary}</Text>
        </LabelledRow>
      )}
      {!!series && (
        <LabelledRow label="系列">
          <TextButton text={series} guard="main" style={[texts.value, texts.link]} onPress={openSeries} />
        </LabelledRow>
      )}
      {vintages.length > 0 && (
        <LabelledRow label="年份">
          <Chips
            labels={vintages.map(({ Year }) => Year)}
            chosen={chosenVintage}
            guard="main"
            chipStyle={styles.vintage}
            onPress={_switchYearProduct}
          />
        </LabelledRow>
      )}
      {children}
    </View>
  );
};

const Name = ({ product }: { product: ProductDetailModel }) => {
  const { NamePrefixModel: prefix, NamePlus, NameAfterTipModel: tip } = product;
  return (
    <View>
      <Text selectable numberOfLines={4} style={styles.name}>
        {roomForPrefix(prefix)}
        <Text style={styles.bold}>{product.Name}</Text>
        {!!NamePlus && (
          <Text style={styles.addition}>
            （<Text style={!!product.NamePlusIsRed && texts.red}>{NamePlus}</Text>）
          </Text>
        )}
        {!!tip?.content && (
          <Text style={[styles.addition, { color: tip.contentColor ?? CommonStyle.bgred }]}>
            {ExtraUtil.removeHtmlTags(tip.content)}
          </Text>
        )}
      </Text>
      {!!prefix?.Content && (
        <PrefixBadge
          prefix={{ Color: CommonStyle.black3, ...prefix, BGColor: badgeColor(prefix.BGColor) }}
          style={styles.badge}
          textStyle={styles.badgeText}
        />
      )}
    </View>
  );
};

const styles = StyleSheet.create({
  panel: { padding: INSET },
  bold: { fontWeight: 'bold' },
  name: { fontSize: 16, lineHeight: 22.86 },
  addition: { fontSize: 14 },
  badge: { position: 'absolute', left: 0, top: osIsIos || isBrowser ? 3 : 1, height: 16 },
  badgeText: { fontSize: 12 },
  nameEn: { marginTop: 2, marginBottom: 6, fontSize: 13, lineHeight: 18, color: CommonStyle.black6 },
  description: { marginBottom: 4, lineHeight: 18.57 },
  vintage: { width: 58, paddingHorizontal: 0 },
});
