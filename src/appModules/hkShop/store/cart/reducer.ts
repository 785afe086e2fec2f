import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { SaleProductType } from '../../constants/SaleProductType';
import { startsAs } from '../kit/startsAs';

const emptyCart = (cartType: SaleProductType) => ({
  cartModel: {
    cartType,
    productList: [] as unknown[],
    isAllChecked: false,
    productQuantity: 0,
    checkedQuantity: 0,
    totalPrice: 0,
    totalIntegral: 0,
    totalGiftIntegral: 0,
  },
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
});

export const shoppingCartStore = startsAs({
  spotCart: emptyCart(SaleProductType.SPOT),
  fclCart: emptyCart(SaleProductType.FCL),
  futureCart: emptyCart(SaleProductType.FUTURE),
  updateProductQuantityRequest: { loadDataStateCode: LoadDataStateCode.RefreshToGetMore },
});

export const cartTapNumStore = startsAs({
  loadDataStateCode: LoadDataStateCode.RefreshToGetMore,
  ResultData: {} as object,
  updataPage: true,
  /** The index of the tab that the cart opens on: the futures. */
  InitialPage: 2,
});
