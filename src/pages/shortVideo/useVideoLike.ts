import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { useIsFocused } from '@/components/screen/PageContext';
import type { PageNavigator } from '@/navigation/pageNavigator';
import { selectIsLoggedIn, useAppSelector } from '@/store/selectors';
import { shortVideoActions } from '@/store/shortVideo/actions';

const { GetShortVideoInfo_RequestStart } = shortVideoActions;

/** A video's likes. They are requested each time it comes on screen, until they have arrived once. */
export const useVideoLike = (videoId: string, index: number, isCurrent: boolean, nav: PageNavigator) => {
  const dispatch = useDispatch();
  const isFocused = useIsFocused();
  const isLoggedIn = useAppSelector(selectIsLoggedIn);
  const isLoaded = useRef(false);
  const [hasFavor, setHasFavor] = useState(false);
  const [favoriteCount, setFavoriteCount] = useState(0);

  const getShortVideoInfo = useEffectEvent(() => {
    nav.track({ traceRoute: videoId, location: index, remark: '浏览短视频' });
    dispatch(
      GetShortVideoInfo_RequestStart({
        videoId,
        callBackSuccessFn: info => {
          if (!info) return;
          isLoaded.current = true;
          setHasFavor(!!info.IsFavorite);
          setFavoriteCount(Number(info.FavoriteCount) || 0);
        },
      }),
    );
  });
  useEffect(() => {
    if (isCurrent && !isLoaded.current) getShortVideoInfo();
  }, [isCurrent]);

  // A guest who comes back without logging in has liked nothing.
  useEffect(() => {
    if (isFocused && !isLoggedIn) setHasFavor(false);
  }, [isFocused, isLoggedIn]);

  /** Updates optimistically, and reverts when the request fails. */
  const setFavor = (isLiked: boolean) => {
    setHasFavor(isLiked);
    nav.requireLogin(() =>
      dispatch(
        GetShortVideoInfo_RequestStart({
          videoId,
          updateFavorite: true,
          isCancel: !isLiked,
          callBackSuccessFn: () => setFavoriteCount(count => count + (isLiked ? 1 : -1)),
          callBackFailFn: () => setHasFavor(!isLiked),
        }),
      ),
    );
  };

  return { hasFavor, favoriteCount, setFavor };
};
