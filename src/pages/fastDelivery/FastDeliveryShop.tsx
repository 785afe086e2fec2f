import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { FastDeliveryCartBar } from '@/components/product/fastDelivery/FastDeliveryCartBar';
import {
  FastDeliveryCartModal,
  type FastDeliveryCartModalHandle,
} from '@/components/product/fastDelivery/FastDeliveryCartModal';
import {
  type CartSums,
  checkout,
  chosenProducts,
  EMPTY_CART_NOTICE,
  FAST_DELIVERY_QUERY,
  recomputeSums,
} from '@/components/product/fastDelivery/localCart';
import type { ProductTap } from '@/components/product/openProduct';
import { ProductItem } from '@/components/product/ProductItem';
import { BackTopList } from '@/components/screen/BackTopList';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { PagedLoader } from '@/components/screen/PagedLoader';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import { fastDeliveryActions } from '@/store/fastDelivery/actions';
import type { ProductItemModel } from '@/store/productList/records';
import { CommonStyle } from '@/theme/CommonStyle';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { FastDeliveryBar, ShopHeading } from './fastDeliveryParts';
import { fetchProducts } from './requests';

const PAGE_CODE_TAG = 'FastDeliveryShop/';

const toastShowMsg = (text: string) => NoticeUtil.showToast({ text });
const showClosedNotice = () => toastShowMsg('店铺休息中!');

const actions = { request: fastDeliveryActions.GetData_RequestStart };
type Props = RootPageProps<'FastDeliveryShop'> & typeof actions;

/** One nearby shop. Its loaded products are also its cart, so the list is never reloaded. */
class FastDeliveryShop extends BasePage<Props, CartSums> {
  override state = { cartProductSumNum: 0, cartProductSumPrice: 0, cartProductDeliveryPrice: 0 };
  private readonly nav = pageNavigator(
    this.props.navigation,
    PAGE_CODE_TAG,
    this.props.params.parentPageCodeTag,
  );
  private readonly saleChannelId = Number(this.props.params.saleChannel?.SaleChannelId);
  private readonly onSale = !!this.props.params.saleChannel?.OnSale;
  private readonly fastDeliveryCartModal = createRef<FastDeliveryCartModalHandle>();
  /** Grows in place: an open product page must also see the pages that arrive later. */
  private readonly productList: ProductItemModel[] = [];
  private readonly products = new PagedLoader(async pageIndex => {
    const items = await fetchProducts(this.saleChannelId, pageIndex);
    this.productList.push(...items);
    return { items };
  });

  override render() {
    const { saleChannel } = this.props.params;
    if (!saleChannel || Number.isNaN(this.saleChannelId))
      return <Page bar={<FastDeliveryBar />} status="failed" />;
    const cart = { ...this.state, onSale: this.onSale, _goBuyPage: this._goBuyPage };
    return (
      <Page
        bar={<FastDeliveryBar />}
        backgroundColor={CommonStyle.bggray}
        avoidKeyboard
        footer={<FastDeliveryCartBar {...cart} notIfIphoneX _openCartListModal={this._openCartListModal} />}
        overlay={
          <FastDeliveryCartModal
            {...cart}
            ref={this.fastDeliveryCartModal}
            productList={chosenProducts(this.productList)}
            productTap={this.productTap()}
            toastShowMsg={toastShowMsg}
            inputNumValueChangeFn={this.inputNumValueChangeFn}
          />
        }
      >
        <View style={styles.band} />
        <View style={styles.heading}>
          <ShopHeading shop={saleChannel} />
        </View>
        <BackTopList
          loader={this.products}
          extraData={this.state}
          emptyText="该店铺暂无酒款。"
          renderItem={this.renderProduct}
        />
      </Page>
    );
  }

  private renderProduct = ({ item, index }: { item: ProductItemModel; index: number }) => (
    <View style={styles.product}>
      <ProductItem
        // A recycled row must not carry a half-typed quantity over to another product.
        key={item.Id}
        {...this.productTap()}
        item={item}
        numColumns={1}
        index={index}
        moduleLocation={index}
        sumLength={this.productList.length}
        productBorderRadius={8}
        priceTextFontIsBold
        showInputNumValueView={this.onSale}
        toastShowMsg={toastShowMsg}
        inputNumValueChangeFn={this.inputNumValueChangeFn}
      />
    </View>
  );

  override doSomeThingBeforeDidMount() {
    if (!Number.isNaN(this.saleChannelId)) this.products.reload();
  }

  private productTap(): ProductTap {
    const { saleChannelId, productList, setCartSumNumAndPrice } = this;
    return {
      customNavigate: this.onSale ? this.nav.navigate : showClosedNotice,
      urlQueryParams: FAST_DELIVERY_QUERY,
      fastDeliveryShop: { ...this.state, saleChannelId, productList, setCartSumNumAndPrice },
      moduleName: '疾风配-店铺',
      pageCodeTag: PAGE_CODE_TAG,
    };
  }

  private setCartSumNumAndPrice = this.whileMounted((sums: CartSums) => this.setState(sums));

  private inputNumValueChangeFn = () =>
    recomputeSums(this.productList, this.state, this.props.request, this.setCartSumNumAndPrice);

  private _openCartListModal = () => {
    if (!this.onSale) showClosedNotice();
    else if (this.state.cartProductSumNum === 0) toastShowMsg(EMPTY_CART_NOTICE);
    else this.fastDeliveryCartModal.current?._showModal();
  };

  private _goBuyPage = () =>
    checkout(this.saleChannelId, this.productList, {
      toastShowMsg,
      inputNumValueChangeFn: this.inputNumValueChangeFn,
      openPage: page => this.nav.navigate('WebViewPage', page),
    });
}

export default connect(null, actions)(FastDeliveryShop);

const styles = StyleSheet.create({
  band: { height: 30, backgroundColor: CommonStyle.bgred },
  heading: {
    marginTop: -16,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: CommonStyle.bggray,
  },
  product: { marginHorizontal: 10, marginBottom: 1 },
});
