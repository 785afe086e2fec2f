import { useEffect } from 'react';
import type { RootNavigation } from '@/navigation/rootParams';
import { orientation } from '@/platform/orientation';
import { Hepler } from '@/utils/Hepler';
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
  /** The close button was pressed: the player waits to be taken away. */
  callBackFn?: () => void;
  isShowFullScreen?: boolean;
  /** The stack on which the full-screen page opens. */
  customNavigation?: Pick<RootNavigation, 'navigate'>;
}

/** A video within a page. It can go on over the whole screen and comes back where it was left there. */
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
      // Another video begins at its own start.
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
              onPress={() => Hepler.NoDoublePress.onPress(() => openFullScreen(player))}
            />
          )}
        </>
      )}
    />
  );
};
