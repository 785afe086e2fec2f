import type { Id } from '@/store/api/params';
import type { CurrentCabinet } from '../store/api/records';
import type { ChooseWineListLoad } from '../store/wineList/actions';

export { ERROR_CABINET_AUTH_EVENT } from '@/appModules/cabinetShared/events';

/** The smart cabinet's events on the event bus; each value equals its name. */
export const EventNames = {
  Cabinet_NOTICE_OPERATIONS: 'Cabinet_NOTICE_OPERATIONS',
  WineCabinetGetWineListData: 'WineCabinetGetWineListData',
  WineCabinetTabChangeRender: 'WineCabinetTabChangeRender',
  wc_WineBindFinish: 'wc_WineBindFinish',
  wc_NoScreenCabient_WineStoreSuccess: 'wc_NoScreenCabient_WineStoreSuccess',
} as const;

export interface ChooseWineParams {
  productId?: Id | null;
  /** Its name heads the positions. */
  currentCabinet?: CurrentCabinet | null;
}

declare module '@/utils/eventBus' {
  interface EventPayloads {
    /** Requests the choose-wine sheet. */
    Cabinet_NOTICE_OPERATIONS: [
      operation: { component: 'chooseWineModal'; type: 'show'; params: ChooseWineParams },
    ];
    /** The choose-wine list is being loaded. */
    WineCabinetGetWineListData: [params?: ChooseWineListLoad];
    /** A cabinet's tab has come into view. */
    WineCabinetTabChangeRender: [tab: { tabIndex: number }];
    /** An intake has ended: its pages close, or go on to the next smart label. */
    wc_WineBindFinish: [exit: { isBack?: boolean; continueBind?: boolean }];
    wc_NoScreenCabient_WineStoreSuccess: [change: { isRefreshing?: boolean }];
  }
}
