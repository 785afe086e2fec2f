/** An entry of the member centre's menu. */
export interface MenuEntry {
  Text: string;
  /** A glyph; when empty, the picture at `IconUrl` stands in its place. */
  IconName: string;
  IconUrl: string;
  NumberType: string;
  PageName: string;
  PageParams: object | null;
}

/** The configuration that the shop's web site publishes. */
export interface HKConfigData {
  PropertyMenuConfigCellNumber: number;
  PropertyMenuConfig: MenuEntry[];
}

export const GET_HK_ConfigData_START = 'GET_HK_ConfigData_START';
export const GET_HK_ConfigData_SUCCESS = 'GET_HK_ConfigData_SUCCESS';

export const getConfigStart = (callbackSuccess?: (config: Partial<HKConfigData>) => void) =>
  ({ type: GET_HK_ConfigData_START, subApp: 'hkShop', callbackSuccess }) as const;
export const getConfigSuccess = (res: Partial<HKConfigData>) =>
  ({ type: GET_HK_ConfigData_SUCCESS, res }) as const;

export type ConfigAction = ReturnType<typeof getConfigStart | typeof getConfigSuccess>;
