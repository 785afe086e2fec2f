import type { HKApiResponse } from '@/store/api/records';
import { startOf, type WithCallBack } from '../kit/creators';
import { phasesOf, upperPhasesOf } from '../kit/phases';
import type { HKOperatorReply } from '../newOrder/types';
import type { HKAlipayInfo, HKPayOrder, HKUnionPayInfo, HKWeChatPayInfo, Serial } from './types';

/** A failed request gives `errorMsg` in place of the envelope. */
export const getPayOrderStart = startOf<
  Serial & WithCallBack<Partial<HKApiResponse<HKPayOrder>> & HKOperatorReply>
>(upperPhasesOf('GET_PAY_ORDER', 'GETTING_PAY_ORDER'));

/** Trades plain serial numbers, joined by commas, for the encrypted one that pays them together. */
export const getOrderSeriaNumbersActionStartCreater = startOf<
  { seriaNumbers: string } & WithCallBack<HKApiResponse<string>>
>(phasesOf('getOrderSeriaNumbers'));

/** All three channels put this one. */
const GETTING = 'GETTING_ALIPAY_ORDERINFO';

export const getAlipayOrderInfoStart = startOf<Serial & WithCallBack<HKAlipayInfo>>(
  upperPhasesOf('GET_ALIPAY_ORDERINFO', GETTING),
);

export const getUpPayOrderInfoStart = startOf<
  Serial & WithCallBack<HKOperatorReply & { data?: HKUnionPayInfo }>
>(upperPhasesOf('GET_UPPAY_ORDERINFO', GETTING));

export const getWeChatPayOrderInfoStart = startOf<
  Serial & WithCallBack<HKOperatorReply & { data?: HKWeChatPayInfo }>
>({
  start: 'GET_WECHAT_ORDERINFO_START',
  requsting: GETTING,
});
