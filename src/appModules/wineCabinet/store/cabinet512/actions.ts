import {
  phaseActions,
  plainAction,
  startActionWithBefore,
  type WithCode,
} from '@/appModules/cabinetShared/store/phaseActions';
import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import type { ActionsOf } from '@/store/kit/actions';
import type {
  NoScreenCabinetParams,
  NoScreenOrder,
  NoScreenWineChange,
  NoScreenWinesParams,
} from '../api/params';
import type { CountedPage, NoScreenCabinetStatus, NoScreenCabinetWine } from '../api/records';

export type StatusParams = NoScreenCabinetParams & { isSendToCabinet: boolean };
export type RenameParams = NoScreenCabinetParams & { newName: string };
export type WineOperation = 'update' | 'delete';

/** The cabinet without a screen. */
export const cabinet512Actions = subAppActions('wineCabinet', {
  getCabinetNoScreenDataStart: startActionWithBefore<StatusParams, NoScreenCabinetStatus, WithCode>()(
    'GET_CabinetNoScreenData_START',
  ),
  getCabinetNoScreenDataCancel: plainAction('GET_CabinetNoScreenData_CANCEL'),
  editCabientName_RequestStart: startActionWithBefore<RenameParams, unknown, WithCode>()(
    'EditCabientName_START',
  ),
  sendOrderToCabinetNoScreen_RequestStart: startActionWithBefore<NoScreenOrder, unknown, WithCode>()(
    'SendOrderToCabinetNoScreen_START',
  ),

  /** A search leaves the store alone. */
  ...phaseActions<NoScreenWinesParams, CountedPage<NoScreenCabinetWine>, WithCode>()(
    'getCabinetWineList',
    'GET_CABINET_WINES',
    '_Cabinet512',
  ),
  getCabinetWineListRequestCancel: plainAction('GET_CABINET_WINES_CANCEL_Cabinet512'),
  clearCabinetWineList: plainAction('CLEAR_CABINET_WINES_Cabinet512'),

  updateOrDeleteWineInNoScreenCabinet: (
    operType: WineOperation,
    params: NoScreenWineChange,
    callbackSuccess?: (result: { operType: WineOperation; params: NoScreenWineChange }) => void,
    callbackError?: (...failure: WithCode) => void,
  ) =>
    ({
      type: 'UpdateOrDeleteWineInNoScreenCabinet_Cabinet512',
      operType,
      params,
      callbackSuccess,
      callbackError,
    }) as const,
  updateOrDeleteWineInNoScreenCabinetSuccess: (operType: WineOperation, params: NoScreenWineChange) =>
    ({ type: 'UpdateOrDeleteWineInNoScreenCabinet_Success_Cabinet512', operType, params }) as const,
});

export type Cabinet512Action = ActionsOf<typeof cabinet512Actions>;
