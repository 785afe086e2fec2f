import type { Id } from '@/store/api/params';
import { wineInfoActions } from '@/store/kit/actions';
import type { PlusProductAds, VintageInfoRecord, WineDatabaseReply, WineryWines } from './records';

/** One of `requstCode`, with the fields of the reply once there is one. */
export type WineInfoResult<Reply> = { code: number; message?: string } & Partial<Reply>;

interface WineInfoQuestion<Reply> {
  /** Empty for a guest. */
  userName?: string;
  /** Hears that the question is under way, and then what came of it. */
  callBack?: (result: WineInfoResult<Reply>) => void;
}

export interface AskWine extends WineInfoQuestion<WineDatabaseReply> {
  id: string;
}
export interface AskVintage extends WineInfoQuestion<VintageInfoRecord> {
  vintageid: string;
  wineid: string;
}
export interface AskWineryWines extends WineInfoQuestion<WineryWines> {
  /** The winery's. */
  id: string;
}
export interface AskPlusProducts extends WineInfoQuestion<PlusProductAds> {
  wineId: Id;
  price?: Id;
  areaId?: Id;
  chateauId?: Id;
}

export const wineDataBaseActions = {
  ...wineInfoActions<AskWine>()('getDataBase'),
  getPlusProductAdInfoActionStartCreate: (params: AskPlusProducts) =>
    ({ type: 'getPlusProductAdInfoActionTypes_start', params }) as const,
};
export const checkYearWineInfoActions = wineInfoActions<AskVintage>()('getCheckYearWineInfo');
export const wineryWinesActions = wineInfoActions<AskWineryWines>()('getWineryWines');
