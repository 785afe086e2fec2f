import type { CartCount, GiftCoupon } from '@/store/cart/records';
import { memberApi, refuse } from '../../routing';
import { purchaseError } from '../checkout';
import { claimable, issued } from '../coupons';
import { couponOffers } from '../seed/coupons';

interface AddedProduct {
  productId: number | string;
  /** As it was typed. */
  num: number | string;
  /** Replace the quantity in the cart. */
  isUpdate: boolean;
  /** Bottles a pack. */
  spec: number;
}

export default [
  memberApi(
    '/Order/GetCartData',
    ({ member }): CartCount => ({
      ProductCount: member.cart.reduce((sum, { quantity }) => sum + quantity, 0),
    }),
  ),

  memberApi<AddedProduct>('/Order/AddProductToCart', ({ body, member, shop }) => {
    const product = shop.product(body.productId) ?? refuse('商品不存在');
    const { id } = product;
    const spec = Number(body.spec);
    const added = Number(body.num);
    if (!(added > 0)) refuse('请输入购买数量');

    const held = member.cart.find(line => line.productId === id && line.spec === spec && !line.isExtra);
    const quantity = added + (held && !body.isUpdate ? held.quantity : 0);
    const reason = purchaseError(product, quantity, spec);
    if (reason) refuse(reason);
    if (held) held.quantity = quantity;
    else member.cart.push({ productId: id, spec, quantity });
  }),

  memberApi<{ chanelCode: string }>(
    '/Account/GetGiveCoupon',
    ({ body: { chanelCode }, member }): GiftCoupon => {
      // Without a code it is the trial that the Plus tip offers; it holds at once.
      if (!chanelCode) {
        if (member.isPlus) refuse('您已经是Plus会员');
        member.isPlus = true;
        return { Title: 'Plus会员体验券', Content: '本单起即享Plus价', RemainNum: 0 };
      }
      const offer = couponOffers[chanelCode] ?? refuse('优惠券不存在');
      if (claimable(member, offer) <= 0) refuse('您已经领取过了');
      member.coupons.push(issued(offer));
      return { Title: '领取成功', Content: '', RemainNum: claimable(member, offer) };
    },
  ),
];
