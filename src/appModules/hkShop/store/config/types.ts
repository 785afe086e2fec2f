import type { Loose } from '@/store/api/records';

/** An entry of the member centre's menu. */
export type PropertyMenuCell = Loose<{
  Text: string;
  /** A glyph; when empty, the picture at `IconUrl` stands in its place. */
  IconName: string;
  IconUrl: string;
  /** Which badge it shows. */
  NumberType: string;
  PageName: string;
  PageParams: Record<string, unknown>;
  iconColor: string;
  imgeStyle: object;
  textStyle: object;
  hideTipView: boolean;
}>;

export interface HKConfigData {
  PropertyMenuConfigCellNumber: number;
  PropertyMenuConfig: PropertyMenuCell[];
}

/** The texts may hold runs between "<b>" and "</b>". */
export type HKVipLevel = Loose<{ name: string; requirements: string[]; benefits: string[] }>;
export type HKVipLevelInfo = Loose<{ vip_levels: HKVipLevel[]; remarks: string[] }>;
