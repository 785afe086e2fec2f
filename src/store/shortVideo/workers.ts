import { put } from 'typed-redux-saga';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import type { MainlandShopResult, ShortVideoInfo } from '@/store/api/records';
import type { Start } from '@/store/kit/actions';
import { ask, dataOf, tell } from '@/store/kit/request';
import { type AskShortVideo, type AskShortVideos, shortVideoActions as actions } from './actions';

const { GetShortVideoList, GetShortVideoInfo, FavoriteVideo } = mainlandShopApi.ShortVideoController;

export function* loadVideos({ params }: Start<AskShortVideos>) {
  const { pageIndex, pageSize } = params;
  yield* put(actions.GetListData_RequestDoing());
  tell(params.callBackIsRequestingFn);
  const { body } = yield* ask(() => GetShortVideoList(pageIndex, pageSize));
  const data = dataOf(body);
  if (data) {
    const page = { ...data, pageIndex };
    tell(params.callBackSuccessFn, page, pageIndex);
    yield* put(actions.GetListData_RequestDone(page));
    return;
  }
  yield* put(actions.GetListData_RequestError());
  tell(params.callBackFailFn);
}

export function* askAboutVideo({ params }: Start<AskShortVideo>) {
  const { videoId, updateFavorite, isCancel } = params;
  tell(params.callBackIsRequestingFn);
  const { body } = yield* ask<MainlandShopResult<ShortVideoInfo | undefined>>(() =>
    updateFavorite ? FavoriteVideo(videoId, isCancel) : GetShortVideoInfo(videoId),
  );
  if (body?.ResultState) tell(params.callBackSuccessFn, body.ResultData);
  else tell(params.callBackFailFn);
}
