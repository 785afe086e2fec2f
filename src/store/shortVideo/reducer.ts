import { FooterRequestState } from '@/constants/enums';
import { RequestStatus, sliceReducer } from '@/store/kit/slice';
import type { NumberedVideoPage, ShortVideoAction } from './actions';
import type { ShortVideoRecord } from './records';

interface ShortVideoStore {
  StatusCode: RequestStatus;
  videoList: ShortVideoRecord[];
  /** The next page to request. */
  pageNo: number;
  pageSize: number;
  showFoot: FooterRequestState;
}

const { INITIAL, REQUESTING, SUCCESS, NO_MORE_DATA, NO_DATA, ERROR } = FooterRequestState;

const initialState: ShortVideoStore = {
  StatusCode: RequestStatus.INITIAL,
  videoList: [],
  pageNo: 1,
  pageSize: 10,
  showFoot: INITIAL,
};

export const shortVideoStore = sliceReducer(
  initialState,
  (slice, action: ShortVideoAction): ShortVideoStore => {
    switch (action.type) {
      case 'GetListData_RequestDoing_ShortVideo':
        return { ...slice, StatusCode: RequestStatus.DOING, showFoot: REQUESTING };
      case 'GetListData_RequestDone_ShortVideo':
        return withPage(slice, action.responseData);
      case 'GetListData_RequestError_ShortVideo':
        return { ...slice, StatusCode: RequestStatus.ERROR, showFoot: ERROR };
      case 'GetListData_Reset_ShortVideo':
        return { ...slice, videoList: [], pageNo: action.pageNo, showFoot: INITIAL };
      default:
        return slice;
    }
  },
);

/** Any page but the next one is a duplicate. Only an empty page ends the list. */
const withPage = (slice: ShortVideoStore, { VideoList, pageIndex }: NumberedVideoPage): ShortVideoStore => {
  if (Number(pageIndex) !== slice.pageNo) return slice;
  const done = { ...slice, StatusCode: RequestStatus.DONE };
  if (!VideoList?.length) return { ...done, showFoot: slice.videoList.length ? NO_MORE_DATA : NO_DATA };
  return {
    ...done,
    showFoot: SUCCESS,
    pageNo: slice.pageNo + 1,
    videoList: [...slice.videoList, ...VideoList],
  };
};
