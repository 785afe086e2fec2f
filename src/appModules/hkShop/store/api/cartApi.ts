import type { HKApiResponse } from '@/store/api/records';
import type { CartChange, CartQuery, HKCartCounts, HKCartRow } from '../cart/types';
import { get, json, post, postForm, url } from './hkClients';

/** Returns the new cart badge count. */
const changeCart =
  (usualAction: string) =>
  ({ cartAction = usualAction, saleProductId, quantity }: CartChange) =>
    post<number>(
      url`/web/shoppingCart/addShoppingCart?cartAction=${cartAction}&saleProductId=${saleProductId}&quantity=${quantity}`,
    );

export const cartApi = {
  getCartData: ({ type, isPage = false, page, size }: CartQuery) =>
    json.get<HKCartRow[]>('/web/shoppingCart/getShoppingCartListByType', {
      type,
      ...(isPage && { page, size }),
      isPage,
    }),
  updateCart: changeCart('UpdateToNum'),
  addProductToCart: changeCart('AddNum'),
  deleteSingleProductFromCart: ({ id }: { id: number | string }) => post(url`/web/shoppingCart/delete/${id}`),
  deleteProductsFromCart: ({ idList }: { idList: string }) =>
    post(`/web/shoppingCart/delete/deleteList?idList=${idList.split(',').map(encodeURIComponent).join(',')}`),
  requstCartTapNum: () => get<HKCartCounts>('/web/shoppingCart/getCartNumberVo'),
};

export const cartFormApi = {
  getEditOrderWineList: ({ idList }: { idList: number[] }) =>
    postForm<HKCartRow[]>('/web/shoppingCart/showList', { idList: idList.join(',') }),
  // The server's path has two slashes.
  addShoppingCartByOrder: ({ orderId }: { orderId: number | string }) =>
    postForm<Partial<HKApiResponse> & { operator?: boolean; errorMsg?: string }>(
      '/web//shoppingCart/addShoppingCartByOrder',
      { orderId },
    ),
};
