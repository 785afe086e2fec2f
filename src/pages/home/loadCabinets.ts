import type { BindCabinetActions } from '@/appModules/wineCabinet/store/bindCabinet/actions';

/** The cabinet app's list request, written out: the main pages import no sub-app. */
export const loadCabinets = (
  userName: string,
): ReturnType<typeof BindCabinetActions.getCabinetListStart> => ({
  type: 'GET_CABINET_LIST_START',
  subApp: 'wineCabinet',
  params: { userName },
});
