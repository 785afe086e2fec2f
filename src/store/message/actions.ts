import type { Id } from '@/store/api/params';
import { type ActionsOf, type RequestCallbacks, suffixedActions } from '@/store/kit/actions';
import type { MessageCategory, MessagePage } from './records';

export interface MessagesParams extends RequestCallbacks<MessagePage> {
  /** The category's type. */
  Type: Id;
  PageIndex: number;
}

export interface MarkAsRead extends RequestCallbacks {
  /** -1: every message of the member. */
  messageId: Id;
}

/** With a category: sets its unread count, or lowers it by one. Without one: 0 clears all counts. */
export interface UnreadChange {
  messageParentType?: Id;
  UnReadCount?: number;
}

export const MessageActions = {
  ...suffixedActions<RequestCallbacks<MessageCategory[]> | undefined, MessageCategory[]>()(
    'GetListData',
    'Message',
  ),
  ...suffixedActions<MessagesParams>()('GetItemListData', 'Message'),
  GetItemListData_RequestDone: (responseData: MessagePage & { PageIndex?: number }, messageParentType: Id) =>
    ({ type: 'GetItemListData_RequestDone_Message', responseData, messageParentType }) as const,
  /** Dispatch before opening another category or reloading this one. */
  GetItemListData_Reset: () => ({ type: 'GetItemListData_Reset_Message' }) as const,
  SetRead_RequestStart: (params: MarkAsRead) => ({ type: 'SetRead_RequestStart_Message', params }) as const,
  ReduceUnReadCount_RequestStart: (params?: UnreadChange) =>
    ({ type: 'ReduceUnReadCount_RequestStart_Message', params }) as const,
};

export type MessageAction = ActionsOf<typeof MessageActions>;
