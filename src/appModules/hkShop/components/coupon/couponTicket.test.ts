import { expect, test } from 'vitest';
import { conditionText, ticketTermsOf } from './couponTicket';

const inChannel = { couponUseType: 'saleProductType', saleProductType: 'OVERSEA' };

test.each([
  [{ couponType: 'discount', discountText: 8.5, maxDiscountFee: 99999 }, 8.5, '', 'null'],
  [
    { couponType: 'discount', discountText: 9, maxDiscountFee: 200, ...inChannel },
    9,
    '最高减200港元',
    'oversea',
  ],
  [{ couponType: 'FullReduction', fullReduction: 50, maxFullReduction: 500 }, 50, '满500港元可用', 'null'],
  [{ couponType: 'FullReduction', fullReduction: 50, maxFullReduction: 0 }, 50, '', 'null'],
  [
    { couponType: 'allowance', appAllowanceReduction: 30, maxFullReduction: 300, saleProductType: 'SPOT' },
    30,
    '',
    'null',
  ],
])('%j', (coupon, value, condition, channel) => {
  const terms = ticketTermsOf({ id: 1, ...coupon });
  expect([terms.data?.discountNumber, conditionText(terms), terms.channel]).toEqual([
    value,
    condition,
    channel,
  ]);
});
