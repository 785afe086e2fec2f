import type { HKCartModel } from '../../store/cart/HKCartModel';
import type { EditOrderModel } from '../checkout/checkoutParams';

/** The ticked rows, in the quantities that the server has accepted. */
export const editOrderModelOf = ({ cartType, productList }: HKCartModel): EditOrderModel => {
  const rows = productList.filter(row => row.isChecked);
  return {
    cartType,
    totalPrice: rows.reduce(
      (sum, row) => sum + Number(Number(row.price ?? 0).toFixed(2)) * Math.trunc(row.quantity),
      0,
    ),
    productQuantity: rows.reduce((sum, row) => sum + Number(row.quantity), 0),
    productList: rows.map(
      ({
        saleProductId,
        picUrl,
        quantity,
        point,
        npoint,
        price,
        productName,
        productNameEn,
        shoppingCartId,
      }) => ({
        id: saleProductId,
        picUrl: picUrl ? [picUrl] : [],
        saleProductType: cartType,
        quantity,
        point,
        npoint,
        price,
        productName,
        productNameEn,
        shoppingCartId,
      }),
    ),
  };
};
