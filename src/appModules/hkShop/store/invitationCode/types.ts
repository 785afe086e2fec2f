import type { Loose } from '@/store/api/records';

/** A wine that a code buys, at the code's price. */
export type HKCodeProduct = { id: number } & Loose<{
  name: string;
  productName: string;
  picUrl: string[];
  price: number;
}>;

export type HKInvitationCode = { id: number; code: string } & Loose<{
  /** An `InvitationCodeState`. */
  type: string;
  codePlan: Loose<{ startTime: number; endTime: number; codeSaleProductOrAccountVoList: HKCodeProduct[] }>;
}>;
