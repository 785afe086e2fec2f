import { Component, createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { type ConnectedProps, connect } from 'react-redux';
import { FlashList } from '@/components/ui/FlashList';
import { RefreshControl } from '@/components/ui/RefreshControl';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import { listener_EventEmitter as events } from '@/constants/hkEvents';
import { currentStore } from '@/store/currentStore';
import type { RootState } from '@/store/selectors';
import { ColorInfo } from '@/theme/hkColors';
import { eventBus } from '@/utils/eventBus';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { Total, TotalBar } from '../../components/order/TotalBar';
import { Tick } from '../../components/Tick';
import {
  getHKImgsFile,
  imgsName,
  QuantityDialog,
  RequestStateModal,
  SaleProductType,
} from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import { shoppingCartActions } from '../../store/cart/actions';
import type { HKCartModel } from '../../store/cart/HKCartModel';
import { cartSlots } from '../../store/cart/reducer';
import type { HKCartRow } from '../../store/cart/types';
import { callFlow } from '../../store/kit/callFlow';
import { isSuccess, mayHaveHappened } from '../../store/kit/replies';
import { updateShoppingCartNum } from '../../store/orderNumGroup/actions';
import { showAlert, textOr } from '../../utils/notices';
import { CartRow } from './CartRow';
import { editOrderModelOf } from './editOrderModel';

export type CartType = keyof typeof cartSlots;

interface OwnProps {
  type: CartType;
  isEdit: boolean;
  isNoticeAgreed: boolean;
  navigation: HKNavigation;
  onRefresh: (type: CartType, onEnd?: (failure?: string) => void) => void;
  onEditChange: (type: CartType, isEdit: boolean) => void;
}

const selectCart = (state: RootState, { type }: OwnProps) =>
  state.hkRootStore.shoppingCartStore[cartSlots[type]];

const connector = connect(selectCart, { ...shoppingCartActions, updateShoppingCartNum });

const QUANTITY_UNKNOWN = '没有收到服务器的回应，商品数量可能已经改变，请下拉刷新购物车后核对';

const emptyTitles = { SPOT: '现货购物车是空的', OVERSEA: '波尔多直购物车是空的', FUTURE: '期酒购物车是空的' };

/** The cart of one sale channel. */
class Cart extends Component<OwnProps & ConnectedProps<typeof connector>> {
  override state = { isRefreshing: false, openChanges: 0 };
  private readonly quantityDialog = createRef<QuantityDialog>();
  /** The rows may move while the dialog is open, so its index is not used. */
  private editedProductId = 0;
  /** The newest quantity request of each product. */
  private readonly newestChanges = new Map<number, object>();
  /** A quantity request had no response. The server may still carry it out, and it prices its own cart. */
  private isUncertain = false;

  override render() {
    const { type, cartModel, loadDataStateCode, onRefresh } = this.props;
    if (!cartModel.productList.length)
      return (
        <RequestStateModal
          state={loadDataStateCode}
          onReload={() => onRefresh(type)}
          noDataImage={getHKImgsFile(imgsName.shoppingCart)}
          noDataTitle={emptyTitles[type]}
          noDataContent="快去选购商品吧"
        />
      );
    return (
      <>
        <FlashList
          data={cartModel.productList}
          keyExtractor={(row, index) => String(row.shoppingCartId ?? index)}
          renderItem={this.renderRow}
          contentContainerStyle={styles.list}
          refreshControl={<RefreshControl refreshing={this.state.isRefreshing} onRefresh={this.refresh} />}
        />
        {this.renderNotice()}
        {this.renderFooter()}
        <QuantityDialog
          ref={this.quantityDialog}
          onConfirm={quantity => this.onQuantityUpdate(quantity, this.editedProductId)}
        />
      </>
    );
  }

  private renderRow = ({ item, index }: { item: HKCartRow; index: number }) => (
    <CartRow
      source={item}
      onCheckedChange={isChecked =>
        this.changeModel(model => model.updateProductCheckState(isChecked, index))
      }
      onDelete={() => this.onDeleteProduct(item.shoppingCartId)}
      onPress={() =>
        this.props.navigation.navigate('ProductInfo', {
          data: { id: item.saleProductId, productName: item.productName },
        })
      }
      onPressInput={() => this.onShowQuantityModal(item, index)}
    />
  );

  private renderNotice() {
    const { type, isEdit, isNoticeAgreed, navigation } = this.props;
    if (type === SaleProductType.SPOT || isEdit) return null;
    return (
      <View style={styles.notice}>
        <Tick
          isChecked={isNoticeAgreed}
          onPress={() => eventBus.emit(events.agreedStateChanged, type, !isNoticeAgreed)}
        >
          <Text style={styles.small}>我已阅读并同意</Text>
        </Tick>
        <TextButton
          text={type === SaleProductType.FUTURE ? '《波尔多期酒购买须知》' : '《波尔多直购购买须知》'}
          guard="hk"
          containerStyle={styles.link}
          style={[styles.small, styles.red]}
          onPress={() => navigation.navigate('PurchaseNotice', { cartType: type })}
        />
      </View>
    );
  }

  private renderFooter() {
    const { isEdit, cartModel } = this.props;
    const { isAllChecked, checkedQuantity, totalPrice } = cartModel;
    return (
      <TotalBar
        text={isEdit ? '删除' : '购买'}
        // The server prices its own cart, so pending quantity requests must finish first.
        disabled={checkedQuantity === 0 || this.state.openChanges > 0}
        onPress={isEdit ? this.onDeleteProducts : this.toEditOrder}
      >
        <Tick
          isChecked={isAllChecked}
          onPress={() => this.changeModel(model => model.updateAllProductsCheckState(!isAllChecked))}
        >
          <Text style={styles.text}>全选</Text>
        </Tick>
        {!isEdit && <Total price={totalPrice} count={checkedQuantity} style={styles.total} />}
      </TotalBar>
    );
  }

  private refresh = () => {
    this.setState({ isRefreshing: true });
    this.props.onRefresh(this.props.type, () => this.setState({ isRefreshing: false }));
  };

  /** Callbacks run before the props have caught up with the store. */
  private currentModel = () => selectCart(currentStore().getState(), this.props).cartModel;

  private quantityOf = (saleProductId: number) =>
    this.currentModel().productList.find(row => row.saleProductId === saleProductId)?.quantity;

  private changeModel(change: (model: HKCartModel) => void) {
    const cartModel = this.currentModel().clone();
    change(cartModel);
    this.props.updateCartModel({ cartModel });
  }

  private changeRow(saleProductId: number, change: (row: HKCartRow) => Partial<HKCartRow>) {
    this.changeModel(model => {
      for (const row of model.productList)
        if (row.saleProductId === saleProductId) Object.assign(row, change(row));
      model.initialPriceInfo();
    });
  }

  private onShowQuantityModal(row: HKCartRow, index: number) {
    this.editedProductId = row.saleProductId;
    this.quantityDialog.current?.open({ ...row, inputQuantity: Number(row.inputQuantity) || 0 }, index);
  }

  private async onQuantityUpdate(quantity: number, saleProductId: number) {
    const params = { saleProductId, quantity };
    this.newestChanges.set(saleProductId, params);
    this.countChanges(1);
    this.changeRow(saleProductId, () => ({ inputQuantity: quantity }));
    const reply = await callFlow(shoppingCartActions.updateProductQuantityStart, { params });
    const isLost = mayHaveHappened(reply);
    if (isLost) this.isUncertain = true;
    // Only the server knows whether it has carried out a lost change, and which of two overlapping ones came last.
    const isOvertaken = this.newestChanges.get(saleProductId) !== params;
    const isRead = (isLost || isOvertaken) && (await this.reload());
    this.countChanges(-1);
    if (isOvertaken) return;
    if (isSuccess(reply)) {
      this.changeRow(saleProductId, () => ({ quantity, inputQuantity: quantity }));
      this.props.updateShoppingCartNum({ shoppingCartNum: reply.object ?? 0 });
    } else if (isRead && this.quantityOf(saleProductId) === quantity)
      eventBus.emit(events.ReloadUserShoppingAccounts);
    else {
      this.changeRow(saleProductId, row => ({ inputQuantity: row.quantity }));
      showAlert(isLost && !isRead ? QUANTITY_UNKNOWN : textOr(reply.message, '修改数量失败'));
    }
  }

  /** Resolves whether the cart on screen is the server's. */
  private reload = () =>
    new Promise<boolean>(resolve => this.props.onRefresh(this.props.type, failure => resolve(!failure)));

  private countChanges(step: number) {
    this.setState(({ openChanges }: Cart['state']) => ({ openChanges: openChanges + step }));
  }

  private onDeleteProduct(id: number) {
    confirmDelete('确定要删除当前商品？', () =>
      this.props.deleteSingleProductStart({ id, ...this.deletion() }),
    );
  }

  private onDeleteProducts = () =>
    confirmDelete('确定要删除所有选中商品？', () => {
      const rows = this.currentModel().productList.filter(row => row.isChecked);
      this.props.deleteProductsStart({
        idList: rows.map(row => row.shoppingCartId).join(','),
        ...this.deletion(),
      });
    });

  private deletion = () => ({
    cartType: this.props.type,
    callbackSuccess: this.onDeleteSuccess,
    callbackError: toast,
  });

  private onDeleteSuccess = () => {
    if (!this.currentModel().productList.length) this.props.onEditChange(this.props.type, false);
    eventBus.emit(events.ReloadUserShoppingAccounts);
  };

  private toEditOrder = async () => {
    const { type, isNoticeAgreed, navigation } = this.props;
    if (type !== SaleProductType.SPOT && !isNoticeAgreed) return toast('请阅读并同意购买协议');
    const model = editOrderModelOf(this.currentModel());
    if (this.isUncertain) {
      this.countChanges(1);
      this.isUncertain = !(await this.reload());
      this.countChanges(-1);
      if (this.isUncertain) return toast('网络请求出错，暂时无法核对购物车，请重试');
      if (JSON.stringify(editOrderModelOf(this.currentModel())) !== JSON.stringify(model))
        return toast('购物车有更新，请核对数量后再购买');
    }
    navigation.navigate('PaymentNavigator', {
      initialRouteName: 'EditOrder',
      initialRouteParams: { model, type: 'ADD_ORDER' },
    });
  };
}

export const CartList = connector(Cart);

const toast = (text: string) => NoticeUtil.showToast({ text, position: 'bottom', duration: 1000 });

const confirmDelete = (title: string, callbackConfirm: () => void) =>
  NoticeUtil.showDialog({ title, backdropPressToClose: false, callbackConfirm });

const styles = StyleSheet.create({
  list: { paddingBottom: 50 },
  notice: { flexDirection: 'row', backgroundColor: ColorInfo.white },
  link: { justifyContent: 'center', marginLeft: -10 },
  text: { fontSize: 14, color: ColorInfo.black3 },
  small: { fontSize: 12, color: ColorInfo.gray6 },
  red: { color: ColorInfo.bgred },
  // The raised tab in the centre of the tab bar reaches into the total bar.
  total: { paddingBottom: 10 },
});
