import type { Id } from '@/store/api/params';
import { wineInfoActions } from '@/store/kit/actions';
import type { PlusProductAds, VintageInfoRecord, WineDatabaseReply, WineryWines } from './records';

/** One of `requstCode`, with the fields of the reply once there is one. */
export type WineInfoResult<Reply> = { code: number; message?: string } & Partial<Reply>;

interface WineInfoParams<Reply> {
  /** Empty for a guest. */
  userName?: string;
  /** Called when the request starts, and again with its result. */
  callBack?: (result: WineInfoResult<Reply>) => void;
}

export interface WineParams extends WineInfoParams<WineDatabaseReply> {
  id: string;
}
export interface VintageParams extends WineInfoParams<VintageInfoRecord> {
  vintageid: string;
  wineid: string;
}
export interface WineryWinesParams extends WineInfoParams<WineryWines> {
  /** The winery's id. */
  id: string;
}
export interface PlusProductsParams extends WineInfoParams<PlusProductAds> {
  wineId: Id;
  price?: Id;
  areaId?: Id;
  chateauId?: Id;
}

export const wineDataBaseActions = {
  ...wineInfoActions<WineParams>()('getDataBase'),
  getPlusProductAdInfoActionStartCreate: (params: PlusProductsParams) =>
    ({ type: 'getPlusProductAdInfoActionTypes_start', params }) as const,
};
export const checkYearWineInfoActions = wineInfoActions<VintageParams>()('getCheckYearWineInfo');
export const wineryWinesActions = wineInfoActions<WineryWinesParams>()('getWineryWines');
