import { StyleSheet, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Picture } from '@/components/ui/Picture';
import { Text } from '@/components/ui/Text';
import { ProductTypes } from '@/constants/enums';
import type { CombinationProducts, ProductDetailModel } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { useProductPage } from '../ProductPageContext';
import { Html, INSET, Section, Separator, texts } from '../parts';
import { isCrossBorder, isFutures, numberOf } from '../productModel';

interface Props {
  product: ProductDetailModel;
}

const filled = (values: Record<string, string | undefined>) =>
  Object.entries(values).filter(([, value]) => value);

export const Properties = ({ product, followsSelector }: Props & { followsSelector: boolean }) => {
  const properties = product.ProductDetailPropertiesModel ?? {};
  const halves = filled({
    类型: properties.Category,
    容量: properties.Capacity,
    年产量: product.AnnualOutput,
    酒精度: properties.AlcoholicStrength,
    适饮温度: properties.TasteTempe,
  });
  const wholes = filled({
    酒庄: product.ChateauName,
    级别: properties.Rank,
    产区: product.AreaList,
    葡萄品种: product.Grapes,
  });
  return (
    <>
      {!!properties.PackManner && (
        <>
          {!followsSelector && <Separator />}
          <View style={[styles.grid, followsSelector && styles.ruled]}>
            <Cell label="进口原包装" value={properties.PackManner} isLast />
          </View>
        </>
      )}
      {halves.length + wholes.length > 0 && (
        <>
          <Separator />
          <View style={styles.grid}>
            {halves.map(([label, value], index) => (
              <Cell key={label} {...{ label, value }} isHalf={index % 2 === 1 || index < halves.length - 1} />
            ))}
            {wholes.map(([label, value], index) => (
              <Cell key={label} {...{ label, value }} isLast={index === wholes.length - 1} />
            ))}
          </View>
        </>
      )}
    </>
  );
};

const Cell = ({
  label,
  value,
  isHalf,
  isLast,
}: {
  label: string;
  value?: string;
  isHalf?: boolean;
  isLast?: boolean;
}) => (
  <View style={[styles.cell, isHalf && styles.half, !isLast && styles.underlined]}>
    <Text style={[texts.label, styles.cellLabel]}>{label}</Text>
    <Text style={[texts.value, styles.fill]}>{value}</Text>
  </View>
);

const consumerNotice = [
  '尊敬的客户：',
  '您好！为帮助您更好地选购境外商品，请您在下单前仔细阅读并完全理解本告知书相关内容，对自身风险作出客观判断，同意本告知书内容后再下单：',
  '1. 您通过澄醴阁·跨境商城购买的所有境外商品等同于境外购买。',
  '2. 您购买的所有境外商品符合原产地有关质量、安全、卫生、环保、标识等标准或技术规范要求，但可能与我国标准存在差异。消费者自行承担相关风险。',
  '3. 您通过澄醴阁·跨境商城购买的商品仅限个人自用，不得再次销售。',
];

export const Notices = ({ product }: Props) => {
  const overview = product.ProductDetailPropertiesModel?.AllSummary;
  return (
    <>
      {!!overview && (
        <Section title="酒款综述">
          <Html html={overview} style={styles.overview} />
        </Section>
      )}
      {isCrossBorder(product) && (
        <Section title="消费者告知书">
          {consumerNotice.map(line => (
            <Text key={line} style={styles.small}>
              {line}
            </Text>
          ))}
        </Section>
      )}
      {isFutures(product) && !!product.ExpBuyNotice && (
        <Section>
          <Html html={product.ExpBuyNotice} style={texts.prose} />
        </Section>
      )}
    </>
  );
};

export const CriticReviews = ({ product: { ProductEvaluateAlls: reviews = [] } }: Props) =>
  reviews.length > 0 && (
    <Section title="名家点评">
      {reviews.map(({ PictureUrl, Evaluator, EvaluateNameEn, Score, ShowTime, Content }, index) => (
        <View key={index} style={[styles.entry, styles.ruled]}>
          {!!PictureUrl && <Picture source={PictureUrl} style={styles.portrait} />}
          <View style={styles.fill}>
            <Text style={styles.entryName}>
              {Evaluator}
              {!!EvaluateNameEn && `（${EvaluateNameEn}）`}
            </Text>
            <Text style={texts.value}>
              评分 ：<Text style={styles.score}>{Score}</Text>
              {!!ShowTime && <Text style={styles.time}>{`  ${ShowTime}`}</Text>}
            </Text>
            <Text style={[texts.value, styles.review]}>{Content}</Text>
          </View>
        </View>
      ))}
    </Section>
  );

const BUNDLE_WITHOUT_UNIT_PRICES = 4385;

export const BundleContents = ({
  bundleId,
  contents,
}: {
  bundleId: number;
  contents?: CombinationProducts;
}) => {
  if (!contents?.CombinationRelatedProductModelList) return null;
  return (
    <Section
      title={
        <Text>
          本套装酒款(共<Text style={texts.red}>{numberOf(contents.SumCount)}</Text>瓶)
        </Text>
      }
    >
      {contents.CombinationRelatedProductModelList.map((wine, index) => (
        <BundleRow key={index} wine={wine} showsPrice={bundleId !== BUNDLE_WITHOUT_UNIT_PRICES} />
      ))}
    </Section>
  );
};

type BundledWine = CombinationProducts['CombinationRelatedProductModelList'][number];

const BundleRow = ({ wine, showsPrice }: { wine: BundledWine; showsPrice: boolean }) => {
  const { navigation } = useProductPage();
  const { ProductPictureUrl: picture, SalePrice } = wine;
  const scores = wine.Score?.map(
    ({ NameShort = '', ScoreString = '' }) => `【${NameShort} ${ScoreString}】`,
  ).join('');
  const price = numberOf(SalePrice) > 0 ? SalePrice : `${numberOf(wine.IntegrationValue)}积分`;
  const open = () =>
    navigation.navigate('ProductInfo', {
      productId: wine.ProductId,
      productType: wine.Type ?? ProductTypes.SPOT,
      productName: wine.Product2Name,
      productNameEn: wine.Product2NameEn,
      productPictureUrls: wine.pictureUrls ?? (picture ? [{ BigPic: picture.replace('l_75', 'l_450') }] : []),
    });
  return (
    <Button guard="main" style={[styles.entry, styles.ruled]} onPress={open}>
      {!!picture && <Picture source={picture} fit="contain" style={styles.bottle} />}
      <View style={styles.fill}>
        <Text numberOfLines={1} style={styles.entryName}>
          {wine.Product2Name}
        </Text>
        <Text numberOfLines={1} style={styles.small}>
          {wine.Product2NameEn}
        </Text>
        {!!scores && (
          <Text numberOfLines={1} style={styles.small}>
            {scores}
          </Text>
        )}
        <Text style={styles.small}>
          {wine.Country}
          {`  |  数量:${numberOf(wine.Count)} `}
          {showsPrice && `|  单价:￥${price}`}
        </Text>
      </View>
    </Button>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  ruled: { borderTopWidth: 1, borderTopColor: CommonStyle.bggray },
  grid: { paddingHorizontal: INSET, flexDirection: 'row', flexWrap: 'wrap' },
  cell: { width: '100%', minHeight: 42, paddingVertical: 6, flexDirection: 'row', alignItems: 'center' },
  half: { width: '50%' },
  underlined: { borderBottomWidth: 1, borderBottomColor: CommonStyle.bggray },
  cellLabel: { minWidth: 52, marginRight: 12 },
  overview: { fontSize: 14, lineHeight: 23.34 },
  small: { fontSize: 12, lineHeight: 19, color: CommonStyle.black6 },
  entry: { flexDirection: 'row', gap: 10, paddingVertical: 10 },
  entryName: { fontSize: 14, lineHeight: 21 },
  portrait: { width: 50, height: 50, borderRadius: 25, overflow: 'hidden' },
  bottle: { width: 60, height: 60, alignSelf: 'center' },
  score: { fontWeight: 'bold', color: CommonStyle.bgred },
  time: { color: CommonStyle.graybbb },
  review: { marginTop: 4, color: CommonStyle.black6 },
});
