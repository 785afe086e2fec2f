/*
 * Remembers whether the door alarm is on; anything but an explicit false counts as on, a missing
 * value included.
 */
import { patched, sliceReducer } from '@/store/kit/slice';
import type { SettingsAction } from './actions';

export const SettingsStore = sliceReducer(
  { IsEnableDoorCloseAlarm: true },
  (state, action: SettingsAction) =>
    action.type === 'GetCabinetSettingInfo_RequestDone_CabientSettings'
      ? patched(state, { IsEnableDoorCloseAlarm: action.responseData.isDoorCloseAlarm !== false })
      : state,
);
