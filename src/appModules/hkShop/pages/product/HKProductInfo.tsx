import { createRef } from 'react';
import { LayoutAnimation, ScrollView } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { ActionSheet } from '@/components/ui/ActionSheet';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { Toast, type ToastHandle } from '@/components/ui/Toast';
import { serviceHotline } from '@/config/settings';
import { linking } from '@/platform/linking';
import { osIsAndroid } from '@/platform/os';
import { AnalyticsUtil } from '@/store/dataAnalytics/AnalyticsUtil';
import { dataAnalyticsActions } from '@/store/dataAnalytics/actions';
import type { RootState } from '@/store/selectors';
import { ShareUtil } from '@/utils/device/ShareUtil';
import {
  ACTIONTYPE_LOGINBACK,
  FooterActionType,
  HKPage,
  HkAndroidBackComponent,
  HkProductPromotionsModal,
  type HkProductPromotionsModalHandle,
  LoadDataStateCode,
  LoadDataStateCommontDom,
  NoticeToast,
  PartnerPointDesModal,
  requstCode,
  VipDesModal,
  WinnerShoppingActionType,
} from '../../hkKitBarrel';
import type { HKPageProps, HKProductInfoParams } from '../../hkParams';
import { requstUpDataCartTapInitialPageActionCreate } from '../../store/cart/actions';
import { getHkProductCouponsStart, getHkWineCouponsCountStartCreator } from '../../store/coupon/actions';
import type { HKCoupon } from '../../store/coupon/types';
import { filled, isSuccess, objectOf } from '../../store/kit/replies';
import { requstProducetInfoActionStartCreate, setProductQuantity } from '../../store/product/actions';
import type { HKSaleProduct } from '../../store/product/types';
import { consultationOnline } from '../../utils/consultationOnline';
import { selectHKLoginSubject, selectIsHKLoggedIn } from '../../utils/hkLogin';
import { DetailsSheet, type DetailsSheetHandle } from './DetailsSheet';
import { HKProductBaseInfo, type HKProductBaseInfoHandle } from './HKProductBaseInfo';
import { HKProductFooterBar } from './HKProductFooterBar';
import { HKPurchaseModal, type HKPurchaseModalHandle } from './HKPurchaseModal';
import { ProductPictures } from './ProductPictures';
import { ProductSections } from './ProductSections';
import { earnedPoints, getInitWineCount, getShowFooterActionType } from './purchaseRules';

const RESUME_DELAY_MS = 300;

const connector = connect(
  (state: RootState) => ({
    isLoggedIn: selectIsHKLoggedIn(state),
    rank: selectHKLoginSubject(state).account?.accountRankType,
    UserInfo: state.accountIndexStore.UserInfo,
  }),
  {
    requstProducetInfoActionStartCreate,
    setProductQuantity,
    getHkProductCouponsStart,
    getHkWineCouponsCountStartCreator,
    requstUpDataCartTapInitialPageActionCreate,
    pageOpenLog_requestStart: dataAnalyticsActions.pageOpenLog_requestStart,
  },
);

type Props = HKPageProps<'ProductInfo'> & ConnectedProps<typeof connector>;

interface State {
  loadDataStateCode: LoadDataStateCode;
  /** The product to load: the route's, or the vintage chosen since. */
  data?: HKProductInfoParams['data'];
  product?: HKSaleProduct;
  refresh: boolean;
  wineCouponValue: number;
  couponList: HKCoupon[];
}

class HKProductInfo extends HkAndroidBackComponent<Props, State> {
  override state: State = {
    loadDataStateCode: LoadDataStateCode.LoadingData,
    data: this.props.params.data,
    refresh: false,
    wineCouponValue: 0,
    couponList: [],
  };
  private requestId = 0;
  private actionType_loginBack: string = ACTIONTYPE_LOGINBACK.noAction;
  private readonly baseInfoView = createRef<HKProductBaseInfoHandle>();
  private readonly purchase = createRef<HKPurchaseModalHandle>();
  private readonly promotions = createRef<HkProductPromotionsModalHandle>();
  private readonly details = createRef<DetailsSheetHandle>();
  private readonly pointRules = createRef<PartnerPointDesModal>();
  private readonly memberRanks = createRef<VipDesModal>();
  private readonly consultation = createRef<ModalBoxHandle>();
  private readonly toast = createRef<ToastHandle>();
  private readonly notice = createRef<NoticeToast>();

  override render() {
    const { data, product, loadDataStateCode } = this.state;
    return (
      <HKPage
        title={String(data?.productName || product?.productName || '澄醴阁酒款')}
        onBack={() => this.onBack()}
        headerRight={{
          type: 'RightIconfontButton',
          name: 'icon-share',
          size: 21,
          guard: 'hk',
          onPress: this.onShare,
        }}
        status={data?.id ? 'ready' : 'failed'}
        footer={product && this.renderFooter(product)}
        overlay={this.renderOverlay()}
        avoidKeyboard={osIsAndroid}
      >
        {product ? (
          this.renderProduct(product)
        ) : (
          <LoadDataStateCommontDom loadDataStateCode={loadDataStateCode} loadData={this.reloadData} />
        )}
      </HKPage>
    );
  }

  private renderProduct(product: HKSaleProduct) {
    const { navigation, params, screenProps } = this.props;
    return (
      <ScrollView
        keyboardShouldPersistTaps="handled"
        automaticallyAdjustKeyboardInsets
        refreshControl={<RefreshControl refreshing={this.state.refresh} onRefresh={() => this.refresh()} />}
      >
        <ProductPictures key={product.id} data={product} homeNavigation={screenProps.homeNavigation} />
        <HKProductBaseInfo
          ref={this.baseInfoView}
          data={product}
          invitationCode={params.invitationCode}
          navigation={navigation}
          homeNavigation={screenProps.homeNavigation}
          refresh={this.refresh}
          showToast={this.showToast}
          setActionType_loginBack={this.setActionType_loginBack}
          points={earnedPoints(product, this.props.rank)}
          explainPoints={() => this.pointRules.current?.open()}
          explainRanks={() => this.memberRanks.current?.open(product.memberDescHtml)}
          buyWineWithCode={code => this.purchase.current?.open(WinnerShoppingActionType.BuyNow, code)}
          setCommonPopupModalStateAndOpen={details => this.details.current?.open(details)}
        />
        <ProductSections
          data={product}
          navigation={navigation}
          couponList={this.state.couponList}
          wineCouponValue={this.state.wineCouponValue}
          canChooseQuantity={getShowFooterActionType(product, this.props) === FooterActionType.Default}
          onChooseQuantity={() => this.purchase.current?.open(WinnerShoppingActionType.nomal)}
          onPressCoupon={() => this.promotions.current?.show()}
          showToast={this.showToast}
        />
      </ScrollView>
    );
  }

  private renderFooter(product: HKSaleProduct) {
    return (
      <HKProductFooterBar
        footerActionType={getShowFooterActionType(product, this.props)}
        addCartEnable={product.addCartEnable}
        navigation={this.props.navigation}
        showToast={this.showToast}
        onConsult={() => this.consultation.current?.open()}
        toShoppingCart={this.toShoppingCart}
        addCart={() => this.purchase.current?.open(WinnerShoppingActionType.AddCart)}
        buyNow={() => this.buyNow(product)}
        onCreateSpellSaleOrder={() => this.purchase.current?.open(WinnerShoppingActionType.SpellSale)}
      />
    );
  }

  private renderOverlay() {
    const { navigation, screenProps } = this.props;
    const { product, couponList } = this.state;
    return (
      <>
        {product && (
          <HKPurchaseModal
            ref={this.purchase}
            data={product}
            navigation={navigation}
            showToast={this.showToast}
            setActionType_loginBack={this.setActionType_loginBack}
          />
        )}
        <HkProductPromotionsModal
          ref={this.promotions}
          couponList={couponList}
          navigation={navigation}
          refreshCouponList={this.getUsableCoupons}
          showSuccess={text => this.notice.current?.showSuccess({ text })}
          showWarning={text => this.notice.current?.showWarning({ text })}
        />
        <DetailsSheet ref={this.details} homeNavigation={screenProps.homeNavigation} />
        <PartnerPointDesModal ref={this.pointRules} />
        <VipDesModal ref={this.memberRanks} />
        <ActionSheet
          ref={this.consultation}
          title="请选择与澄醴阁品酒师的交谈方式"
          options={['在线咨询', `拨打电话（${serviceHotline}）`, '取消']}
          cancelButtonIndex={2}
          onPress={this.consult}
        />
        <Toast ref={this.toast} />
        <NoticeToast ref={this.notice} />
      </>
    );
  }

  override doSomeThingBeforeDidMount() {
    if (!this.state.data?.id) return;
    this.reloadData();
    this.listen(
      'requstLoginSuccess',
      () => this.props.isLoggedIn && this.after(RESUME_DELAY_MS, this.resume),
    );
    if (this.props.isLoggedIn)
      this.props.getHkWineCouponsCountStartCreator(
        null,
        this.whileMounted(body => this.setState({ wineCouponValue: objectOf(body) ?? 0 })),
      );
    this.logPageOpen(this.state.data.id);
  }

  private reloadData = () => {
    const id = ++this.requestId;
    this.setState({ loadDataStateCode: LoadDataStateCode.LoadingData });
    this.props.requstProducetInfoActionStartCreate({
      params: this.state.data!.id,
      callBack: this.whileMounted(body => {
        // Another vintage may have been chosen meanwhile.
        if (body.code === requstCode.loading || id !== this.requestId) return;
        const product = objectOf(body);
        if (product) return this.showProduct(product);
        const isOffline = body.code === requstCode.netError;
        const loadDataStateCode = isOffline
          ? LoadDataStateCode.NetworkError
          : LoadDataStateCode.RefreshToGetMore;
        this.setState({ refresh: false, loadDataStateCode });
        this.showToast(isOffline ? '网络请求出错' : '获取商品信息失败，请重试');
      }),
    });
  };

  private showProduct(product: HKSaleProduct) {
    this.props.setProductQuantity({ productId: product.id, quantity: getInitWineCount(product) });
    if (!this.state.refresh) LayoutAnimation.easeInEaseOut();
    const couponList = product.id === this.state.product?.id ? this.state.couponList : [];
    this.setState(
      { product, couponList, refresh: false, loadDataStateCode: LoadDataStateCode.LoadSuccess },
      this.getUsableCoupons,
    );
  }

  private refresh = (data = this.state.data) => {
    if (data !== this.state.data || this.state.loadDataStateCode !== LoadDataStateCode.LoadingData)
      this.setState({ data, refresh: true }, this.reloadData);
  };

  private getUsableCoupons = () => {
    const productId = this.state.product!.id;
    this.props.getHkProductCouponsStart(
      { productId },
      this.whileMounted(body => {
        if (isSuccess(body) && productId === this.state.product?.id)
          this.setState({ couponList: filled(body.object) ?? [] });
      }),
    );
  };

  private logPageOpen(shopProductId: number | string) {
    const { UserInfo } = this.props;
    const info = {
      currentUrl: '/HKProductInfo',
      siteId: 3,
      sourceUrl: null,
      urlType: 1,
      shopProductId,
      pageTitle: '香港商城商品详情页',
      pageCode: 'HKProductInfo',
      pageName: '香港商城商品详情页',
      areaCode: null,
      outAreaCode: null,
      shopAccountCode: UserInfo?.ShopAccountCode ?? '',
    };
    AnalyticsUtil.onPageOpenLog(this.props, info, UserInfo?.AccountId);
  }

  private setActionType_loginBack = (action: string) => {
    this.actionType_loginBack = action;
  };

  /** Every open product page gets the login event; only the top one resumes. */
  private resume = () => {
    const pending = this.actionType_loginBack;
    this.actionType_loginBack = ACTIONTYPE_LOGINBACK.noAction;
    if (!this.props.navigation.isFocused() || !this.props.screenProps.homeNavigation.isFocused()) return;
    if (pending === ACTIONTYPE_LOGINBACK.buyWineWithCode) this.baseInfoView.current?.buyWineWithCode();
    if (pending === ACTIONTYPE_LOGINBACK.addToCart) this.purchase.current?.addToCart();
    if (pending === ACTIONTYPE_LOGINBACK.buyProduct) this.purchase.current?.buyProduct();
  };

  private buyNow({ giveSaleProductList, addCartEnable, limitBuyCount }: HKSaleProduct) {
    if (filled(giveSaleProductList) && !addCartEnable && limitBuyCount === 1)
      this.purchase.current?.buyProduct(limitBuyCount);
    else this.purchase.current?.open(WinnerShoppingActionType.BuyNow);
  }

  private toShoppingCart = () => {
    this.props.requstUpDataCartTapInitialPageActionCreate();
    this.props.navigation.navigate('HKCartIndex');
  };

  private consult = (option: number) => {
    if (option === 0)
      consultationOnline(this.props.screenProps.homeNavigation, { productId: this.state.data?.id });
    if (option === 1) linking.openURL(`tel:${serviceHotline}`).catch(console.warn);
  };

  private onShare = () => {
    const { title, content, url, imgUrl } = this.state.product?.share ?? {};
    if (!url || !imgUrl) return this.showToast('分享失败');
    ShareUtil.shareByBoard('0', '', title ?? '', content ?? '', url, imgUrl, null, 'HKShopProductInfo/');
  };

  private showToast = (text: string, duration?: number) => this.toast.current?.show(text, duration);
}

export default connector(HKProductInfo);
