import type { ActionsOf, RequestCallbacks } from '@/store/kit/actions';
import type { WineLabelRecordPage } from './records';

/** 1: recognised, 0: waiting for manual recognition, 3: not recognised. */
export type RecordType = 0 | 1 | 3;

export interface RecordsParams extends RequestCallbacks {
  userName: string;
  /** The device that sent the photos. */
  machineCode: string;
  type: RecordType;
  page: number;
}

export interface DeleteRecords extends RequestCallbacks {
  /** Joined by commas. */
  ids: string;
}

export interface MarkRead extends RequestCallbacks {
  id: string;
  signature: string;
}

export interface UnreadParams {
  userName: string;
  machineCode: string;
  type: RecordType;
}

export const wineLabelSearchRecordActions = {
  wineLabelSearchRecordList_requestStart: (params: RecordsParams) =>
    ({ type: 'wineLabelSearchRecordList_REQUEST_START', params }) as const,
  wineLabelSearchRecordList_isRequesting: (recordType: RecordType) =>
    ({ type: 'wineLabelSearchRecordList_REQUEST_DOING', recordType }) as const,
  wineLabelSearchRecordList_requestSuccess: (
    responseData: WineLabelRecordPage,
    recordType: RecordType,
    pageNo: number,
  ) => ({ type: 'wineLabelSearchRecordList_REQUEST_DONE', responseData, recordType, pageNo }) as const,
  wineLabelSearchRecordList_requestError: (errorMessage: string, recordType: RecordType) =>
    ({ type: 'wineLabelSearchRecordList_REQUEST_ERROR', errorMessage, recordType }) as const,
  /** Dispatch before reloading a list. */
  wineLabelSearchRecordList_reset: (recordType: RecordType) =>
    ({ type: 'wineLabelSearchRecordList_RESET', recordType }) as const,

  deleteWineLabelSearchRecord_requestStart: (params: DeleteRecords) =>
    ({ type: 'deleteWineLabelSearchRecord_REQUEST_START', params }) as const,

  updateWineLabelMessageState_requestStart: (params: MarkRead) =>
    ({ type: 'updateWineLabelMessageState_REQUEST_START', params }) as const,
  updateWineLabelMessageState_requestSuccess: (id: string) =>
    ({ type: 'updateWineLabelMessageState_REQUEST_DONE', id }) as const,

  getWineLabelSearchRecordUnReadCount_requestStart: (params: UnreadParams) =>
    ({ type: 'getWineLabelSearchRecordUnReadCount_REQUEST_START', params }) as const,
  getWineLabelSearchRecordUnReadCount_requestSuccess: (responseData: number) =>
    ({ type: 'getWineLabelSearchRecordUnReadCount_REQUEST_DONE', responseData }) as const,
};

export type WineLabelSearchRecordAction = ActionsOf<typeof wineLabelSearchRecordActions>;
