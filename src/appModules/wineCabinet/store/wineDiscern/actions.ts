import { phaseActions, plainAction, type WithBody } from '@/appModules/cabinetShared/store/phaseActions';
import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import type { ActionsOf } from '@/store/kit/actions';
import type { DiscernPollingParams, NoScreenWineIntake, SelectedWineParams } from '../api/params';
import type { DiscernPollingResult, RecognitionResult } from '../api/records';

export const WineDiscernActions = subAppActions('wineCabinet', {
  /** The form's `imgfile` is the label photo. */
  ...phaseActions<FormData, RecognitionResult | undefined, WithBody>()(
    'getDiscernResultByImage',
    'GET_DISCERN_RESULT_BY_IMAGE',
  ),
  ...phaseActions<SelectedWineParams, unknown, WithBody>()(
    'sendSelectedWineToCabinet',
    'SEND_SELECTED_WINE_TO_CABINET',
  ),
  /** A cabinet with a screen takes a form: formFile, name, year, imgUrl, verifyText. */
  ...phaseActions<NoScreenWineIntake | FormData, unknown, WithBody>()(
    'submitCustomWineData',
    'SUBMIT_CUSTOM_WINE_DATA',
  ),
  ...phaseActions<DiscernPollingParams, DiscernPollingResult | undefined, WithBody>()(
    'pollingAccessToDiscern',
    'POLLING_ACCESS_TO_DISCERN',
  ),
  getDiscernResultByImageCancel: plainAction('GET_DISCERN_RESULT_BY_IMAGE_CANCEL'),
  sendSelectedWineToCabinetCancel: plainAction('SEND_SELECTED_WINE_TO_CABINET_CANCEL'),
  submitCustomWineDataCancel: plainAction('SUBMIT_CUSTOM_WINE_DATA_CANCEL'),
  pollingAccessToDiscernCancel: plainAction('POLLING_ACCESS_TO_DISCERN_CANCEL'),
  saveCabinetInfoFromCabinetEditPage: (cabinetCiphertext: string) =>
    ({ type: 'SAVE_CABINET_INFO_FROM_CABINET_EDIT_PAGE', cabinetCiphertext }) as const,
});

export type WineDiscernAction = ActionsOf<typeof WineDiscernActions>;
