import type { Id } from '@/store/api/params';

export interface CurrentGeneralCabinet {
  id: Id;
  userName: string;
}

/** Every later request of the general cabinet is for this cabinet and user. Both cabinet lists dispatch it. */
export const saveCurrentGeneralCabinet = (cabinet: CurrentGeneralCabinet) =>
  ({ type: 'SAVE_CURRENT_CABINET_General_vir_wineCabinet', cabinet, subApp: 'vir_wineCabinet' }) as const;
