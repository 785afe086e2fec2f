import type { Loose } from '@/store/api/records';

export interface HKAddressFields {
  appellation: string;
  accountName: string;
  mobilePhone: string;
  localArea: string;
  /** "香港特别行政区" and what the customer typed. */
  postalAddress: string;
}

export type HKAddressModel = { id: number } & Loose<HKAddressFields & { defaultAddress: boolean }>;
