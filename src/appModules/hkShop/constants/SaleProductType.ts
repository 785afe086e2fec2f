/** The sale channels. */
export const SaleProductType = {
  SPOT: 'SPOT',
  FUTURE: 'FUTURE',
  /** Bordeaux direct purchase. */
  FCL: 'OVERSEA',
  /** Requests the filter data of all channels. */
  ALL: 'ALL',
} as const;
export type SaleProductType = (typeof SaleProductType)[keyof typeof SaleProductType];

export const SaleProductTypeName = { SPOT: '香港现货', FUTURE: '波尔多期酒', FCL: '波尔多直购' } as const;
