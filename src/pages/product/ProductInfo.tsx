import { createRef } from 'react';
import { connect, type DispatchProp } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Toast, type ToastHandle } from '@/components/ui/Toast';
import { UrlUtil } from '@/config/UrlUtil';
import { DeviceEvents } from '@/constants/events';
import { JumpInterceptor } from '@/navigation/JumpInterceptor';
import { pageNavigator } from '@/navigation/pageNavigator';
import type { RootPageProps } from '@/navigation/rootParams';
import type { RequestCallbacks } from '@/store/kit/actions';
import { StoreStatusCode } from '@/store/kit/slice';
import { mainPageActions } from '@/store/mainPage/actions';
import type { LiveAdvertModel } from '@/store/mainPage/records';
import { productDetailActions } from '@/store/productDetail/actions';
import type { CombinationProducts, ProductDetailModel } from '@/store/productDetail/records';
// Downloaded with the page, so that its first request doesn't wait for another chunk.
import '@/store/productDetail/workers';
import { decodeText } from '@/utils/decodeText';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { reportVisit, showPlusGuideIfDue } from './afterProductLoad';
import { PAGE_CODE_TAG, ProductPageContext, type ProductPageServices } from './ProductPageContext';
import { ProductView } from './ProductView';
import { productLoad } from './productLoad';
import {
  canOrderPacks,
  initialProduct,
  loadedProduct,
  type UpdateProduct,
  withoutEmpty,
  withPack,
} from './productModel';
import { twiceBuyPage } from './purchase/confirmPages';

const { IDLE, DOING, DONE, FAILED } = StoreStatusCode;
const PLUS_GUIDE_DELAY = 500;
const TWICE_BUY_CODE_LENGTH = 8;

type Props = RootPageProps<'ProductInfo'> & DispatchProp;

interface State {
  productDetailStatusCode: StoreStatusCode;
  /** As loaded; the chosen pack's prices are merged in when rendering. */
  productModel: ProductDetailModel;
  selectedSpecIndex: number;
  /** The invite code or twice-buy code, for the page and the purchase modal alike. */
  CDKey: string;
  TwiceCDkeyBuyQuantity: number;
  TwiceCDkeyBuyLoading: boolean;
  relatedProductListModel?: CombinationProducts;
  liveAdFloatData?: LiveAdvertModel;
}

/** One product of any sale channel. This class loads it and holds what a reload must keep. */
class ProductInfo extends BasePage<Props, State> {
  private readonly toast = createRef<ToastHandle>();
  /** Set when the favourite changes after a load has started, which makes that load's value out of date. */
  private changedFavourite?: boolean;

  private readonly services: ProductPageServices = {
    navigation: this.props.navigation,
    nav: pageNavigator(this.props.navigation, PAGE_CODE_TAG, this.props.params.parentPageCodeTag),
    toastShowMsg: text => text && this.toast.current?.show(text, 2000),
    openWeb: (url, hideNavBar) => this.openWeb(url, !hideNavBar),
    _imageShow: (imageIndex, images) => this.props.navigation.navigate('ImageShow', { images, imageIndex }),
  };

  override state: State = {
    productDetailStatusCode: IDLE,
    productModel: initialProduct(this.props.params),
    selectedSpecIndex: 0,
    // A link's code arrives as it stood in the address.
    CDKey: ExtraUtil.isNullStr(this.props.params.buyCode)
      ? ''
      : decodeText(String(this.props.params.buyCode)),
    TwiceCDkeyBuyQuantity: 0,
    TwiceCDkeyBuyLoading: false,
  };

  override render() {
    const { productModel, ...state } = this.state;
    const hasPacks = canOrderPacks(productModel, state.CDKey);
    const selectedSpecIndex = hasPacks ? state.selectedSpecIndex : 0;
    const product = hasPacks ? productModel : { ...productModel, SpecPrice: undefined };
    return (
      <ProductPageContext value={this.services}>
        <ProductView
          {...state}
          params={this.props.params}
          selectedSpecIndex={selectedSpecIndex}
          product={withPack(product, selectedSpecIndex)}
          onBack={this.onBack}
          onRetry={this.loadFirst}
          reload={this.reload}
          updateProduct={this.updateProduct}
          updateSpecIndex={this.updateSpecIndex}
          updateIsStoreProductOfUser={this.updateIsStoreProductOfUser}
          CDKeyValueChange={this.CDKeyValueChange}
          _submitCDKey={this._submitCDKey}
        />
        <Toast ref={this.toast} />
      </ProductPageContext>
    );
  }

  override doSomeThingBeforeDidMount() {
    this.loadFirst();
    this.listen(DeviceEvents.loginStateChange, this.reload);
    this.listen(DeviceEvents.shopPaySuccess, this.reload);
  }

  private onBack = () => void this.props.navigation.goBack();

  private openWeb(url: string | undefined, showNavBar: boolean, useReplace = false) {
    if (!url) return;
    const target = { PageName: 'WebViewPage', PageParams: { url, title: '', showNavBar } };
    JumpInterceptor.doJumpInterceptor(target, this.props.navigation, false, useReplace).catch(console.warn);
  }

  private loadFirst = () => {
    this.setState({ productDetailStatusCode: DOING });
    this.getProductDetail({
      callBackFailFn: this.whileMounted(message => {
        // A reload may have brought the product meanwhile.
        if (this.state.productDetailStatusCode === DONE) return;
        this.setState({ productDetailStatusCode: FAILED });
        this.services.toastShowMsg(message);
      }),
    });
  };

  private reload = () => this.getProductDetail();

  private getProductDetail(callbacks?: RequestCallbacks<ProductDetailModel>) {
    this.changedFavourite = undefined;
    const callBackSuccessFn = this.whileMounted(this.onLoaded);
    const { params, dispatch } = this.props;
    dispatch(productLoad(params, this.state.productModel.Type, { ...callbacks, callBackSuccessFn }));
  }

  private onLoaded = (response: ProductDetailModel) => {
    // The cancel action would also stop the load of another product page below this one.
    if (this.props.navigation.isClosed?.()) return;
    const product = loadedProduct(response);
    if (!product.IsPublished && product.UnPublishShNull)
      return this.openWeb(`${UrlUtil.getAppBaseUrl()}/product/shnull?id=${product.Id}`, true, true);

    const isStoreProductOfUser = this.changedFavourite ?? product.isStoreProductOfUser;
    this.setState(
      ({ CDKey, selectedSpecIndex }) => ({
        productDetailStatusCode: DONE,
        productModel: { ...product, isStoreProductOfUser },
        selectedSpecIndex: product.SpecPrice?.[selectedSpecIndex] ? selectedSpecIndex : 0,
        CDKey: CDKey || (product.BuyCode ?? ''),
      }),
      () => this._checkTwiceCDKey(this.state.CDKey),
    );
    this.requestExtras(product);
    reportVisit(product);
    this.after(PLUS_GUIDE_DELAY, () => showPlusGuideIfDue(product));
  };

  private requestExtras({ Id, Type, IsCombination, IsShowPromotionDesc }: ProductDetailModel) {
    const { dispatch } = this.props;
    const callBackFailFn = this.services.toastShowMsg;
    dispatch(
      mainPageActions.requestStart_GetLiveAdver({
        callBackSuccessFn: advert => advert.PicUrl && this.setState({ liveAdFloatData: advert }),
        callBackFailFn: () => this.setState({ liveAdFloatData: undefined }),
      }),
    );
    if (IsCombination)
      dispatch(
        productDetailActions.combinationRelatedProductList_requestStart({
          combinationProductId: Id,
          type: Type,
          callBackSuccessFn: list => this.setState({ relatedProductListModel: withoutEmpty(list) }),
          callBackFailFn,
        }),
      );
    if (IsShowPromotionDesc)
      dispatch(
        productDetailActions.productPromotions_requestStart({
          productId: Id,
          type: Type,
          callBackSuccessFn: response => {
            const { fareIncreasePromotion, productPromotions, giveCouponPromotions } = withoutEmpty(response);
            this.updateProduct(() => ({ fareIncreasePromotion, productPromotions, giveCouponPromotions }));
          },
          callBackFailFn,
        }),
      );
  }

  private updateProduct: UpdateProduct = change =>
    this.setState(({ productModel }) => ({ productModel: { ...productModel, ...change(productModel) } }));

  private updateSpecIndex = (selectedSpecIndex: number) => this.setState({ selectedSpecIndex });

  private updateIsStoreProductOfUser = (isStoreProductOfUser: boolean) => {
    this.changedFavourite = isStoreProductOfUser;
    this.updateProduct(() => ({ isStoreProductOfUser }));
  };

  private CDKeyValueChange = (text: string) => {
    const CDKey = text.trim();
    if (CDKey === this.state.CDKey) return;
    this.setState({ CDKey, TwiceCDkeyBuyQuantity: 0 });
    if (CDKey.length === TWICE_BUY_CODE_LENGTH) this._checkTwiceCDKey(CDKey);
  };

  private requestTwiceBuy(CDKey: string, callbacks: RequestCallbacks<{ quantity?: number } | undefined>) {
    const productId = this.state.productModel.Id;
    this.props.dispatch(
      productDetailActions.productCheckCDKey_requestStart({
        productId,
        CDKey,
        IsOnlyTwiceCDkeyBuy: true,
        ...callbacks,
      }),
    );
  }

  private _checkTwiceCDKey(code: string) {
    if (!code || !this.state.productModel.IsOnlyTwiceCDkeyBuy) return;
    const allow = (quantity = 0) =>
      this.setState(({ CDKey }) => (CDKey === code ? { TwiceCDkeyBuyQuantity: quantity } : null));
    this.requestTwiceBuy(code, { callBackSuccessFn: result => result && allow(result.quantity) });
  }

  private _submitCDKey = (chooseQuantity: () => void) => {
    const { CDKey, productModel } = this.state;
    this.setState({ TwiceCDkeyBuyLoading: true });
    this.requestTwiceBuy(CDKey, {
      callBackSuccessFn: this.whileMounted(result => {
        this.setState({ TwiceCDkeyBuyLoading: false });
        if (!result?.quantity) return chooseQuantity();
        this.props.navigation.navigate('WebViewPage', twiceBuyPage(productModel, result.quantity, CDKey));
      }),
      callBackFailFn: message => {
        this.setState({ TwiceCDkeyBuyLoading: false });
        this.services.toastShowMsg(message);
      },
    });
  };
}

export default connect()(ProductInfo);
