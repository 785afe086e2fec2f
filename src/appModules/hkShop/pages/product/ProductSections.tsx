import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { DefaultType } from '@/components/ui/ImageWithDefault';
import { Text } from '@/components/ui/Text';
import { useAppSelector } from '@/store/selectors';
import { ColorInfo, ImageWithDefault, PriceBadge, ProductType, SaleProductType } from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import type { HKCoupon } from '../../store/coupon/types';
import { filled } from '../../store/kit/replies';
import type { HKGiveSaleProduct, HKSaleProduct } from '../../store/product/types';
import { HKFutureRatingAgencyView } from './sections/HKFutureRatingAgencyView';
import { HKPreferentialSection } from './sections/HKPreferentialSection';
import { HKProductChateauGrapeArea } from './sections/HKProductChateauGrapeArea';
import { HKProductWineInfo } from './sections/HKProductWineInfo';
import { HKSuitProductList } from './sections/HKSuitProductList';
import { HKDistributionRulesView, HKFutureBuyRules } from './sections/ruleCards';
import { Card, Chip, LabelledRow, sectionStyles } from './sections/sectionParts';

interface Props {
  data: HKSaleProduct;
  navigation: HKNavigation;
  couponList: HKCoupon[];
  /** The customer's wine cash in HK$. */
  wineCouponValue: number;
  canChooseQuantity: boolean;
  onChooseQuantity: () => void;
  onPressCoupon: () => void;
  showToast: (text: string) => void;
}

/** Everything below the headline block. */
export const ProductSections = ({ data, navigation, ...props }: Props) => {
  const { width } = useWindowDimensions();
  const hasGifts = !!filled(data.giveSaleProductList);
  const isSingleWine = data.productType === ProductType.SINGLE_WINE;
  const isFuturesWine = isSingleWine && data.saleProductType === SaleProductType.FUTURE;
  const suitWines = data.productType === ProductType.SUIT_WINE ? filled(data.suitProductListVos) : undefined;
  const detailPictures = filled(data.saleProductDetailPictures);
  const openGift = ({ id, product }: HKGiveSaleProduct) => {
    if (id) navigation.navigate('ProductInfo', { data: { id, productName: product?.productName ?? '' } });
  };
  return (
    <View style={styles.all}>
      <Packaging {...data} />
      {!!data.spellSale && !!data.spellTip && (
        <Card style={styles.row}>
          <PriceBadge text="正在拼购" />
          <Text style={[sectionStyles.text, styles.fill]} numberOfLines={1}>
            {data.spellTip}
          </Text>
        </Card>
      )}
      <HKPreferentialSection
        data={data}
        couponList={props.couponList}
        onPressCoupon={props.onPressCoupon}
        onPressProductItemJump={openGift}
      />
      {!!data.saleProductType && <HKDistributionRulesView data={data} />}
      {props.wineCouponValue !== 0 && <WineCashNotice value={props.wineCouponValue} />}
      {!hasGifts && props.canChooseQuantity && (
        <SelectedQuantity productId={data.id} onPress={props.onChooseQuantity} />
      )}
      {isSingleWine && !hasGifts && <HKProductWineInfo data={data} />}
      {isFuturesWine && <HKFutureRatingAgencyView id={data.id} />}
      {isSingleWine && !!data.summary && (
        <Card title="酒款综述">
          <Text style={sectionStyles.prose}>{data.summary}</Text>
        </Card>
      )}
      {isFuturesWine && <HKFutureBuyRules />}
      {suitWines && (
        <HKSuitProductList
          data={suitWines}
          saleProductType={data.saleProductType ?? SaleProductType.SPOT}
          navigation={navigation}
          showToast={props.showToast}
        />
      )}
      {detailPictures && (
        <View>
          <Card title="图文详情" />
          {detailPictures.map(({ picUrl }, index) =>
            picUrl ? (
              <ImageWithDefault
                key={index}
                uri={picUrl}
                size={width}
                loadingType={DefaultType.ActivityIndicator}
                errorForNull
              />
            ) : null,
          )}
        </View>
      )}
      {isSingleWine && !hasGifts && <HKProductChateauGrapeArea data={data} />}
    </View>
  );
};

const Packaging = ({ capacity, packageStr }: HKSaleProduct) =>
  capacity || packageStr ? (
    <Card>
      {!!capacity && (
        <LabelledRow label="规格" besideChips>
          <Chip text={`一瓶 ${capacity}*1`} isSelected />
        </LabelledRow>
      )}
      {!!packageStr && (
        <LabelledRow label="进口原包装">
          <Text style={sectionStyles.text}>{packageStr}</Text>
        </LabelledRow>
      )}
    </Card>
  ) : null;

const WineCashNotice = ({ value }: { value: number }) => {
  const amount = <Text style={sectionStyles.red}>{value}港币</Text>;
  return (
    <Card>
      <LabelledRow label="红酒券购酒">
        <Text style={sectionStyles.text}>
          当前拥有红酒券为{amount}，可抵{amount}现金使用。
        </Text>
      </LabelledRow>
    </Card>
  );
};

const SelectedQuantity = ({ productId, onPress }: { productId: number; onPress: () => void }) => {
  const quantity = useAppSelector(state => state.hkRootStore.productQuantityStore[productId]);
  return (
    <Button guard="hk" onPress={onPress}>
      <Card style={styles.row}>
        <Text style={sectionStyles.label}>已选数量</Text>
        <Text style={[sectionStyles.text, styles.fill]}>{quantity || 1}</Text>
        <Iconfont name="icon-arrow-right" size={18} color={ColorInfo.gray9} />
      </Card>
    </Button>
  );
};

const styles = StyleSheet.create({
  all: { paddingBottom: 10 },
  row: { flexDirection: 'row', alignItems: 'center' },
  fill: { flex: 1 },
});
