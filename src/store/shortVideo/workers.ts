import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { MainlandShopResult } from '@/store/api/records';
import type { Start } from '@/store/kit/actions';
import { dataOf, request, safeCall } from '@/store/kit/request';
import { shortVideoActions as actions, type ShortVideoParams, type ShortVideosParams } from './actions';
import type { ShortVideoInfo } from './records';

const { GetShortVideoList, GetShortVideoInfo, FavoriteVideo } = mainlandShopApi.ShortVideoController;

export function* loadVideos({ params }: Start<ShortVideosParams>) {
  const { pageIndex, pageSize } = params;
  yield* put(actions.GetListData_RequestDoing());
  safeCall(params.callBackIsRequestingFn);
  const { body } = yield* request(() => GetShortVideoList(pageIndex, pageSize));
  const data = dataOf(body);
  if (data) {
    const page = { ...data, pageIndex };
    safeCall(params.callBackSuccessFn, page, pageIndex);
    yield* put(actions.GetListData_RequestDone(page));
    return;
  }
  yield* put(actions.GetListData_RequestError());
  safeCall(params.callBackFailFn);
}

export function* loadVideoInfo({ params }: Start<ShortVideoParams>) {
  const { videoId, updateFavorite, isCancel } = params;
  safeCall(params.callBackIsRequestingFn);
  const { body } = yield* request<MainlandShopResult<ShortVideoInfo | undefined>>(() =>
    updateFavorite ? FavoriteVideo(videoId, isCancel) : GetShortVideoInfo(videoId),
  );
  if (body?.ResultState) safeCall(params.callBackSuccessFn, body.ResultData);
  else safeCall(params.callBackFailFn);
}
