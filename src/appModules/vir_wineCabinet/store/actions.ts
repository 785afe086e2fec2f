import type { CabinetReply } from '@/appModules/cabinetShared/store/createCabinetClient';
import {
  phaseActions,
  plainAction,
  startAction,
  startActionWithBefore,
  type WithBody,
  type WithCode,
} from '@/appModules/cabinetShared/store/phaseActions';
import { saveCurrentGeneralCabinet } from '@/appModules/cabinetShared/store/saveCurrentGeneralCabinet';
import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import type { Id } from '@/store/api/params';
import type { ActionsOf, RequestCallbacks } from '@/store/kit/actions';
import type {
  VirCabinetData,
  VirCabinetItem,
  VirCabinetProductModel,
  VirCabinetWineItem,
  VirLabelQueueEntry,
  VirLabelSearchResult,
} from './records';
import type {
  CabinetParams,
  CustomWineParams,
  NewCabinetParams,
  RecognisedWineParams,
  UserParams,
} from './virWineCabinetAppAPI';

const NAME = 'vir_wineCabinet';
const SUFFIX = '_vir_wineCabinet';

/** The smart cabinets have actions of the same names. */
const own = <Type extends string>(type: Type) => `${type}${SUFFIX}` as const;

const dataAction =
  <Data>() =>
  <Type extends string>(type: Type) =>
  (data: Data) => ({ type: own(type), data });

interface WineToDelete extends Pick<VirCabinetWineItem, 'layer'> {
  virWineId: Id;
}

/** The fields beyond the request's tell the store which bottle to change. */
interface CustomWineUpdate
  extends CustomWineParams,
    Partial<Pick<VirCabinetWineItem, 'id' | 'layer' | 'isCustom'>> {
  /** Doesn't change the store. Misspelt, but used by callers under this name. */
  notUpateCustomWine?: boolean;
}

export const CabinetActions = subAppActions(NAME, {
  ...phaseActions<UserParams, VirCabinetItem[]>()('getCabinetList', 'GET_CABINET_LIST', SUFFIX),
  addCustomVirCabinetStart: startActionWithBefore<NewCabinetParams, Id | undefined, WithBody>()(
    own('AddCustomVirCabinet_START'),
  ),
  deleteCabinetStart: startActionWithBefore<CabinetParams, void>()(own('Delete_GeneralCABINET_START')),
  deleteCabinetSuccess: dataAction<CabinetParams>()('Delete_GeneralCABINET_SUCCESS'),
  updateCabinetName: dataAction<CabinetParams & { name: string }>()('Update_CABINET_Name'),
  saveCurrentGeneralCabinet,

  ...phaseActions<object, VirCabinetData, WithCode>()(
    'getCabinetAllLayerList',
    'GET_CABINET_AllLayerList',
    SUFFIX,
  ),
  DelLayerWineInfoStart: startActionWithBefore<WineToDelete, void>()(own('DelLayerWineInfo_START')),
  DelLayerWineInfoSuccess: dataAction<WineToDelete>()('DelLayerWineInfo_SUCCESS'),

  // "Lable" is part of the action types. Don't correct it.
  initDiscernWineLableData: plainAction(own('InitDiscernWineLableData')),
  pushDiscernWineLableSuccess: dataAction<VirLabelQueueEntry>()('PushDiscernWineLable_SUCCESS'),
  removeDiscernWineLableListFirst: plainAction(own('RemoveDiscernWineLableListFirst')),
  /** Moves the first photo to the end of the queue. */
  postponeDiscernWineLableListFirst: plainAction(own('PostponeDiscernWineLableListFirst')),
  /** The same for good: the photo stays until its bottles are described or deleted. */
  giveUpDiscernWineLableListFirst: plainAction(own('GiveUpDiscernWineLableListFirst')),
});

export const VirWineDiscernActions = subAppActions(NAME, {
  getDiscernResultByImageStart: startAction<FormData, VirLabelSearchResult | undefined, WithBody>()(
    own('GET_DISCERN_RESULT_BY_IMAGE_START'),
  ),
  submitCustomWineDataStart: startAction<FormData, Id[] | undefined, WithBody>()(
    own('SUBMIT_CUSTOM_WINE_DATA_START'),
  ),
  submitCustomWineDataSuccess: dataAction<VirCabinetWineItem[]>()('SUBMIT_CUSTOM_WINE_DATA_SUCCESS'),
  updateVirtualCabinetWineStart: startAction<
    RecognisedWineParams,
    VirCabinetWineItem[] | undefined,
    WithBody
  >()(own('UpdateVirtualCabinetWine_START')),
  updateCustomWineStart: startAction<CustomWineUpdate, unknown, WithBody>()(own('UpdateCustomWine_START')),
  updateCustomWineSuccess: dataAction<CustomWineUpdate>()('UpdateCustomWine_SUCCESS'),
  /** Each record holds the changed fields of one bottle; all lie on one layer. */
  updateCustomWineDataSuccess: dataAction<VirCabinetWineItem[]>()('Update_CUSTOM_WINE_DATA_SUCCESS'),
  updateWineSelectChanged: (layerId: VirCabinetWineItem['layer'], wineId: Id, selected: boolean) => ({
    type: own('updateWineSelectChanged'),
    layerId,
    wineId,
    selected,
  }),
});

interface ProductInfoLoad extends RequestCallbacks<VirCabinetProductModel> {
  params: { virWineId?: Id };
}

export const productActions = subAppActions(NAME, {
  GetListData_RequestStart: (params: ProductInfoLoad) => ({
    type: own('GetProductInfo_RequestStart_Product'),
    params,
  }),
  GetListData_RequestCancel: plainAction(own('GetProductInfo_RequestCancel_Product')),
});

export const RequestActions = {
  /** Calls any operation of the client, for results that the store doesn't keep. */
  requestStart: <Params, Data>(
    apiMethod: ((params: Params) => CabinetReply<Data>) | undefined,
    params: Params,
    callbackBefore?: () => void,
    callbackSuccess?: (data: Data | undefined) => void,
    callbackError?: (message: string) => void,
  ) =>
    ({
      type: own('REQUEST_START_ApiRequest'),
      subApp: NAME,
      apiMethod,
      params,
      callbackBefore,
      callbackSuccess,
      callbackError,
    }) as const,
};

export type VirCabinetAction = ActionsOf<typeof CabinetActions & typeof VirWineDiscernActions>;
