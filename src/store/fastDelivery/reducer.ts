import type { Logout } from '@/store/accountIndex/actions';
import type { AddressModel } from '@/store/address/records';
import { sliceReducer } from '@/store/kit/slice';
import type { FastDeliveryAction, ShopCart } from './actions';

interface FastDeliveryStore {
  /** One for each shop. */
  allShopCartData: ShopCart[];
  myFastDeliveryAddressList: AddressModel[];
}

const initialState: FastDeliveryStore = { allShopCartData: [], myFastDeliveryAddressList: [] };

export const fastDeliveryStore = sliceReducer(
  initialState,
  (slice, action: FastDeliveryAction | Logout): FastDeliveryStore => {
    switch (action.type) {
      case 'SaveShopCartData_RequestStart_FastDelivery':
        return { ...slice, allShopCartData: withCart(slice.allShopCartData, action.shopCart) };
      case 'SetMyFastDeliveryAddressList_FastDelivery':
        return { ...slice, myFastDeliveryAddressList: action.addressList };
      case 'account_init_LoginStateFlase':
        return { ...slice, myFastDeliveryAddressList: [] };
      default:
        return slice;
    }
  },
);

const withCart = (carts: ShopCart[], cart: ShopCart) => {
  const isSameShop = ({ saleChannelId }: ShopCart) => saleChannelId === cart.saleChannelId;
  return carts.some(isSameShop) ? carts.map(each => (isSameShop(each) ? cart : each)) : [...carts, cart];
};
