import type { Id } from '@/store/api/params';

export interface AddressModel {
  Id: number;
  ReceiptName: string;
  MobileNumber: string;
  DistrictId: number;
  DistrictText: string;
  StreetAddress: string;
  AddressString: string;
  IsDefaultAddress: boolean;
  Lat?: number;
  Lng?: number;
}

export interface RegionOption {
  Text: string;
  Value: string;
}

export interface RegionsOfDistrict {
  /** "Provice" is the servers' spelling. */
  ProviceText: string;
  CityText: string;
  AreaText: string;
  Provices: RegionOption[];
  Citys: RegionOption[];
  Areas: RegionOption[];
}

export interface AddressForm {
  /** 0 for a new address. */
  Id: Id;
  receiptName: string;
  mobileNumber: string;
  districtId: Id;
  streetAddress: string;
  /** "1" for fast delivery. */
  AddressType?: string;
}

/** The `AddressType` of addresses for fast delivery. */
export const FAST_DELIVERY_ADDRESS = '1';
