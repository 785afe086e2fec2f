import { expect, test } from 'vitest';
import { HKCartModel } from './HKCartModel';

const row = (shoppingCartId: number, price: number | string, inputQuantity: number | string) => ({
  shoppingCartId,
  price,
  inputQuantity,
  npoint: 5,
  point: 20,
});
const twoRows = () => new HKCartModel('SPOT', [row(5, 199.9, 2), row(12, '0.125', '3.7')], true);

test.each<[string, (cart: ReturnType<typeof twoRows>) => void, object]>([
  [
    'unit prices are rounded first',
    () => {},
    {
      totalPrice: '400.19',
      checkedQuantity: 5,
      totalIntegral: 25,
      totalGiftIntegral: 100,
      isAllChecked: true,
    },
  ],
  [
    'deselecting all gives the number 0',
    cart => cart.updateAllProductsCheckState(false),
    { totalPrice: 0, productQuantity: 5 },
  ],
  [
    'deselecting row by row gives a text',
    cart => {
      cart.updateProductCheckState(false, 0);
      cart.updateProductCheckState(false, 1);
    },
    { totalPrice: '0.00', isAllChecked: false },
  ],
  [
    'an unselected row without a quantity leaves all selected',
    cart => {
      cart.updateProductCheckState(false, 1);
      cart.updateProductQuantity('', 1);
    },
    { totalPrice: '399.80', isAllChecked: true },
  ],
  ['an index past the end changes nothing', cart => cart.updateProductQuantity(9, 2), { productQuantity: 5 }],
  [
    'ids are compared as exact text',
    cart => cart.deleteProductsByCartId(['5', '012']),
    { totalPrice: '0.39' },
  ],
  [
    'deleting the last row keeps the mark',
    cart => cart.deleteProductsByCartId(['5', '12']),
    { totalPrice: 0, isAllChecked: true },
  ],
  [
    'a copy shares no rows',
    cart => cart.clone().updateAllProductsCheckState(false),
    { productList: [{ isChecked: true }, {}] },
  ],
])('%s', (_, change, expected) => {
  const cart = twoRows();
  change(cart);
  expect(cart).toMatchObject(expected);
});
