import type { Id } from '@/store/api/params';
import { type ActionsOf, type RequestCallbacks, suffixedActions } from '@/store/kit/actions';
import type { ShortVideoInfo, ShortVideoPage } from './records';

/** A page that knows its place in the list. */
export type NumberedVideoPage = ShortVideoPage & { pageIndex: Id };

export interface ShortVideosParams
  extends Pick<RequestCallbacks, 'callBackIsRequestingFn' | 'callBackFailFn'> {
  pageIndex: number;
  pageSize: number;
  callBackSuccessFn?: (page: NumberedVideoPage, pageIndex: number) => void;
}

export interface ShortVideoParams extends RequestCallbacks<ShortVideoInfo | undefined> {
  videoId: Id;
  /** Likes the video in place of asking about it, or takes that back. Nothing comes with the success. */
  updateFavorite?: boolean;
  isCancel?: boolean;
}

export const shortVideoActions = {
  ...suffixedActions<ShortVideosParams, NumberedVideoPage>()('GetListData', 'ShortVideo'),
  /** Before the list is loaded anew, from its start or from the page of one video. */
  GetListData_Reset: (pageNo = 1) => ({ type: 'GetListData_Reset_ShortVideo', pageNo }) as const,
  GetShortVideoInfo_RequestStart: (params: ShortVideoParams) =>
    ({ type: 'GetShortVideoInfo_RequestStart_ShortVideo', params }) as const,
};

export type ShortVideoAction = ActionsOf<typeof shortVideoActions>;
