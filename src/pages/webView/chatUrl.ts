import { UrlUtil } from '@/config/UrlUtil';
import type { ChatCustomerParams } from '@/navigation/rootParams';

/** The chat's URL carries the product or order in question. */
export const chatUrl = ({ payload, ...params }: ChatCustomerParams): string => {
  const { exclusive, productName, productId, orderId, fromType } = params;
  const pairs = Object.entries({ exclusive, productName, productId, orderId, fromType })
    .concat(Object.entries({ orderId: payload?.orderId, productId: payload?.productId }))
    .filter(([, value]) => value)
    .map(([name, value]) => `${name}=${encodeURIComponent(value!)}`);
  return [`${UrlUtil.getAppBaseUrl()}/Account/KeFu`, pairs.join('&')].filter(Boolean).join('?');
};
