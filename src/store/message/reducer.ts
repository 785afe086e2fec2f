import { FooterRequestState } from '@/constants/enums';
import type { Logout } from '@/store/accountIndex/actions';
import type { Id } from '@/store/api/params';
import { isNext } from '@/store/kit/pagedList';
import { RequestStatus, sliceReducer } from '@/store/kit/slice';
import type { MessageAction, UnreadChange } from './actions';
import type { MessageCategory, MessagePage, MessageRecord } from './records';

/** The member's own adviser, whom the member centre shows. */
export interface ExclusiveChatCustomer {
  ShowFlag: boolean;
  ExclusiveKeFuText?: string;
  Telephone?: string;
  UnReadCount: number;
  IconUrl: string | null;
  LastMsg: string | null;
}

export interface MessageStore {
  StatusCode: RequestStatus;
  ErrorMessage: string | null;
  /** Each message category, with its newest message. */
  ListData: MessageCategory[];

  /** The messages of the open category. */
  MessageItemListData: MessageRecord[];
  /** The next page to request. */
  MessageItemListPageNo: number;
  MessageItemListShowFoot: FooterRequestState;

  ExclusiveChatCustomer: ExclusiveChatCustomer;
}

const ADVISER = 2;

const category = (Type: number, IconColor: string): MessageCategory => ({
  Type,
  IconColor,
  IconUrl: '',
  Description: '',
  Date: '',
  AccountId: null,
  UnReadCount: 0,
});

const noMessages = {
  MessageItemListPageNo: 1,
  MessageItemListShowFoot: FooterRequestState.INITIAL,
  MessageItemListData: [],
};

export const initialState: MessageStore = {
  StatusCode: RequestStatus.INITIAL,
  ErrorMessage: null,
  ListData: [
    category(0, '#20c974'),
    category(1, '#eb4529'),
    category(3, '#e99f00'),
    category(4, '#f56d5b'),
    category(5, '#c59a34'),
    category(6, '#2295e6'),
  ],
  ...noMessages,
  ExclusiveChatCustomer: {
    ShowFlag: false,
    ExclusiveKeFuText: '专属顾问',
    Telephone: '',
    UnReadCount: 0,
    IconUrl: null,
    LastMsg: null,
  },
};

export const MessageStore = sliceReducer(
  initialState,
  (slice, action: MessageAction | Logout): MessageStore => {
    switch (action.type) {
      case 'account_init_LoginStateFlase':
        return initialState;

      case 'GetListData_RequestDoing_Message':
        return { ...slice, StatusCode: RequestStatus.DOING, ErrorMessage: null };
      case 'GetListData_RequestDone_Message':
        return { ...withCategories(slice, action.responseData), StatusCode: RequestStatus.DONE };
      case 'GetListData_RequestError_Message':
        return { ...slice, StatusCode: RequestStatus.ERROR, ErrorMessage: action.errorMessage ?? null };

      case 'GetItemListData_Reset_Message':
        return { ...slice, ...noMessages };
      case 'GetItemListData_RequestDoing_Message':
        return { ...slice, MessageItemListShowFoot: FooterRequestState.REQUESTING, ErrorMessage: null };
      case 'GetItemListData_RequestDone_Message':
        return {
          ...slice,
          ...withPage(slice, action.responseData),
          ListData: withUnread(slice.ListData, action.messageParentType, () => 0),
        };
      case 'GetItemListData_RequestError_Message':
        return {
          ...slice,
          MessageItemListShowFoot: FooterRequestState.ERROR,
          ErrorMessage: action.errorMessage ?? null,
        };

      case 'SetRead_RequestStart_Message':
        return {
          ...slice,
          MessageItemListData: slice.MessageItemListData.map(message =>
            message.Id === action.params.messageId ? { ...message, IsRead: true } : message,
          ),
        };
      case 'ReduceUnReadCount_RequestStart_Message':
        return withCategories(slice, reduceUnread(slice.ListData, action.params));
      default:
        return slice;
    }
  },
);

const isOfType =
  (type: Id) =>
  ({ Type }: MessageCategory) =>
    Number(Type) === Number(type);

const withCategories = (slice: MessageStore, ListData: MessageCategory[]): MessageStore => ({
  ...slice,
  ListData,
  ExclusiveChatCustomer: { ...slice.ExclusiveChatCustomer, ...adviserAmong(ListData) },
});

/** Without an adviser in the response, the last one's details stay. */
const adviserAmong = (categories: MessageCategory[]): Partial<ExclusiveChatCustomer> => {
  const adviser = categories.find(isOfType(ADVISER));
  if (!adviser) return { ShowFlag: false };
  const { ExclusiveKeFuText, Telephone, UnReadCount, IconUrl, Description } = adviser;
  return { ShowFlag: true, ExclusiveKeFuText, Telephone, UnReadCount, IconUrl, LastMsg: Description };
};

/** A duplicate page is ignored. The list ends when it holds `Total` messages, or on an empty page. */
const withPage = (
  slice: MessageStore,
  { Data, Total, PageIndex }: MessagePage & { PageIndex?: number },
): Partial<MessageStore> => {
  const { NO_DATA, NO_MORE_DATA, SUCCESS } = FooterRequestState;
  const {
    MessageItemListData: held,
    MessageItemListPageNo: pageNo,
    MessageItemListShowFoot: showFoot,
  } = slice;
  if (!isNext({ pageNo, showFoot }, { PageIndex })) return {};
  if (!Data?.length) return { MessageItemListShowFoot: held.length ? NO_MORE_DATA : NO_DATA };
  const MessageItemListData = [...held, ...Data];
  return MessageItemListData.length >= (Total ?? Infinity)
    ? { MessageItemListData, MessageItemListShowFoot: NO_MORE_DATA }
    : { MessageItemListData, MessageItemListShowFoot: SUCCESS, MessageItemListPageNo: pageNo + 1 };
};

const withUnread = (categories: MessageCategory[], type: Id, count: (before: number) => number) => {
  const changed = categories.find(isOfType(type));
  return categories.map(each =>
    each === changed ? { ...each, UnReadCount: count(each.UnReadCount) } : each,
  );
};

const reduceUnread = (
  categories: MessageCategory[],
  { messageParentType, UnReadCount }: UnreadChange = {},
) => {
  if (messageParentType)
    return withUnread(categories, messageParentType, before =>
      UnReadCount !== undefined && UnReadCount >= 0 ? UnReadCount : Math.max(before - 1, 0),
    );
  return UnReadCount === 0 ? categories.map(each => ({ ...each, UnReadCount })) : categories;
};
