import type { Id } from '@/store/api/params';
import { type ActionsOf, type RequestCallbacks, suffixedActions } from '@/store/kit/actions';
import type { ShortVideoInfo, ShortVideoPage } from './records';

/** A page with its index. */
export type NumberedVideoPage = ShortVideoPage & { pageIndex: Id };

export interface ShortVideosParams
  extends Pick<RequestCallbacks, 'callBackIsRequestingFn' | 'callBackFailFn'> {
  pageIndex: number;
  pageSize: number;
  callBackSuccessFn?: (page: NumberedVideoPage, pageIndex: number) => void;
}

export interface ShortVideoParams extends RequestCallbacks<ShortVideoInfo | undefined> {
  videoId: Id;
  /** Likes or unlikes the video instead of loading its details. The success carries no data. */
  updateFavorite?: boolean;
  isCancel?: boolean;
}

export const shortVideoActions = {
  ...suffixedActions<ShortVideosParams, NumberedVideoPage>()('GetListData', 'ShortVideo'),
  /** Dispatch before reloading the list, from its start or from one video's page. */
  GetListData_Reset: (pageNo = 1) => ({ type: 'GetListData_Reset_ShortVideo', pageNo }) as const,
  GetShortVideoInfo_RequestStart: (params: ShortVideoParams) =>
    ({ type: 'GetShortVideoInfo_RequestStart_ShortVideo', params }) as const,
};

export type ShortVideoAction = ActionsOf<typeof shortVideoActions>;
