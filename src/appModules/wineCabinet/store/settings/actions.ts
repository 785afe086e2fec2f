/*
 * Defines the actions that read a cabinet's settings and send one changed setting. Reading has a
 * done action that carries the settings to the store; sending has a start alone and reports
 * through its callbacks.
 */
import { plainAction } from '@/appModules/cabinetShared/store/phaseActions';
import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import type { ActionsOf, RequestCallbacks } from '@/store/kit/actions';
import type { CabinetSettings } from '../api/records';

/**
 * The dataType fixes the type of value: a number for the temperature, but the strings '1' and '0'
 * for the alarm switch.
 */
export type SettingOrder = RequestCallbacks &
  ({ dataType: 'UpdateTemperature'; value: number } | { dataType: 'DoorAlarmSwitch'; value: '1' | '0' });

// "Cabient" is misspelt, but part of the action types.
export const SettingsActions = subAppActions('wineCabinet', {
  GetCabinetSettingInfo_RequestStart: (params: RequestCallbacks<CabinetSettings>) =>
    ({ type: 'GetCabinetSettingInfo_RequestStart_CabientSettings', params }) as const,
  GetCabinetSettingInfo_RequestDone: (responseData: CabinetSettings) =>
    ({ type: 'GetCabinetSettingInfo_RequestDone_CabientSettings', responseData }) as const,
  GetCabinetSettingInfo_RequestCancel: plainAction('GetCabinetSettingInfo_Request_CANCEL_CabientSettings'),
  SendCabinetSettingOrder_RequestStart: (params: SettingOrder) =>
    ({ type: 'SendCabinetSettingOrder_RequestStart_CabientSettings', params }) as const,
});

export type SettingsAction = ActionsOf<typeof SettingsActions>;
