import { RequestState } from '@/appModules/cabinetShared/enums';
import type { CurrentGeneralCabinet } from '@/appModules/cabinetShared/store/saveCurrentGeneralCabinet';
import type { Logout } from '@/store/accountIndex/actions';
import { sliceReducer } from '@/store/kit/slice';
import type { VirCabinetAction } from './actions';
import type { VirCabinetData, VirCabinetItem, VirCabinetWineItem, VirLabelQueueEntry } from './records';

export interface CabinetStore {
  getGeneralCabinetListState: RequestState;
  generalCabinetList: VirCabinetItem[];
  currentCabinet: Partial<CurrentGeneralCabinet>;
  getWineListRequestState: RequestState;
  cabinetData: VirCabinetData;
  /** Oldest first. The server has no copy of these photos yet. */
  discernWineLableQueueList: VirLabelQueueEntry[];
  /** The queue at a logout, which may be an expired login. Only the same user gets it back. */
  parkedQueue?: VirLabelQueueEntry[];
  /** Whose cabinets and photos these are. */
  ownerName?: string;
}

const initialState: CabinetStore = {
  getGeneralCabinetListState: RequestState.INITIAL,
  generalCabinetList: [],
  currentCabinet: {},
  getWineListRequestState: RequestState.INITIAL,
  cabinetData: { cabinetName: '' },
  discernWineLableQueueList: [],
};

/** Layer numbers and bottle ids come both as numbers and as text. */
export const isSame = (one: unknown, other: unknown) => String(one) === String(other);

export const allWines = ({ layerDetail }: VirCabinetData) =>
  (layerDetail ?? []).flatMap(({ wines }) => wines ?? []);

const forUser = ({ parkedQueue = [], ...state }: CabinetStore, ownerName: string): CabinetStore =>
  (state.ownerName ?? ownerName) === ownerName
    ? { ...state, ownerName, discernWineLableQueueList: [...parkedQueue, ...state.discernWineLableQueueList] }
    : { ...initialState, ownerName };

const changeCabinet = (state: CabinetStore, id: unknown, change: Partial<VirCabinetItem>): CabinetStore => ({
  ...state,
  generalCabinetList: state.generalCabinetList.map(item => (item.id === id ? { ...item, ...change } : item)),
});

/** Replaces the bottles of one layer. The counts of layer, cabinet and list entry follow. */
const changeLayer = (
  state: CabinetStore,
  number: unknown,
  change: (wines: VirCabinetWineItem[]) => VirCabinetWineItem[],
): CabinetStore => {
  let added = 0;
  const layerDetail = state.cabinetData.layerDetail?.map(layer => {
    if (!isSame(layer.layer, number)) return layer;
    const wines = change(layer.wines ?? []);
    added = wines.length - (layer.wines?.length ?? 0);
    return { ...layer, wines, wineCount: Number(layer.wineCount ?? 0) + added };
  });
  const wineTotalCount = Number(state.cabinetData.wineTotalCount ?? 0) + added;
  const changed = { ...state, cabinetData: { ...state.cabinetData, layerDetail, wineTotalCount } };
  return added ? changeCabinet(changed, state.currentCabinet.id, { wineCount: wineTotalCount }) : changed;
};

const patchWines = (state: CabinetStore, patches: Partial<VirCabinetWineItem>[]) =>
  changeLayer(state, patches[0]?.layer, wines =>
    wines.map(wine => {
      const patch = patches.find(({ id }) => isSame(id, wine.id));
      return patch ? { ...wine, ...patch } : wine;
    }),
  );

/** Entries that don't name the bottle stay the same objects: the running queue knows them by identity. */
const withoutBottle = (queue: VirLabelQueueEntry[], id: unknown) =>
  queue.flatMap(entry => {
    const virWineIds = entry.virWineIds.filter(other => !isSame(other, id));
    if (virWineIds.length === entry.virWineIds.length) return [entry];
    return virWineIds.length ? [{ ...entry, virWineIds }] : [];
  });

export const CabinetStore = sliceReducer(
  initialState,
  (state, action: VirCabinetAction | Logout): CabinetStore => {
    const queue = state.discernWineLableQueueList;
    switch (action.type) {
      case 'account_init_LoginStateFlase': {
        const parkedQueue = [...(state.parkedQueue ?? []), ...queue];
        return parkedQueue.length
          ? { ...initialState, ownerName: state.ownerName, parkedQueue }
          : initialState;
      }
      case 'GET_CABINET_LIST_START_vir_wineCabinet':
        return forUser(state, action.params.userName);
      case 'GET_CABINET_LIST_REQUESTING_vir_wineCabinet':
        return { ...state, getGeneralCabinetListState: RequestState.REQUESTING };
      case 'GET_CABINET_LIST_SUCCESS_vir_wineCabinet':
        return {
          ...state,
          getGeneralCabinetListState: RequestState.SUCCESS,
          generalCabinetList: action.data,
        };
      case 'GET_CABINET_LIST_ERROR_vir_wineCabinet':
        return { ...state, getGeneralCabinetListState: RequestState.ERROR };
      case 'Delete_GeneralCABINET_SUCCESS_vir_wineCabinet':
        return {
          ...state,
          generalCabinetList: state.generalCabinetList.filter(({ id }) => id !== action.data.virCabinetId),
        };
      case 'Update_CABINET_Name_vir_wineCabinet':
        return changeCabinet(state, action.data.virCabinetId, { name: action.data.name });
      case 'SAVE_CURRENT_CABINET_General_vir_wineCabinet':
        return { ...forUser(state, action.cabinet.userName), currentCabinet: action.cabinet };

      case 'GET_CABINET_AllLayerList_REQUESTING_vir_wineCabinet':
        return { ...state, getWineListRequestState: RequestState.REQUESTING };
      case 'GET_CABINET_AllLayerList_SUCCESS_vir_wineCabinet':
        return { ...state, getWineListRequestState: RequestState.SUCCESS, cabinetData: action.data };
      case 'GET_CABINET_AllLayerList_ERROR_vir_wineCabinet':
        return { ...state, getWineListRequestState: RequestState.ERROR };
      case 'SUBMIT_CUSTOM_WINE_DATA_SUCCESS_vir_wineCabinet':
        return changeLayer(state, action.data[0]?.layer, wines => [...wines, ...action.data]);
      case 'DelLayerWineInfo_SUCCESS_vir_wineCabinet':
        return {
          ...changeLayer(state, action.data.layer, wines =>
            wines.filter(({ id }) => !isSame(id, action.data.virWineId)),
          ),
          discernWineLableQueueList: withoutBottle(queue, action.data.virWineId),
        };
      case 'UpdateCustomWine_SUCCESS_vir_wineCabinet': {
        const { id, layer, name, year, price, isCustom } = action.data;
        return {
          ...patchWines(state, [
            { id, layer, chineseName: name, year, price, isCustom, isRecognition: true },
          ]),
          // A later attempt would overwrite what the user has typed.
          discernWineLableQueueList: withoutBottle(queue, id),
        };
      }
      case 'Update_CUSTOM_WINE_DATA_SUCCESS_vir_wineCabinet':
        return patchWines(state, action.data);
      case 'updateWineSelectChanged_vir_wineCabinet':
        return patchWines(state, [{ id: action.wineId, layer: action.layerId, selected: action.selected }]);

      case 'InitDiscernWineLableData_vir_wineCabinet': {
        const queuedIds = queue.flatMap(({ virWineIds }) => virWineIds.map(String));
        const entries = allWines(state.cabinetData)
          .filter(({ id, isRecognition }) => !isRecognition && !queuedIds.includes(String(id)))
          .map(({ id, pictureUrl, year, layer }) => ({
            imageUri: pictureUrl,
            virWineIds: [id],
            year,
            layer,
          }));
        return { ...state, discernWineLableQueueList: [...queue, ...entries] };
      }
      case 'PushDiscernWineLable_SUCCESS_vir_wineCabinet':
        return { ...state, discernWineLableQueueList: [...queue, action.data] };
      case 'RemoveDiscernWineLableListFirst_vir_wineCabinet':
        return { ...state, discernWineLableQueueList: queue.slice(1) };
      case 'PostponeDiscernWineLableListFirst_vir_wineCabinet':
        return { ...state, discernWineLableQueueList: [...queue.slice(1), ...queue.slice(0, 1)] };
      case 'GiveUpDiscernWineLableListFirst_vir_wineCabinet':
        return {
          ...state,
          discernWineLableQueueList: [
            ...queue.slice(1),
            ...queue.slice(0, 1).map(entry => ({ ...entry, isUnrecognised: true })),
          ],
        };
      default:
        return state;
    }
  },
);
