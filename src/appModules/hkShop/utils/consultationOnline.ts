import type { ChatCustomerParams, RootNavigation } from '@/navigation/rootParams';

/** Opens the customer-service chat, optionally about a product or an order. */
export const consultationOnline = (
  homeNavigation?: RootNavigation,
  about?: Pick<ChatCustomerParams, 'productId' | 'orderId'>,
) => homeNavigation?.navigate('ChatCustomer', { ...about, fromType: 'hkshop' });
