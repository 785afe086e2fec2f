import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { PagedList } from '@/components/screen/PagedList';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { AndroidBackComponent, ColorInfo, HKPage, renderListState, WinePicture } from '../../hkKitBarrel';
import type { HKPageProps } from '../../hkParams';
import { getHkCouponProductsStart } from '../../store/coupon/actions';
import { isSuccess } from '../../store/kit/replies';
import type { HKSaleProduct } from '../../store/product/types';
import { roundToCents } from '../../utils/roundToCents';

const actions = { getHkCouponProductsStart };
type Props = HKPageProps<'PromotionProductsPage'> & typeof actions;

/** The wines that a coupon applies to. */
class PromotionProductsPage extends AndroidBackComponent<Props> {
  private readonly products = new PagedLoader<HKSaleProduct>(
    () =>
      new Promise((resolve, reject) =>
        this.props.getHkCouponProductsStart(
          { couponId: this.props.params.couponId },
          reply =>
            isSuccess(reply)
              ? resolve({ items: Array.isArray(reply.object) ? reply.object : [], isLast: true })
              : reject(),
          reject,
        ),
      ),
  );

  override render() {
    const { couponId, couponName } = this.props.params;
    return (
      <HKPage title="代金券可购商品" status={couponId ? 'ready' : 'failed'}>
        <View style={styles.banner}>
          <Text style={styles.bannerText}>{String(couponName ?? '')}可购买以下酒款：</Text>
        </View>
        <PagedList
          loader={this.products}
          pullToRefresh={false}
          renderItem={this.renderProduct}
          renderFooter={(state, retry) => (state.items.length ? null : renderListState(state, retry))}
        />
      </HKPage>
    );
  }

  private renderProduct = ({ item }: { item: HKSaleProduct }) => (
    <View style={styles.row}>
      <WinePicture uri={item.picUrl?.[0]} size={80} />
      <View style={styles.texts}>
        <Text style={styles.name} numberOfLines={1}>
          {item.productName}
        </Text>
        <Text style={styles.caption} numberOfLines={1}>
          {item.productNameEn}
        </Text>
        {typeof item.price === 'number' && (
          <Text style={styles.price} numberOfLines={1}>
            {!!item.priceName && `${item.priceName}：`}HK${roundToCents(item.price)}
          </Text>
        )}
      </View>
      <TextButton
        text="购买"
        guard="hk"
        containerStyle={styles.buy}
        style={styles.buyText}
        onPress={() => this._onPurchase(item)}
      />
    </View>
  );

  override doSomeThingBeforeDidMount() {
    if (this.props.params.couponId) this.products.reload();
  }

  private _onPurchase({ id, productName }: HKSaleProduct) {
    this.props.navigation.navigate('ProductInfo', { data: { id, productName } });
  }
}

export default connect(null, actions)(PromotionProductsPage);

const styles = StyleSheet.create({
  banner: { paddingVertical: 10, paddingHorizontal: 15, backgroundColor: ColorInfo.bgred },
  bannerText: { fontSize: 14, color: ColorInfo.white },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    padding: 10,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: ColorInfo.grayE6,
    backgroundColor: ColorInfo.white,
  },
  texts: { flex: 1, gap: 5 },
  name: { fontSize: 14 },
  caption: { fontSize: 12, color: ColorInfo.gray9 },
  price: { fontSize: 14, color: ColorInfo.bgred },
  buy: {
    paddingVertical: 5,
    paddingHorizontal: 14,
    borderWidth: 1,
    borderRadius: 3,
    borderColor: ColorInfo.bgred,
  },
  buyText: { fontSize: 13, color: ColorInfo.bgred },
});
