import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { ScrollView, StyleSheet, useWindowDimensions, View } from 'react-native';
import { CloseButton } from '@/components/ui/BottomPanel';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { keyboard } from '@/platform/keyboard';
import { screen } from '@/platform/screen';
import { StoreStatusCode } from '@/store/kit/slice';
import type { ProductDetailModel } from '@/store/productDetail/records';
import { selectAccount, useAppSelector } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { InviteCodeRow } from '../baseInfo/codeRows';
import { useProductPage } from '../ProductPageContext';
import { Chips, Html } from '../parts';
import { modalPriceRows } from '../price/priceRows';
import type { Order } from './confirmPages';
import { FOOTER_HEIGHT, FooterButton } from './FooterButton';
import { Field, PlusBuyMethods, PriceHeader, QuantityStepper } from './modalParts';
import { type PurchaseKind, purchaseButtons } from './purchaseButtons';
import { confirmRefusal, packSize, stepRefusal, stockInPacks, stockText } from './purchaseQuantity';
import { usePurchase } from './usePurchase';

export interface PurchaseModalHandle {
  _showModalByType(kind: PurchaseKind): void;
  /** Opens it for choosing a quantity, with both purchase buttons. */
  _selectNumBtnClick(): void;
  /** Buys the current choice without showing the modal, and without the warehouse check. */
  _immediateShoppingBtnClick(): void;
}

interface Props {
  ref: Ref<PurchaseModalHandle>;
  item: ProductDetailModel;
  StoreId: number | string;
  selectedSpecIndex: number;
  CDKey: string;
  specificationChangeFn(index: number): void;
  CDKeyValueChangeFn(text: string): void;
  inputNumValueChangeFn(quantity: number): void;
}

/** Pack, quantity, Plus buy method and invite code. The choices last as long as the page. */
export const ProductDetailBottomShoppingModal = ({
  ref,
  item,
  selectedSpecIndex,
  CDKey,
  ...props
}: Props) => {
  const { toastShowMsg } = useProductPage();
  const window = useWindowDimensions();
  const isPlusUser = useAppSelector(state => selectAccount(state).IsPlusUser);
  const isAdding = useAppSelector(
    state => state.cartStore.cartAddOrUpdateProductNumStatusCode === StoreStatusCode.DOING,
  );
  const box = useRef<ModalBoxHandle>(null);
  const close = () => box.current?.close();
  const purchase = usePurchase(item, close);

  /** Digits, and empty while the user is typing. */
  const [inputNumValue, setInputNumValue] = useState('1');
  /** What the single confirm button does; undefined shows both purchase buttons. */
  const [operationType, setOperationType] = useState<PurchaseKind>();
  const [isShowPlusBuyMethodView, setIsShowPlusBuyMethodView] = useState(false);
  const [plusBuyMethodCheckIndex, setPlusBuyMethodCheckIndex] = useState(-1);

  // Beside a button for the cart, a method chosen earlier would be neither shown nor expected.
  const methods = (operationType === 'buynow' && item.PlusBuyMethodModel?.methods) || [];
  const method = methods[plusBuyMethodCheckIndex];
  const pays = method && (method.isPlusPrice ? 'plus' : 'original');
  const showsMethods = isShowPlusBuyMethodView && methods.length > 0;
  const packs = item.SpecPrice ?? [];
  const hasCode = CDKey !== '';
  const quantityText = inputNumValue || '1';
  const quantity = Number(quantityText);

  // A slow request outlasts the double-tap guard, and a second tap would buy twice. The choices are locked
  // meanwhile, so that the modal shows what is bought.
  const isBusy = purchase.requestIsLoading || isAdding;

  /** Goes on with the current choice, or tells why it can't be bought. */
  const withOrder = (next: (order: Order) => void) => {
    keyboard.dismiss();
    if (isBusy) return;
    changeQuantity(quantityText);
    const refusal = confirmRefusal(item, selectedSpecIndex, quantity, hasCode);
    if (refusal) return toastShowMsg(refusal);
    next({
      quantity: quantityText,
      spec: packSize(item, selectedSpecIndex),
      storeId: props.StoreId,
      buycode: CDKey || undefined,
      buyPlusType: method?.methodType,
    });
  };

  useImperativeHandle(ref, () => ({
    _showModalByType(kind) {
      setOperationType(kind);
      setIsShowPlusBuyMethodView(kind === 'buynow' && !!item.PlusBuyMethodModel?.enable);
      box.current?.open();
    },
    _selectNumBtnClick() {
      setOperationType(undefined);
      box.current?.open();
    },
    _immediateShoppingBtnClick: () => withOrder(purchase.buyNow),
  }));

  const changeQuantity = (text: string) => {
    const digits = text.replace(/\D/g, '');
    setInputNumValue(digits);
    if (digits) props.inputNumValueChangeFn(Number(digits));
  };
  const _purchaseCountMinus = () => quantity > 1 && changeQuantity(String(quantity - 1));
  const _purchaseCountAdd = () => {
    const refusal = stepRefusal(item, selectedSpecIndex, quantity + 1, hasCode);
    if (refusal) toastShowMsg(refusal);
    else changeQuantity(String(quantity + 1));
  };

  const _plusBuyMethodSureBtnClick = () => {
    if (method) return setIsShowPlusBuyMethodView(false);
    NoticeUtil.showToast({ text: methods[0]?.toastText ?? methods[0]?.text ?? '', position: 'bottom' });
    setPlusBuyMethodCheckIndex(0);
  };

  const _sureBtnClick = (kind: PurchaseKind) => withOrder(order => purchase.confirm(kind, order));

  const onClose = () => {
    purchase.cancel();
    // On phones the field may still have the focus, and be empty.
    changeQuantity(quantityText);
  };

  const renderFooter = () => {
    if (showsMethods) return <FooterButton text="确定" kind="buynow" onPress={_plusBuyMethodSureBtnClick} />;
    if (!operationType)
      return purchaseButtons(item, stockInPacks(item, selectedSpecIndex)).map(({ text, kind }) => (
        <FooterButton
          key={text}
          {...{ text, kind }}
          isBusy={!!kind && isBusy}
          guard="main"
          onPress={kind && (() => _sureBtnClick(kind))}
        />
      ));
    if (isAdding)
      return (
        <FooterButton text={operationType === 'cart' ? '正在加入购物车中...' : ''} kind="buynow" disabled />
      );
    return (
      <FooterButton
        text="确定"
        kind="buynow"
        guard="main"
        isBusy={purchase.requestIsLoading}
        onPress={() => _sureBtnClick(operationType)}
      />
    );
  };

  const height =
    window.height * (packs.length > 0 ? 0.6 : 0.5) +
    (item.isPlusProduct && !isPlusUser ? 33 : 0) +
    (item.IsShowCDKeyBuy ? 90 : 0) +
    screen.bottomInset;

  return (
    <ModalBox ref={box} position="bottom" avoidKeyboard style={[styles.sheet, { height }]} onClose={onClose}>
      <ScrollView
        testID="purchaseModal"
        pointerEvents={isBusy ? 'box-only' : 'auto'}
        style={styles.fill}
        contentContainerStyle={styles.body}
        keyboardShouldPersistTaps="handled"
      >
        {showsMethods ? (
          <PlusBuyMethods
            title={item.PlusBuyMethodModel?.title}
            methods={methods}
            chosen={plusBuyMethodCheckIndex}
            onChoose={setPlusBuyMethodCheckIndex}
          />
        ) : (
          <>
            <PriceHeader
              picture={item.DefaultPictureUrl?.BigPic}
              rows={modalPriceRows(item, selectedSpecIndex, { isPlusUser, hasCode, pays })}
            />
            {packs.length > 0 && (
              <Field label="规格">
                <Chips
                  labels={packs.map(({ SpecStr }) => SpecStr)}
                  chosen={selectedSpecIndex}
                  style={styles.fill}
                  onPress={props.specificationChangeFn}
                />
              </Field>
            )}
            <Field label={item.BuyQuantityTipDesc ?? '购买数量'}>
              <QuantityStepper
                value={inputNumValue}
                stock={item.IsShowStock ? stockText(item, selectedSpecIndex) : undefined}
                onChange={changeQuantity}
                onBlur={() => changeQuantity(quantityText)}
                onMinus={_purchaseCountMinus}
                onAdd={_purchaseCountAdd}
              />
            </Field>
            <Html html={item.LimitBuyDes} />
            <InviteCodeRow
              product={item}
              CDKey={CDKey}
              defaultDesc="VIP会员凭有效邀请码享优惠价"
              onChange={props.CDKeyValueChangeFn}
            />
          </>
        )}
      </ScrollView>
      <CloseButton onPress={close} />
      <View style={styles.footer}>{renderFooter()}</View>
    </ModalBox>
  );
};

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Shrinks when the keyboard leaves less room.
  sheet: {
    flexShrink: 1,
    paddingBottom: screen.bottomInset,
    borderTopLeftRadius: 12,
    borderTopRightRadius: 12,
  },
  body: { paddingHorizontal: 15, paddingBottom: 15 },
  footer: { height: FOOTER_HEIGHT, flexDirection: 'row' },
});
