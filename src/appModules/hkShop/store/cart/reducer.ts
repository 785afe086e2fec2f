import type { HKApiResponse } from '@/store/api/records';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import { SaleProductType } from '../../constants/SaleProductType';
import { TabIndexType } from '../../constants/TabIndexType';
import {
  cartDataTypes,
  cartTapNumTypes,
  deleteProductsTypes,
  deleteSingleProductTypes,
  INITIAL_CART_DATA,
  productQuantityTypes,
  UPDATE_CART_MODEL,
} from '../actionTypes';
import type { Phase } from '../kit/phases';
import { objectOf } from '../kit/replies';
import { inState, loaded, notLoaded, progressOf, reducerOf } from '../kit/slices';
import { HKCartModel } from './HKCartModel';
import type { CartQuery, HKCartCounts, HKCartRow } from './types';

const { RefreshToGetMore, LoadingData, LoadSuccess, NetworkError, NoData } = LoadDataStateCode;
const { SPOT, FCL, FUTURE } = SaleProductType;

const emptyCart = (channel: SaleProductType) => ({
  cartModel: new HKCartModel(channel),
  ...inState(RefreshToGetMore),
});
type Cart = ReturnType<typeof emptyCart>;

const initial = {
  spotCart: emptyCart(SPOT),
  fclCart: emptyCart(FCL),
  futureCart: emptyCart(FUTURE),
  updateProductQuantityRequest: inState(RefreshToGetMore),
};
type Carts = typeof initial;

export const cartSlots = { [SPOT]: 'spotCart', [FCL]: 'fclCart', [FUTURE]: 'futureCart' } as const;

/** `change` gets a copy of the channel's model to work on. */
const changeCart = (carts: Carts, channel: string, change: (model: HKCartModel) => Partial<Cart>) => {
  const slot = cartSlots[channel as keyof typeof cartSlots];
  return slot && { [slot]: { ...carts[slot], ...change(carts[slot].cartModel.clone()) } };
};

const withRows = (
  cartModel: HKCartModel,
  { params, res = [] }: Phase<HKCartRow[] | undefined, CartQuery>,
) => {
  const checked = cartModel.productList.filter(row => row.isChecked).map(row => row.saleProductId);
  const rows = res.map(row => ({
    ...row,
    isChecked: checked.includes(row.saleProductId),
    inputQuantity: row.quantity,
  }));
  if (params.isPage && params.page) cartModel.updateProducts([...cartModel.productList, ...rows]);
  else {
    cartModel.productList = rows;
    cartModel.initialPriceInfo();
  }
  return { cartModel, ...inState(params.isPage ? LoadSuccess : NoData) };
};

const withoutRows = (
  carts: Carts,
  { params }: Phase<unknown, { cartType: string; id?: number; idList?: string }>,
) =>
  changeCart(carts, params.cartType, cartModel => {
    cartModel.deleteProductsByCartId(String(params.idList ?? params.id).split(','));
    return { cartModel, ...inState(cartModel.productList.length ? LoadSuccess : NoData) };
  });

type Load = Phase<HKCartRow[], CartQuery>;

export const shoppingCartStore = reducerOf(initial, {
  [cartDataTypes.requsting]: (carts, { params }: Load) =>
    typeof params.isPage === 'boolean'
      ? changeCart(carts, params.type, () => inState(LoadingData))
      : undefined,
  [cartDataTypes.success]: (carts, action: Load) =>
    changeCart(carts, action.params.type, model => withRows(model, action)),
  [cartDataTypes.error]: (carts, { params }: Load) =>
    changeCart(carts, params.type, () => inState(NetworkError)),
  [deleteSingleProductTypes.success]: withoutRows,
  [deleteProductsTypes.success]: withoutRows,
  [INITIAL_CART_DATA]: (carts, { params }: Load) =>
    changeCart(carts, params.type, () => emptyCart(params.type)),
  [UPDATE_CART_MODEL]: (carts, { params: { cartModel } }: { params: { cartModel: HKCartModel } }) =>
    changeCart(carts, cartModel.cartType, () => ({ cartModel: cartModel.clone() })),
  [productQuantityTypes.start]: () => ({ updateProductQuantityRequest: inState(LoadingData) }),
  [productQuantityTypes.success]: () => ({ updateProductQuantityRequest: inState(LoadSuccess) }),
  [productQuantityTypes.error]: () => ({ updateProductQuantityRequest: inState(NetworkError) }),
});

const firstFilledTab = (counts: HKCartCounts) => {
  if (counts.SPOT) return TabIndexType.SPOT;
  if (counts.OVERSEA) return TabIndexType.FCL;
  return counts.FUTURE ? TabIndexType.FUTURE : TabIndexType.SPOT;
};

export const cartTapNumStore = reducerOf(
  {
    ...notLoaded<HKCartCounts>({}),
    updataPage: true,
    InitialPage: TabIndexType.FUTURE as TabIndexType,
    /** Lets an open cart page follow `InitialPage` also when its value stays the same. */
    initialPageRequests: 0,
  },
  {
    ...progressOf(cartTapNumTypes),
    [cartTapNumTypes.success]: (_, { res }: Phase<HKApiResponse<HKCartCounts>>) => {
      const counts = objectOf(res);
      return counts ? loaded(counts) : notLoaded({});
    },
    [cartTapNumTypes.UpDataCartTapInitialPage]: ({ ResultData, initialPageRequests }) => ({
      updataPage: true,
      initialPageRequests: initialPageRequests + 1,
      InitialPage: firstFilledTab(ResultData),
    }),
  },
);
