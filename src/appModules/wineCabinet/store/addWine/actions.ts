import type { CabinetApiResponse } from '@/appModules/cabinetShared/store/createCabinetClient';
import { phaseActions, startActionWithBefore } from '@/appModules/cabinetShared/store/phaseActions';
import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import type { ActionsOf } from '@/store/kit/actions';
import type { ChateauWinesParams, PageParams } from '../api/params';
import type { BindCandidateWine } from '../api/records';

/** These lists come as the whole response: the page is `resultData`, the total `count`. */
export type CandidatePage = Pick<CabinetApiResponse<BindCandidateWine[]>, 'resultData' | 'count'>;

export const AddWineActions = subAppActions('wineCabinet', {
  ...phaseActions<PageParams & { word: string }, CandidatePage>()(
    'getWinesByKeyword',
    'GET_WINES_BY_KEYWORD',
  ),
  /** The form has rfId, year, userName, cabinetId, and either wineId or formFile, imgUrl and productName. */
  ...phaseActions<FormData>()('bindWineByRfId', 'BIND_WINE_BY_RFID'),
  ...phaseActions<PageParams, CandidatePage>()('getHistoryBindRecord', 'GET_HISTORY_BIND_RECORD'),
  getAllWinesOfSameChateauByWineId: startActionWithBefore<ChateauWinesParams, CandidatePage>()(
    'GetAllWinesOfSameChateauByWineId_START',
  ),
});

export type AddWineAction = ActionsOf<typeof AddWineActions>;
