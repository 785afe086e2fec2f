import type { HKCartRow } from '@/appModules/hkShop/store/cart/types';
import { refuse } from '../../routing';
import { cartCountOf } from '../account';
import { channelNames } from '../catalogue';
import type { HkShop } from '../HkShop';
import { pictureOf, specialPriceOf } from '../offers';
import { orderOf } from '../orders';
import { checkPurchase, lineOf } from '../pricing';
import { quantityRulesOf } from '../productRecord';
import { type AccountRequest, bare, hkAccountApi } from '../routing';
import type { Account, HkProduct } from '../types';
import { pageOf } from '../units';

const rowsOf = ({ account, query }: AccountRequest): HKCartRow[] => {
  const rows = account.cart
    .filter(({ product }) => product.saleProductType === query.type)
    .map(({ id, product, quantity }) => {
      const { price, point } = lineOf(product, quantity, account);
      return {
        ...quantityRulesOf(product),
        shoppingCartId: id,
        saleProductId: product.id,
        productName: product.productName,
        productNameEn: product.productNameEn,
        picUrl: pictureOf(product),
        saleType: product.nPoint ? product.saleType : 'pr',
        priceName: specialPriceOf(product)?.name ?? '香港商城价',
        npoint: product.nPoint,
        quantity,
        price,
        point,
      };
    });
  return query.isPage === 'true' ? pageOf(rows, Number(query.page), query.size) : rows;
};

/** Changes nothing until the returned step is run, so that several rows can be checked first. */
const checkedChange = (hk: HkShop, account: Account, product: HkProduct, amount: number, adds: boolean) => {
  const row = account.cart.find(row => row.product === product);
  if (!(amount > 0)) refuse('购买数量无效');
  const quantity = amount + (adds ? (row?.quantity ?? 0) : 0);
  if (!product.addCartEnable) refuse('该商品不能加入购物车，请直接购买');
  checkPurchase(product, quantity, account);
  return () =>
    row ? Object.assign(row, { quantity }) : account.cart.unshift({ id: hk.nextId(), product, quantity });
};

const deleteRows = (account: Account, idList = '') => {
  const ids = idList.split(',').filter(Boolean).map(Number);
  if (!account.cart.some(row => ids.includes(row.id))) refuse('商品已不在购物车中');
  account.cart = account.cart.filter(row => !ids.includes(row.id));
  return cartCountOf(account);
};

export default [
  hkAccountApi('GET', '/web/shoppingCart/getShoppingCartListByType', rowsOf, bare),
  hkAccountApi('GET', '/web/shoppingCart/getCartNumberVo', ({ account }) =>
    Object.fromEntries(Object.keys(channelNames).map(channel => [channel, cartCountOf(account, channel)])),
  ),
  hkAccountApi('POST', '/web/shoppingCart/addShoppingCart', ({ hk, account, query }) => {
    checkedChange(
      hk,
      account,
      hk.product(query.saleProductId),
      Number(query.quantity),
      query.cartAction === 'AddNum',
    )();
    return cartCountOf(account);
  }),
  hkAccountApi('POST', '/web/shoppingCart/delete/deleteList', ({ account, query }) =>
    deleteRows(account, query.idList),
  ),
  hkAccountApi('POST', '/web/shoppingCart/delete/:id', ({ account, params }) =>
    deleteRows(account, params.id),
  ),
  hkAccountApi('POST', '/web//shoppingCart/addShoppingCartByOrder', ({ hk, account, body }) => {
    const changes = orderOf(hk, account, body.orderId)
      .SaleProductList.filter(line => !line.freeGive)
      .map(({ saleProductId, quantity }) =>
        checkedChange(hk, account, hk.product(saleProductId), quantity, true),
      );
    for (const change of changes) change();
    return cartCountOf(account);
  }),
];
