import { plainAction, startAction } from '@/appModules/cabinetShared/store/phaseActions';
import { subAppActions } from '@/appModules/cabinetShared/store/subAppActions';
import { type ActionsOf, suffixedActions } from '@/store/kit/actions';
import type { AccessLogNote, AccessLogParams } from '../api/params';
import type { AccessLogDay, AccessLogPage } from '../api/records';

export const AccessRecordActions = subAppActions('wineCabinet', {
  GetListData_RequestStart: startAction<AccessLogParams, AccessLogPage>()(
    'GetListData_RequestStart_AccessRecord',
  ),
  GetListData_RequestDoing: (params: AccessLogParams) =>
    ({ type: 'GetListData_RequestDoing_AccessRecord', params }) as const,
  GetListData_RequestDone: (params: AccessLogParams, data: AccessLogPage) =>
    ({ type: 'GetListData_RequestDone_AccessRecord', params, data }) as const,
  GetListData_RequestError: (params: AccessLogParams, err: string) =>
    ({ type: 'GetListData_RequestError_AccessRecord', params, err }) as const,
  ClearListData: plainAction('ClearListData_AccessRecord'),

  ...suffixedActions<undefined, unknown>()('UpdateAccessLog', 'AccessRecord'),
  UpdateAccessLog_RequestStart: startAction<AccessLogNote>()('UpdateAccessLog_RequestStart_AccessRecord'),
  /** Shows a day's note in all three lists; saving it doesn't. */
  SetLogContent: ({ id, logDate }: AccessLogDay, logContent: string) =>
    ({ type: 'SetLogContent_AccessRecord', id, logDate, logContent }) as const,
});

export type AccessRecordAction = ActionsOf<typeof AccessRecordActions>;
