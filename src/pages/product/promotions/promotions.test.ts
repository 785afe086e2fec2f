import { expect, test } from 'vitest';
import { hostName } from '@/config/hosts';
import { UrlUtil } from '@/config/UrlUtil';
import type { CouponOffer } from '@/store/productDetail/records';
import { couponAmount } from './couponAmount';
import { promotionTarget } from './promotionTarget';

const shop = UrlUtil.getAppBaseUrl();
const mobileMall = hostName('mobileMall');
const web = (url: string) => ({ routeName: 'WebViewPage', params: { url } });

test.each([
  ['/recommend/25', web(`${shop}/recommend/25`)],
  [`http://${mobileMall}/a?b=1`, web(`${shop}/a?b=1`)],
  [`https://other.example/?from=${mobileMall}`, web(`https://other.example/?from=${mobileMall}`)],
  ['/CbpList', { routeName: 'MemberShopTabContainer', params: { initialRouteName: 'OverseaShopInex' } }],
  [
    `https://${hostName('mall')}/ExpectList?sc=2&title=x`,
    { routeName: 'ExpectShopInex', params: { sc: '2', cty: '', title: 'x' } },
  ],
])('the promotion link %s', (link, target) => expect(promotionTarget(link)).toMatchObject(target));

test.each<[Partial<CouponOffer>, string?, string?]>([
  [{ Category: 1, OffSetMoney: 20 }, '￥20', undefined],
  [{ Category: 2, HighDiscount: 9.5, HighMoney: '80' }, '9.5折', '最高减80元'],
  [{ Category: 2, HighDiscount: 9.5, HighMoney: '0' }, '9.5折', undefined],
  [{ Category: 3, ReduceMoney: 50, FullMoney: 500 }, '￥50', '满500元可用'],
  [{ Category: 9 }, undefined, undefined],
])('the ticket of %j', (coupon, figure, condition) =>
  expect(couponAmount(coupon as CouponOffer)).toEqual({ figure, condition }),
);
