/** An order of the aggregated channel, as the cashier sends it. */
interface GZUNPayOrderInfo {
  payChannel?: string;
  /** The channel's reply as JSON text. */
  responseBody: string;
}

interface ChannelReply {
  code: string;
  msg?: string;
  response: {
    subCode: string;
    subMsg?: string;
    msgBody: {
      retCode: string;
      retMsg?: string;
      chnlUrl?: string;
      wcPayData?: Record<string, unknown>;
    };
  };
}

/** The payment client's input: a URL, or the data of a mini program. */
interface GZUNPayData {
  data: string;
  type: '' | 'MINI';
}

const SUCCESS = '00000';

export const isGZUNPay = (order: string): boolean => order.includes('GZUNPay');

/** Throws a message for the user when the order can't be paid. `miniData` picks what the client needs. */
export const readGZUNPayOrder = (
  order: string,
  miniData: (wcPayData?: Record<string, unknown>) => string,
): GZUNPayData => {
  const { payChannel, reply } = parsed(order);
  if (reply.code !== SUCCESS) throw reply.msg;
  const { subCode, subMsg, msgBody } = reply.response ?? unreadable();
  if (subCode !== SUCCESS) throw subMsg;
  const { retCode, retMsg, chnlUrl, wcPayData } = msgBody ?? unreadable();
  if (retCode !== SUCCESS) throw retMsg;
  if (payChannel === 'AlipayMini' || payChannel === 'AppMini')
    return { data: miniData(wcPayData), type: 'MINI' };
  if (!chnlUrl) throw '抱歉!参数为空,调起支付失败,请联系客服';
  return { data: chnlUrl, type: '' };
};

const unreadable = () => {
  throw '调起支付失败,请联系客服';
};

const parsed = (order: string): { payChannel?: string; reply: ChannelReply } => {
  try {
    const { payChannel, responseBody } = JSON.parse(order) as GZUNPayOrderInfo;
    return { payChannel, reply: JSON.parse(responseBody) ?? unreadable() };
  } catch {
    return unreadable();
  }
};

const names: Record<string, string> = {
  pkg: 'package',
  prepayId: 'prepayid',
  nonceStr: 'noncestr',
  timeStamp: 'timestamp',
};

/** Alipay's client takes all of the data, some of it under other names. */
export const alipayMiniData = (wcPayData?: Record<string, unknown>): string => {
  if (!wcPayData) throw '抱歉!wcPayData参数为空,调起支付失败,请联系客服';
  return JSON.stringify(
    Object.fromEntries(Object.entries(wcPayData).map(([name, value]) => [names[name] ?? name, value])),
  );
};

/** UnionPay's client takes the id alone. */
export const unionPayMiniData = (wcPayData?: Record<string, unknown>): string => {
  const { prepayId } = wcPayData ?? unreadable();
  if (!prepayId) throw '抱歉!prepayId参数为空,调起支付失败,请联系客服';
  return String(prepayId);
};
