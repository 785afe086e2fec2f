import { FooterRequestState } from '@/constants/enums';
import type { Logout } from '@/store/accountIndex/actions';
import { type StoreStatusCode, sliceReducer } from '@/store/kit/slice';
import type { RecordType, WineLabelSearchRecordAction } from './actions';
import type { WineLabelRecord, WineLabelRecordPage } from './records';

interface RecordList {
  statusCode: StoreStatusCode;
  /** The next page to request. */
  pageNo: number;
  showFoot: FooterRequestState;
  recordList: WineLabelRecord[];
  errorMessage: string | null;
}

const names = { 1: 'one', 0: 'two', 3: 'three' } as const;
type Name = (typeof names)[RecordType];

type Named<List extends Name> = {
  [Field in keyof RecordList as `${List}_${Field}`]: RecordList[Field];
};
/** Three lists side by side. */
type WineLabelSearchRecordStore = Named<'one'> & Named<'two'> & Named<'three'>;

export const recordsOf = (store: WineLabelSearchRecordStore, type: RecordType): RecordList => {
  const name = names[type];
  return {
    statusCode: store[`${name}_statusCode`],
    pageNo: store[`${name}_pageNo`],
    showFoot: store[`${name}_showFoot`],
    recordList: store[`${name}_recordList`],
    errorMessage: store[`${name}_errorMessage`],
  };
};

const withList = (
  store: WineLabelSearchRecordStore,
  type: RecordType,
  change: (list: RecordList) => Partial<RecordList>,
): WineLabelSearchRecordStore => {
  if (!names[type]) return store;
  const changes = Object.entries(change(recordsOf(store, type)));
  if (!changes.length) return store;
  return {
    ...store,
    ...Object.fromEntries(changes.map(([field, value]) => [`${names[type]}_${field}`, value])),
  };
};

const { INITIAL, REQUESTING, SUCCESS, NO_MORE_DATA, NO_DATA, ERROR } = FooterRequestState;

const status = (showFoot: FooterRequestState) => ({ statusCode: `${showFoot}` as const, showFoot });

const arrived = (list: RecordList, { Data, pageNum }: WineLabelRecordPage, pageNo: number) => {
  if (!Data?.length) return status(list.recordList.length ? NO_MORE_DATA : NO_DATA);
  if (list.pageNo !== pageNo) return {};
  const recordList = [...list.recordList, ...Data];
  return pageNo === pageNum
    ? { ...status(NO_MORE_DATA), recordList }
    : { ...status(SUCCESS), recordList, pageNo: pageNo + 1 };
};

const empty = { pageNo: 1, showFoot: INITIAL, recordList: [] };
const initialState = ([1, 0, 3] as const).reduce(
  (store, type) => withList(store, type, () => ({ statusCode: '0', ...empty, errorMessage: null })),
  {} as WineLabelSearchRecordStore, // complete once every type has added its list
);

export const wineLabelSearchRecordStore = sliceReducer(
  initialState,
  (store, action: WineLabelSearchRecordAction | Logout) => {
    switch (action.type) {
      case 'account_init_LoginStateFlase':
        return initialState;
      case 'wineLabelSearchRecordList_REQUEST_DOING':
        return withList(store, action.recordType, () => status(REQUESTING));
      case 'wineLabelSearchRecordList_REQUEST_DONE':
        return withList(store, action.recordType, list => arrived(list, action.responseData, action.pageNo));
      case 'wineLabelSearchRecordList_REQUEST_ERROR':
        return withList(store, action.recordType, () => ({
          ...status(ERROR),
          errorMessage: action.errorMessage,
        }));
      case 'wineLabelSearchRecordList_RESET':
        return withList(store, action.recordType, () => empty);
      case 'updateWineLabelMessageState_REQUEST_DONE':
        return withList(store, 1, ({ recordList }) => ({
          recordList: recordList.map(record =>
            record.WineGuidID === action.id ? { ...record, IsRead: true } : record,
          ),
        }));
      default:
        return store;
    }
  },
);
