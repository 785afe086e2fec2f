import { useEffect } from 'react';
import type { RootNavigation } from '@/navigation/rootParams';
import { orientation } from '@/platform/orientation';
import { BarButton } from './BarButton';
import { Playback, type PlaybackHandle, type PlaybackProps } from './Playback';

export type VideoPlayerHandle = PlaybackHandle;

interface Props extends PlaybackProps {
  /** Shown by the full-screen page. */
  videoTitle?: string;
  playerHeight: number;
  /** The play button lies in the middle of it; needed when the box is wider or narrower. */
  playerWidth?: number;
  isShowClose?: boolean;
  /** Called by the close button; the owner should unmount the player. */
  callBackFn?: () => void;
  isShowFullScreen?: boolean;
  /** The stack on which the full-screen page opens. */
  customNavigation?: Pick<RootNavigation, 'navigate'>;
}

/** An inline video. It can continue full screen, and resumes at that position afterwards. */
export const VideoPlayer = ({ playerHeight, playerWidth, customNavigation, ...props }: Props) => {
  useEffect(() => orientation.lockToPortrait(), []);

  const close = (player: PlaybackHandle) => {
    player.stopPlay();
    props.callBackFn?.();
  };
  const openFullScreen = (player: PlaybackHandle) => {
    const { slideValue, currentTime } = player.getPlayerStatusData();
    player.stopPlay();
    customNavigation?.navigate('VideoPage', {
      videoSrc: props.videoSrc,
      videoTitle: props.videoTitle,
      slideValue,
      currentTime,
      goBackFn: player.setPlayerStatusData,
    });
  };

  return (
    <Playback
      // The key resets the position for a new video.
      key={props.videoSrc}
      {...props}
      style={{ height: playerHeight }}
      buttonArea={playerWidth}
      buttonSize={50}
      barHeight={30}
      barButtons={player => (
        <>
          {props.isShowClose && (
            <BarButton name="icon-toclosed" label="关闭" size={16} onPress={() => close(player)} />
          )}
          {props.isShowFullScreen && (
            <BarButton
              name="icon-full-screen"
              label="全屏"
              size={18}
              guard="main"
              onPress={() => openFullScreen(player)}
            />
          )}
        </>
      )}
    />
  );
};
