import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useDispatch } from 'react-redux';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { keepFocus } from '@/components/ui/keepFocus';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import { keyboard } from '@/platform/keyboard';
import { screen } from '@/platform/screen';
import { currentStore } from '@/store/currentStore';
import { useAppSelector } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import {
  ACTIONTYPE_LOGINBACK,
  ColorInfo,
  listener_EventEmitter,
  QuantityInput,
  type QuantityInputHandle,
  requstFailToastString,
  WinePicture,
  WinnerShoppingActionType,
} from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import { addProductToCartActionStartCreate } from '../../store/cart/actions';
import { isSuccess } from '../../store/kit/replies';
import { checkCodeStartCreater } from '../../store/newOrder/actions';
import { updateShoppingCartNum } from '../../store/orderNumGroup/actions';
import { setProductQuantity } from '../../store/product/actions';
import type { HKSaleProduct } from '../../store/product/types';
import { isHKLoggedIn, selectHKLoginSubject } from '../../utils/hkLogin';
import { type QuantityValidation, quantityNotice, validateQuantity } from '../../utils/QuantityInputService';
import { PurchaseButton } from './PurchaseButton';
import { getInitWineCount, halfCase, isDirectPurchase, offersHalfCase, orderOf } from './purchaseRules';
import { SheetPrice } from './SheetPrice';

type ActionType = keyof typeof WinnerShoppingActionType;

/** The steps are unguarded, so that the page can resume them right after a login. */
export interface HKPurchaseModalHandle {
  /** The code is one that the server has accepted. */
  open(actionType: ActionType, invitationCode?: string): void;
  addToCart(): void;
  buyProduct(forcedQuantity?: number): void;
}

interface Props {
  ref: Ref<HKPurchaseModalHandle>;
  data: HKSaleProduct;
  navigation: HKNavigation;
  showToast: (text: string, duration?: number) => void;
  setActionType_loginBack: (action: string) => void;
}

const { nomal, AddCart, BuyNow, SpellSale } = WinnerShoppingActionType;
const { noAction } = ACTIONTYPE_LOGINBACK;

const currentAccount = () =>
  isHKLoggedIn() ? selectHKLoginSubject(currentStore().getState()).account : undefined;

/** The sheet in which every purchase starts. */
export const HKPurchaseModal = ({ ref, data, navigation, showToast, setActionType_loginBack }: Props) => {
  const dispatch = useDispatch();
  const { height } = useWindowDimensions();
  const inputQuantity = useAppSelector(state => state.hkRootStore.productQuantityStore[data.id]);
  const [{ actionType, code }, setMode] = useState({ actionType: nomal as ActionType, code: '' });
  const sheet = useRef<ModalBoxHandle>(null);
  const field = useRef<QuantityInputHandle>(null);
  /** True from a valid tap until the sheet opens again, so that a second tap doesn't open checkout twice. */
  const isBuying = useRef(false);
  const isAdding = useRef(false);
  /** Increment to drop the reply to a running code check: the customer has closed the sheet. */
  const codeCheck = useRef(0);
  /** Locks the quantity, so that the sheet shows the one that is being bought. */
  const [isRequesting, setIsRequesting] = useState(false);
  const isSpellOrder = !!data.spellSale && actionType === SpellSale;

  useEffect(() => {
    const subscription = keyboard.onHide(() => field.current?.blur());
    return () => subscription.remove();
  }, []);

  const currentQuantity = () => currentStore().getState().hkRootStore.productQuantityStore[data.id];
  const setQuantity = (quantity: number | '') =>
    void dispatch(setProductQuantity({ productId: data.id, quantity }));
  const validate = () => validateQuantity({ ...data, inputQuantity: currentQuantity() });
  const close = () => sheet.current?.close();
  const dropCodeCheck = () => void codeCheck.current++;
  const onClosed = () => {
    setIsRequesting(false);
    if (actionType !== SpellSale) setQuantity(validate().validatedQuantity);
  };

  const open = (type: ActionType, invitationCode = '') => {
    isBuying.current = false;
    setMode({ actionType: type, code: invitationCode });
    if (offersHalfCase(data)) setQuantity(type === SpellSale ? halfCase(data) : getInitWineCount(data));
    sheet.current?.open();
  };

  /** Whether the purchase may go on. Otherwise it opens the login, or corrects the quantity and says why. */
  const accepts = (validation: QuantityValidation) => {
    const notice = quantityNotice(data, validation);
    if (!currentAccount()) {
      // The step that follows the login judges what was typed.
      setQuantity(validation.originQuantity || '');
      navigation.navigate('Login');
    } else if (!notice) return true;
    else {
      setQuantity(validation.validatedQuantity);
      showToast(notice);
    }
    return false;
  };

  /** The quantity to buy, if the step can run now. A guest's step waits for the login. */
  const startStep = (step: string) => {
    const validation = validate();
    setActionType_loginBack(currentAccount() ? noAction : step);
    keyboard.dismiss();
    return accepts(validation) ? validation.validatedQuantity : undefined;
  };

  const addToCart = () => {
    if (isAdding.current) return;
    const quantity = startStep(ACTIONTYPE_LOGINBACK.addToCart);
    if (!quantity) return;
    isAdding.current = true;
    setIsRequesting(true);
    showToast('请稍后...', Number.POSITIVE_INFINITY);
    dispatch(
      addProductToCartActionStartCreate({
        params: { quantity, saleProductId: data.id },
        callBack: reply => {
          isAdding.current = false;
          setIsRequesting(false);
          if (!isSuccess(reply))
            return showToast(`添加失败，${reply?.message || requstFailToastString.requstNetError}`);
          showToast('添加成功');
          eventBus.emit(listener_EventEmitter.ReloadUserShoppingAccounts);
          dispatch(updateShoppingCartNum({ shoppingCartNum: reply.object ?? 0 }));
          close();
        },
      }),
    );
  };

  const navigateToEditOrder = (quantity: number, invitationCode?: string) => {
    const model = orderOf(data, {
      quantity,
      rank: currentAccount()?.accountRankType,
      hasCode: !!invitationCode,
    });
    navigation.navigate('PaymentNavigator', {
      initialRouteName: 'EditOrder',
      initialRouteParams: { model, type: 'ADD_ORDER_NOW', invitationCode, isSpellOrder },
    });
    close();
  };

  const buyProduct = (forcedQuantity?: number) => {
    const checked = startStep(ACTIONTYPE_LOGINBACK.buyProduct);
    if (!checked) return;
    const quantity = forcedQuantity || checked;
    isBuying.current = true;
    if (!data.codeActivite || !code) return navigateToEditOrder(quantity);
    const check = ++codeCheck.current;
    setIsRequesting(true);
    dispatch(
      checkCodeStartCreater({
        productId: data.id,
        code,
        quota: quantity,
        callBack: reply => {
          if (!sheet.current || check !== codeCheck.current) return;
          setIsRequesting(false);
          if (isSuccess(reply)) return navigateToEditOrder(quantity, code);
          isBuying.current = false;
          showToast(reply.message || requstFailToastString.requstNetError);
        },
      }),
    );
  };

  const createSpellSaleOrder = () => {
    setActionType_loginBack(noAction);
    keyboard.dismiss();
    if (!currentAccount()) return navigation.navigate('Login');
    isBuying.current = true;
    navigateToEditOrder(halfCase(data));
  };

  useImperativeHandle(ref, () => ({ open, addToCart, buyProduct }));

  const once = (step: () => void) => () => isBuying.current || step();
  return (
    <ModalBox
      ref={sheet}
      position="bottom"
      avoidKeyboard
      style={[styles.sheet, { height: height * 0.46 + screen.bottomInset }]}
      onClose={dropCodeCheck}
      onClosed={onClosed}
    >
      <View testID="purchaseSheet" style={styles.panel}>
        <Pressable style={StyleSheet.absoluteFill} accessible={false} onPress={keyboard.dismiss} />
        <View style={styles.head} pointerEvents="none">
          <View style={styles.picture}>
            <WinePicture uri={data.picUrls?.[0]} size={99} />
          </View>
          <SheetPrice data={data} hasCode={!!code} />
        </View>
        <Button style={styles.close} label="关闭" onPress={close}>
          <Iconfont name="icon-toclosed" size={18} color={ColorInfo.gray9} />
        </Button>
        <View style={styles.quantity} pointerEvents={isRequesting ? 'none' : 'auto'}>
          <Text style={styles.label}>数量</Text>
          <QuantityInput
            ref={field}
            source={{ ...data, inputQuantity: isSpellOrder ? halfCase(data) : inputQuantity }}
            editable={!isSpellOrder}
            width={130}
            height={30}
            showToast={showToast}
            onChangeQuantity={setQuantity}
            onChangeText={setQuantity}
            onBlur={accepts}
          />
          {isDirectPurchase(data) && <Text style={styles.note}>瓶（每箱{getInitWineCount(data)}瓶）</Text>}
          {!!data.showStock && <Text style={styles.note}>库存 {stockText(data)}</Text>}
        </View>
        {/* Otherwise a press would first correct a typed quantity and then buy it. */}
        <View {...keepFocus} style={styles.buttons}>
          {actionType === nomal && (
            <PurchaseButton text="加入购物车" tone="blue" guard="hk" onPress={addToCart} />
          )}
          {actionType === nomal && <PurchaseButton text="立即购买" onPress={once(buyProduct)} />}
          {actionType === AddCart && <PurchaseButton text="确定" guard="hk" onPress={addToCart} />}
          {actionType === BuyNow && <PurchaseButton text="确定" onPress={once(buyProduct)} />}
          {actionType === SpellSale && (
            <PurchaseButton text="半箱拼购" tone="blue" onPress={once(createSpellSaleOrder)} />
          )}
        </View>
      </View>
    </ModalBox>
  );
};

const stockText = ({ stockDesc, stock }: HKSaleProduct) =>
  stockDesc || (Number(stock) > 60 ? '60+' : (stock ?? 0));

const styles = StyleSheet.create({
  sheet: { minHeight: 260, paddingTop: 25, backgroundColor: ColorInfo.transparent },
  panel: { flex: 1, paddingBottom: screen.bottomInset, backgroundColor: ColorInfo.white },
  head: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    gap: 10,
    marginTop: -25,
    marginLeft: 10,
    marginRight: 40,
  },
  picture: {
    padding: 2,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: ColorInfo.grayE6,
    backgroundColor: ColorInfo.white,
  },
  close: { position: 'absolute', top: 0, right: 0, padding: 13 },
  quantity: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: 8,
    marginTop: 20,
    marginHorizontal: 10,
    paddingTop: 20,
    borderTopWidth: 1,
    borderTopColor: ColorInfo.grayEF,
  },
  label: { fontSize: 14, color: ColorInfo.black3 },
  note: { fontSize: 12, color: ColorInfo.gray9 },
  buttons: { flexDirection: 'row', marginTop: 'auto' },
});
