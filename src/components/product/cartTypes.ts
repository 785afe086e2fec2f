import { ProductTypes } from '@/constants/enums';

// The server names a product's channel in two ways. Each endpoint expects its own.
const numbers: Record<number, number> = { [ProductTypes.SPOT]: 0, [ProductTypes.FUTURE]: 2 };
const names: Record<number, string> = {
  [ProductTypes.FUTURE]: 'Expect',
  [ProductTypes.CROSS_BORDER]: 'CrossBorder',
};

/** For the cart, and for an order with a twice-buy code. */
export const cartTypeNumber = (productType: number) => numbers[productType] ?? productType;

/** For buying at once. */
export const cartTypeName = (productType: number) => names[productType] ?? '';
