import type { Loose } from '@/store/api/records';
import type { SaleProductType } from '../../constants/SaleProductType';
import type { HKQuantityRules } from '../product/types';

export type HKCartRow = {
  shoppingCartId: number;
  saleProductId: number;
  quantity: number;
} & HKQuantityRules &
  Loose<{
    productName: string;
    productNameEn: string;
    picUrl: string;
    saleType: string;
    price: number;
    priceName: string;
    /** The points paid and the points given for one bottle. */
    npoint: number;
    point: number;
    /** These two live in the app only. `quantity` is what the server has accepted. */
    isChecked: boolean;
    inputQuantity: number | string;
  }>;

/** How much each channel's cart holds. */
export type HKCartCounts = Loose<Record<Exclude<SaleProductType, 'ALL'>, number>>;

export interface CartQuery {
  type: SaleProductType;
  isPage?: boolean;
  /** From 0; read only with `isPage`. */
  page?: number;
  size?: number;
}

export interface CartChange {
  saleProductId: number;
  quantity: number;
  cartAction?: string;
}
