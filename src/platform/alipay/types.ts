/** Each operation may reject with a text or {message}. */
export interface Alipay {
  /** '9000' paid, '8000' in process, '4000' failed, '5000' repeated, '6001' cancelled, '6002' no network, '6004' unknown. */
  pay(orderInfo: string, showLoading: boolean): Promise<{ resultStatus: string }>;
  /** Opens an "alipays://" address. */
  payUrl(url: string): Promise<void>;
  /** The aggregated channel: its address with type '', or WeChat pay data with "MINI". '0000' paid, '1000' cancelled. */
  startPay_GZUNPay(data: string, type: '' | 'MINI'): Promise<{ resultCode: string }>;
}
