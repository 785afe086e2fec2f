import {
  phaseActions,
  plainAction,
  startAction,
  type WithBody,
} from '@/appModules/cabinetShared/store/phaseActions';
import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import type { Id } from '@/store/api/params';
import type { AdvertItem } from '@/store/appScreenAdvert/records';
import type { ActionsOf } from '@/store/kit/actions';
import type { BindCabinetParams, CabinetUser, UnbindCabinetParams } from '../api/params';
import type {
  BoundCabinet,
  CabinetItem,
  CabinetListResult,
  CabinetPictures,
  CabinetWineStatisticsItem,
  CurrentCabinet,
} from '../api/records';

export interface StatisticsParams {
  /** Cabinet ids joined by ",". */
  cabientIds: string;
  pageIndex: number;
}

export const BindCabinetActions = subAppActions('wineCabinet', {
  ...phaseActions<BindCabinetParams, BoundCabinet, WithBody>()('bindCabinet', 'USER_BINDING_CABINET'),
  ...phaseActions<CabinetUser, CabinetListResult>()('getCabinetList', 'GET_CABINET_LIST'),
  ...phaseActions<UnbindCabinetParams>()('unbindCabinet', 'UNBIND_CABINET'),
  ...phaseActions<{ ids: Id[] }>()('updateCabinetNoticeState', 'UPDATE_CABINET_NOTICE_STATE'),
  ...phaseActions<{ cabinetCodeList: string[] }, CabinetPictures[]>()(
    'getCabinetQuantityTopFourWinesPicture',
    'GetCabinetQuantityTopFourWinesPicture',
  ),
  ...phaseActions<StatisticsParams, CabinetWineStatisticsItem[]>()(
    'getCabinetWineStatisticsList',
    'GET_CabinetWineStatisticsList',
  ),
  /** Empties the statistics and cancels a running page, before another choice of cabinets. */
  resetCabinetWineStatisticsList: plainAction('GET_CabinetWineStatisticsList_RESET'),
  getAdvertsInCabinetListStart: startAction<CabinetUser, AdvertItem[]>()('GET_AdvertsInCABINETLIST_START'),

  /** Shows the new order at once, and sends it. */
  updateCabinetSortList: (
    cabinetList: CabinetItem[],
    callbackSuccess?: () => void,
    callbackError?: (message: string) => void,
  ) => ({ type: 'UpdateCabinetSortList', cabinetList, callbackSuccess, callbackError }) as const,
  updateCabinetList: (cabinetList: CabinetItem[]) => ({ type: 'UpdateCabinetList', cabinetList }) as const,

  /** Every later request is for this cabinet. */
  saveCurrentCabinet: (cabinet: CurrentCabinet) => ({ type: 'SAVE_CURRENT_CABINET', cabinet }) as const,
  saveCurrentUserName: (userName: string) => ({ type: 'SAVE_CURRENT_UserName', userName }) as const,
  redirectCabinetListStart: plainAction('REDIRECT_CABINET_LIST_START'),
  redirectCabinetListFinish: plainAction('REDIRECT_CABINET_LIST_FINISH'),
});

export type BindCabinetAction = ActionsOf<typeof BindCabinetActions>;
