import { expect, test } from 'vitest';
import { alipayMiniData, readGZUNPayOrder, unionPayMiniData } from './gzunPayOrder';
import { paymentFailure, paymentOutcome } from './paymentOutcome';

const { alipay, alipayGZUNPay, unionPay } = paymentOutcome;
const cancelled = { toast: '支付取消' };
const stays = (toast: string) => ({ toast, keepsDialog: true });

test.each([
  ['Alipay 9000', alipay({ resultStatus: '9000' }), 'paid'],
  ['Alipay 8000, still under way', alipay({ resultStatus: '8000' }), 'paid'],
  ['Alipay 6001', alipay({ resultStatus: '6001' }), cancelled],
  ['Alipay 4000', alipay({ resultStatus: '4000' }), { toast: '支付失败' }],
  ['Alipay 5000', alipay({ resultStatus: '5000' }), stays('支付status=5000')],
  ['Alipay 6004', alipay({ resultStatus: '6004' }), { ...stays('支付status=6004'), mayBePaid: true }],
  ['Alipay without a status', alipay({}), stays('支付取消')],
  ['channel by Alipay 0000', alipayGZUNPay({ resultCode: '0000' }), 'paid'],
  ['channel by Alipay 1000', alipayGZUNPay({ resultCode: '1000' }), cancelled],
  ['channel by Alipay 2001', alipayGZUNPay({ resultCode: '2001' }), stays('支付取消(2001)')],
  ['UnionPay success', unionPay('success'), 'paid'],
  ['UnionPay 0000', unionPay('0000'), 'paid'],
  ['UnionPay cancel', unionPay('cancel'), cancelled],
  ['UnionPay 1000', unionPay('1000'), cancelled],
  ['UnionPay fail', unionPay('fail'), { toast: '支付失败' }],
  ['UnionPay another text', unionPay('2001'), { toast: '支付status=2001' }],
  ['UnionPay without an answer', unionPay(''), { toast: '支付失败' }],

  ['WeChat, by the user', paymentFailure.wxPay({ code: -2, message: 'x' }), '支付取消'],
  ['WeChat, with a reason', paymentFailure.wxPay({ code: -1, message: '签名错误' }), '支付取消(签名错误)'],
  ['WeChat, with a text', paymentFailure.wxPay('签名错误'), '支付取消(签名错误)'],
  ['Alipay fails with a record', paymentFailure.alipayDoPay({ message: '未安装' }), '未安装'],
  ['Alipay fails without a word', paymentFailure.alipayDoPay(undefined), '发起支付宝支付失败!请联系客服'],
  ['UnionPay fails with a record', paymentFailure.unionPay({ message: 'x' }), '发起银联支付失败!请联系客服'],
])('%s', (_, outcome, expected) => expect(outcome).toEqual(expected));

const wcPayData = { pkg: 'p', prepayId: 'wx1', nonceStr: 'n', timeStamp: '1', sign: 's' };
const order = (payChannel: string, msgBody: object = {}, response: object = {}, reply: object = {}) =>
  JSON.stringify({
    payChannel,
    responseBody: JSON.stringify({
      code: '00000',
      ...reply,
      response: { subCode: '00000', ...response, msgBody: { retCode: '00000', ...msgBody } },
    }),
  });

test.each([
  ['an address', order('H5', { chnlUrl: 'https://pay' }), { data: 'https://pay', type: '' }],
  [
    'a mini program',
    order('AppMini', { wcPayData }),
    {
      data: '{"package":"p","prepayid":"wx1","noncestr":"n","timestamp":"1","sign":"s"}',
      type: 'MINI',
    },
  ],
  ['a refusal', order('H5', {}, {}, { code: '1', msg: '订单已关闭' }), '订单已关闭'],
  ['an inner refusal', order('H5', {}, { subCode: '1', subMsg: '余额不足' }), '余额不足'],
  ['the innermost refusal', order('H5', { retCode: '1', retMsg: '渠道维护' }), '渠道维护'],
  ['no address', order('H5'), '抱歉!参数为空,调起支付失败,请联系客服'],
  ['no data', order('AlipayMini'), '抱歉!wcPayData参数为空,调起支付失败,请联系客服'],
  ['no JSON', 'GZUNPay', '调起支付失败,请联系客服'],
  ['half a reply', '{"responseBody":"{\\"code\\":\\"00000\\"}"}', '调起支付失败,请联系客服'],
])('the channel gives %s', (_, text, expected) => {
  const read = () => {
    try {
      return readGZUNPayOrder(text, alipayMiniData);
    } catch (failure) {
      return failure;
    }
  };
  expect(read()).toEqual(expected);
});

test('UnionPay takes the id alone', () => {
  expect(readGZUNPayOrder(order('AppMini', { wcPayData }), unionPayMiniData)).toEqual({
    data: 'wx1',
    type: 'MINI',
  });
});
