import { Fragment } from 'react';
import { Image, StyleSheet, type TextStyle, View } from 'react-native';
import { Text } from '@/components/ui/Text';
import { ProductTypes } from '@/constants/enums';
import prompt from '@/img/prompt.png';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { productColors } from '@/theme/productColors';
import { useProductPage } from '../ProductPageContext';
import { Html, INSET, LabelledRow, Section, texts } from '../parts';
import { isCrossBorder, isFutures, numberOf } from '../productModel';

interface Props {
  product: ProductDetailModel;
  openPickUp(): void;
}

const textRow = (label: string, value: string | false | undefined, style?: TextStyle) =>
  !!value && (
    <LabelledRow key={label} label={label}>
      <Text style={[texts.value, style]}>{value}</Text>
    </LabelledRow>
  );

export const ServiceNotes = ({ product, openPickUp }: Props) => {
  const { openWeb } = useProductPage();
  const hasInvoice = numberOf(product.Price) > 0 && product.Type === ProductTypes.SPOT;
  const balance = numberOf(product.MarvessanCoupon);
  const rows = [
    textRow('通知', product.Tip, texts.red),
    textRow('发货', product.ExpDeliverTime),
    textRow('发票', product.InvoiceTip ?? (hasInvoice && '可开具增值税普通发票'), styles.note),
    !!product.DistributionDesc && <Delivery key="delivery" product={product} openPickUp={openPickUp} />,
    isCrossBorder(product) && <CrossBorderPolicy key="policy" />,
    textRow(
      '提示',
      product.PurchaseTip ?? (isFutures(product) && '购买成功后，澄醴阁即给用户发送购买凭证。'),
      texts.label,
    ),
    textRow('红酒券', balance > 0 && `当前拥有红酒券为${balance}元，可抵${balance}元现金使用`),
  ].filter(Boolean);
  return (
    <>
      {rows.length > 0 && <Section>{rows}</Section>}
      {(!product.NoReasonReturn || !!product.NoReasonReturnDesc) && (
        <View style={styles.returns}>
          <Image source={prompt} style={styles.prompt} />
          <Html
            html={product.NoReasonReturnDesc ?? '不支持7天无理由退换货'}
            style={styles.returnsText}
            onPress={() => openWeb(product.NoReasonReturnUrl)}
          />
        </View>
      )}
    </>
  );
};

const Delivery = ({ product: { DistributionDesc, ZiTiStores: stores = [] }, openPickUp }: Props) => (
  <LabelledRow label="配送">
    <View style={styles.delivery}>
      <Html html={stores.length > 0 ? `${DistributionDesc}， ` : DistributionDesc} />
      {stores.length > 0 && (
        <Text style={[texts.value, styles.shrink]}>
          {stores.map(({ Name, IsShowMap }, index) => (
            <Fragment key={index}>
              {index > 0 && '、 '}
              <Text style={!!IsShowMap && texts.link} onPress={IsShowMap ? openPickUp : undefined}>
                {Name}
              </Text>
            </Fragment>
          ))}
          {stores.length > 1 && '就近'}发货，可自提
        </Text>
      )}
    </View>
  </LabelledRow>
);

const CrossBorderPolicy = () => (
  <View style={styles.policy}>
    <Text style={texts.label}>跨境电商国家政策</Text>
    <Text style={[texts.value, styles.note]}>
      1、单笔交易限值为人民币5000元，个人年度交易额限值为人民币26000元。
    </Text>
    <Text style={[texts.value, styles.note]}>
      2、限值以内的进口商品，关税税率暂设为0，进口环节增值税、消费税按法定应纳税额的70%征收。
    </Text>
  </View>
);

const styles = StyleSheet.create({
  shrink: { flexShrink: 1 },
  note: { color: productColors.note },
  delivery: { flexDirection: 'row', flexWrap: 'wrap' },
  policy: { paddingVertical: 4 },
  returns: {
    padding: INSET,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 5,
    borderTopWidth: 1,
    borderTopColor: CommonStyle.bggray,
  },
  prompt: { width: 14, height: 14 },
  returnsText: { fontSize: 12, color: productColors.note },
});
