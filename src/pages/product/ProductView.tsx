import { useRef, useState } from 'react';
import { ScrollView } from 'react-native';
import { FastDeliveryCartBar } from '@/components/product/fastDelivery/FastDeliveryCartBar';
import { FastDeliveryCartModal } from '@/components/product/fastDelivery/FastDeliveryCartModal';
import { PurchaseStepper } from '@/components/product/PurchaseStepper';
import { shareProduct } from '@/components/product/shareProduct';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { NavBar } from '@/components/screen/bars/NavBar';
import { Page } from '@/components/screen/Page';
import type { ModalBoxHandle } from '@/components/ui/ModalBox';
import type { TextInputHandle } from '@/components/ui/Text';
import type { ProductInfoParams } from '@/navigation/rootParams';
import { keyboard } from '@/platform/keyboard';
import { isBrowser, osIsAndroid } from '@/platform/os';
import { StoreStatusCode } from '@/store/kit/slice';
import type { LiveAdvertModel } from '@/store/mainPage/records';
import type { CombinationProducts, ProductDetailModel } from '@/store/productDetail/records';
import { defaultValue } from '@/utils/defaultValue';
import { Hepler } from '@/utils/Hepler';
import { InviteCodeRow, TwiceBuyCodeRow } from './baseInfo/codeRows';
import { BundleContents, CriticReviews, Notices, Properties } from './baseInfo/details';
import { NamePanel } from './baseInfo/NamePanel';
import { PictureArea } from './baseInfo/PictureArea';
import { PictureTemplates } from './baseInfo/PictureTemplates';
import { ProductVideos } from './baseInfo/ProductVideos';
import { Selector } from './baseInfo/Selector';
import { ServiceNotes } from './baseInfo/ServiceNotes';
import { useLatest } from './hooks';
import { CommonPopup, type CommonPopupHandle } from './overlays/CommonPopup';
import { CouponGetSuccessModal } from './overlays/CouponGetSuccessModal';
import { CustomerServiceSheet, MemberSystemSheet, PickUpPopup } from './overlays/sheets';
import { PAGE_CODE_TAG, useProductPage } from './ProductPageContext';
import { LoadStatus } from './parts';
import { PriceBlock, PriceFootnotes } from './price/PriceBlock';
import { usePlusTip } from './price/usePlusTip';
import { isSingleWine, type UpdateProduct } from './productModel';
import { ProductPromotionsModal, type PromotionsModalHandle } from './promotions/ProductPromotionsModal';
import { ProductPromotionsView } from './promotions/ProductPromotionsView';
import { type BottomButton, ProductDetailBottomShopping } from './purchase/ProductDetailBottomShopping';
import {
  ProductDetailBottomShoppingModal,
  type PurchaseModalHandle,
} from './purchase/ProductDetailBottomShoppingModal';
import { ProductTabs } from './tabs/ProductTabs';
import { useFastDelivery } from './useFastDelivery';

interface Props {
  params: ProductInfoParams;
  /** With the prices of the chosen pack. */
  product: ProductDetailModel;
  productDetailStatusCode: StoreStatusCode;
  selectedSpecIndex: number;
  CDKey: string;
  TwiceCDkeyBuyQuantity: number;
  TwiceCDkeyBuyLoading: boolean;
  relatedProductListModel?: CombinationProducts;
  liveAdFloatData?: LiveAdvertModel;
  onBack(): void;
  onRetry(): void;
  /** Loads the product again behind the shown one. */
  reload(): void;
  updateProduct: UpdateProduct;
  updateSpecIndex(index: number): void;
  updateIsStoreProductOfUser(isFavourite: boolean): void;
  CDKeyValueChange(text: string): void;
  /** Calls `chooseQuantity` when the server accepts the code without naming a quantity. */
  _submitCDKey(chooseQuantity: () => void): void;
}

/** The layout of the product page, and which tap opens which of its overlays. */
export const ProductView = (props: Props) => {
  const { params, product, productDetailStatusCode, selectedSpecIndex, CDKey, updateProduct } = props;
  const { nav, navigation, toastShowMsg } = useProductPage();
  const isLoaded = productDetailStatusCode === StoreStatusCode.DONE;
  const hasTabs = isSingleWine(product);
  const storeId = params.storeId ?? 0;
  const latest = useLatest(props);

  const [inputNumValue, inputNumValueChange] = useState(1);
  const purchaseModal = useRef<PurchaseModalHandle>(null);
  const promotionsModal = useRef<PromotionsModalHandle>(null);
  const commonPopupModal = useRef<CommonPopupHandle>(null);
  const customerSheet = useRef<ModalBoxHandle>(null);
  const memberSheet = useRef<ModalBoxHandle>(null);
  const xianXiaDianPopupModal = useRef<ModalBoxHandle>(null);
  const CDKeyInputText = useRef<TextInputHandle>(null);
  const plusTip = usePlusTip(product, updateProduct, props.reload);
  const fastDelivery = useFastDelivery(params);

  const onShare = () => Hepler.NoDoublePress.onPress(() => shareProduct(product, PAGE_CODE_TAG));

  const buy = (kind: Exclude<BottomButton, 'customer'>) => {
    const { product, CDKey, _submitCDKey } = latest.current;
    const modal = purchaseModal.current;
    if (kind === 'TwiceCDkeyBuy') {
      if (CDKey) return _submitCDKey(() => purchaseModal.current?._showModalByType('buynow'));
      toastShowMsg('请先输入邀请码');
      CDKeyInputText.current?.focus();
    } else if (kind === 'buynow' && product.bottomBuyNowBtnConfig?.showAttributeModal === false)
      modal?._immediateShoppingBtnClick();
    else modal?._showModalByType(kind);
  };

  const bottomBtnClickCallBack = (kind: BottomButton) => {
    keyboard.dismiss();
    if (kind === 'customer') customerSheet.current?.open();
    else nav.requireLogin(() => buy(kind));
  };

  const code = { product, CDKey, onChange: props.CDKeyValueChange, inputRef: CDKeyInputText };
  const showsSelector = isLoaded && !product.hideSelectNumView && !fastDelivery;
  const baseInfo = (
    <ScrollView
      keyboardDismissMode={dismissesOnDrag}
      keyboardShouldPersistTaps="handled"
      // An iPhone would also detach a focused field that the keyboard covers, which closes the keyboard.
      removeClippedSubviews={osIsAndroid && defaultValue.removeClippedSubviews}
    >
      <PictureArea product={product} previews={params.productPictureUrls} />
      <NamePanel product={product} storeId={storeId}>
        {!isLoaded && (
          <LoadStatus isFailed={productDetailStatusCode === StoreStatusCode.FAILED} onRetry={props.onRetry} />
        )}
        {isLoaded && (
          <>
            <PriceBlock
              product={product}
              selectedSpecIndex={selectedSpecIndex}
              stepper={
                fastDelivery?.stepper && <PurchaseStepper {...fastDelivery.stepper} addText="加入购物车" />
              }
              GetCouponBtnIsLoading={plusTip.GetCouponBtnIsLoading}
              onTipButton={plusTip._plusTipModalBtnClick}
              openPopup={details => commonPopupModal.current?.open(details)}
              openMemberSheet={() => memberSheet.current?.open()}
            />
            <InviteCodeRow {...code} />
            <TwiceBuyCodeRow {...code} quantity={props.TwiceCDkeyBuyQuantity} />
            <PriceFootnotes product={product} />
          </>
        )}
      </NamePanel>
      {isLoaded && (
        <>
          {selectedSpecIndex === 0 && (
            <ProductPromotionsView
              productModel={product}
              showPromotionModelBtnClick={kind => promotionsModal.current?._showPromotionProductModal(kind)}
            />
          )}
          <ServiceNotes product={product} openPickUp={() => xianXiaDianPopupModal.current?.open()} />
          {showsSelector && (
            <Selector
              {...{ product, selectedSpecIndex, inputNumValue }}
              updateSpecIndex={props.updateSpecIndex}
              chooseQuantity={() => purchaseModal.current?._selectNumBtnClick()}
            />
          )}
          <Properties product={product} followsSelector={showsSelector} />
          <Notices product={product} />
          <CriticReviews product={product} />
          {!!product.IsCombination && (
            <BundleContents bundleId={product.Id} contents={props.relatedProductListModel} />
          )}
          <ProductVideos product={product} />
          <PictureTemplates templates={product.PTempls ?? []} />
        </>
      )}
    </ScrollView>
  );

  const footer = fastDelivery ? (
    <FastDeliveryCartBar {...fastDelivery.bar} navigation={navigation} notIfIphoneX showChat />
  ) : (
    <ProductDetailBottomShopping
      item={product}
      TwiceCDkeyBuyLoading={props.TwiceCDkeyBuyLoading}
      bottomBtnClickCallBack={bottomBtnClickCallBack}
      favoriteCallBack={props.updateIsStoreProductOfUser}
    />
  );

  const overlay = (
    <>
      {fastDelivery && <FastDeliveryCartModal {...fastDelivery.modal} />}
      <ProductDetailBottomShoppingModal
        ref={purchaseModal}
        item={product}
        StoreId={storeId}
        {...{ selectedSpecIndex, CDKey }}
        specificationChangeFn={props.updateSpecIndex}
        CDKeyValueChangeFn={props.CDKeyValueChange}
        inputNumValueChangeFn={inputNumValueChange}
      />
      <ProductPromotionsModal ref={promotionsModal} productModel={product} updateProduct={updateProduct} />
      <CustomerServiceSheet ref={customerSheet} product={product} />
      <MemberSystemSheet ref={memberSheet} product={product} />
      <CommonPopup ref={commonPopupModal} onButton={plusTip._plusTipModalBtnClick} />
      <PickUpPopup ref={xianXiaDianPopupModal} product={product} />
      <CouponGetSuccessModal ref={plusTip.couponGetSuccessModal} />
    </>
  );

  const bar = hasTabs ? (
    <CustomStatusBar />
  ) : (
    <NavBar
      title={product.Name}
      barStyle="dark-content"
      leftPress={props.onBack}
      rightShareBtnVisible
      rightPress={onShare}
    />
  );

  return (
    <Page bar={bar} footer={isLoaded && footer} overlay={overlay} avoidKeyboard>
      {hasTabs ? (
        <ProductTabs
          {...{ product, baseInfo, onShare }}
          productId={product.Id || (params.productId ?? 0)}
          loadStatus={productDetailStatusCode}
          advert={props.liveAdFloatData}
          onBack={props.onBack}
          onRetry={props.onRetry}
        />
      ) : (
        baseInfo
      )}
    </Page>
  );
};

// A browser also reports a scroll when it brings a focused field into view, which would blur that field.
const dismissesOnDrag = isBrowser ? 'none' : 'on-drag';
