import { plainAction, startAction } from '@/appModules/cabinetShared/store/phaseActions';
import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import type { Id } from '@/store/api/params';
import { type ActionsOf, type RequestCallbacks, suffixedActions } from '@/store/kit/actions';
import type {
  CabinetWineItem,
  ChooseWineItem,
  ChooseWineList,
  ChooseWineRecord,
  CountedPage,
  WinePosition,
} from '../api/records';

export interface ChooseWineListLoad extends RequestCallbacks<ChooseWineList> {
  hideLoading?: boolean;
  /** The choose-wine page goes on showing that the list was sent. */
  keepIsSendState?: boolean;
}

export interface HistoryLoad extends RequestCallbacks<CountedPage<ChooseWineRecord>> {
  pageIndex: number;
}

/** Succeeds with the ids of the entries made. */
export interface PositionsChange extends RequestCallbacks<Id[] | undefined> {
  /** Each with `isExist` as it shall be. */
  Positions: WinePosition[];
}

export interface EntriesDeletion extends RequestCallbacks {
  /** Entry ids joined by ",". */
  ids: string;
}

export interface ListSending extends RequestCallbacks {
  chooseWineListId: Id;
  shopUserName: string;
}

export interface PositionsLoad extends RequestCallbacks<WinePosition[]> {
  productId: Id;
}

export const WineListActions = subAppActions('wineCabinet', {
  ...suffixedActions<undefined, ChooseWineList>()('GetListData', 'WineList'),
  GetListData_RequestStart: (params?: ChooseWineListLoad) =>
    ({ type: 'GetListData_RequestStart_WineList', params }) as const,

  // These three mirror a change that the server has confirmed.
  JoinToChoiceWineList: (wineItem: CabinetWineItem) =>
    ({ type: 'JoinToChoiceWineList_WineList', wineItem }) as const,
  RemoveFromChoiceWineList: (wineItem: CabinetWineItem) =>
    ({ type: 'RemoveFromChoiceWineList_WineList', wineItem }) as const,
  RemoveByIdFromChoiceWineList: (ids: Id[]) =>
    ({ type: 'RemoveByIdFromChoiceWineList_WineList', ids }) as const,

  AddWineToChooseWineList_RequestStart: (params: PositionsChange) =>
    ({ type: 'AddWineToChooseWineList_RequestStart_WineList', params }) as const,
  AddWineToChooseWineList_RequestCancel: plainAction('AddWineToChooseWineList_RequestCancel_WineList'),
  DeleteWineFromChooseWineList_RequestStart: (params: EntriesDeletion) =>
    ({ type: 'DeleteWineFromChooseWineList_RequestStart_WineList', params }) as const,
  SendChooseWineListToCabinet_RequestStart: (params: ListSending) =>
    ({ type: 'SendChooseWineListToCabinet_RequestStart_WineList', params }) as const,
  GetProductPositionsInCabinet_RequestStart: (params: PositionsLoad) =>
    ({ type: 'GetProductPositionsInCabinet_RequestStart_WineList', params }) as const,

  ...suffixedActions<HistoryLoad, CountedPage<ChooseWineRecord>>()('GetHistoryListData', 'WineList'),
  /** Empties the history and cancels a running page. */
  GetHistoryListData_Reset: plainAction('GetHistoryListData_Reset_WineList'),
  GetHistoryDetailData_RequestStart: startAction<{ chooseId: Id }, ChooseWineItem[]>()(
    'GetHistoryDetailData_RequestStart_WineList',
  ),
});

export type WineListAction = ActionsOf<typeof WineListActions>;
