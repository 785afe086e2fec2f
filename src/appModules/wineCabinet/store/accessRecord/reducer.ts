import { sliceReducer } from '@/store/kit/slice';
import { RequestState } from '../../constants/enums';
import type { AccessLogParams } from '../api/params';
import type { AccessLogDay } from '../api/records';
import type { AccessRecordAction } from './actions';

export interface RecordsRequest {
  stateCode: RequestState;
  message: string;
  /** The page to request next. */
  pageIndex: number;
  records: AccessLogDay[];
}

/** Indexed by `AccessRecordType`. */
export const recordKeys = ['allRecordsRequest', 'pushRecordsRequest', 'popRecordsRequest'] as const;

export type AccessRecordStore = Record<(typeof recordKeys)[number], RecordsRequest>;

const empty: RecordsRequest = { stateCode: RequestState.INITIAL, message: '', pageIndex: 1, records: [] };
const initialState: AccessRecordStore = {
  allRecordsRequest: empty,
  pushRecordsRequest: empty,
  popRecordsRequest: empty,
};

export const AccessRecordStore = sliceReducer(
  initialState,
  (state, action: AccessRecordAction): AccessRecordStore => {
    const update = ({ type }: AccessLogParams, fields: Partial<RecordsRequest>) => ({
      ...state,
      [recordKeys[type]]: { ...state[recordKeys[type]], ...fields },
    });

    switch (action.type) {
      case 'ClearListData_AccessRecord':
        return initialState;
      case 'GetListData_RequestDoing_AccessRecord':
        return update(action.params, { stateCode: RequestState.REQUESTING });
      case 'GetListData_RequestDone_AccessRecord': {
        const { params, data } = action;
        const isFirstPage = params.pageIndex === 1;
        if (!data.listData?.length)
          return update(params, {
            stateCode: isFirstPage ? RequestState.NO_DATA : RequestState.NO_MORE_DATA,
          });
        const held = isFirstPage ? [] : state[recordKeys[params.type]].records;
        return update(params, {
          stateCode: RequestState.SUCCESS,
          records: [...held, ...data.listData],
          pageIndex: params.pageIndex + 1,
        });
      }
      case 'GetListData_RequestError_AccessRecord':
        return update(action.params, { stateCode: RequestState.ERROR, message: action.err });
      case 'SetLogContent_AccessRecord': {
        const { id, logDate, logContent } = action;
        const next = { ...state };
        for (const key of recordKeys)
          next[key] = {
            ...state[key],
            records: state[key].records.map(day =>
              day.id === id && day.logDate === logDate ? { ...day, logContent } : day,
            ),
          };
        return next;
      }
      default:
        return state;
    }
  },
);
