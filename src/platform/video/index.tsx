import { useEventListener } from 'expo';
import { VideoView as SystemVideoView, useVideoPlayer } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { reach } from '../backend';
import { useIsAppActive, type VideoViewHandle, type VideoViewProps } from './types';

export const VideoView = ({
  ref,
  source,
  paused = false,
  loop = false,
  muted = false,
  rate = 1,
  resizeMode = 'contain',
  style,
  onLoadStart,
  onLoad,
  onProgress,
  onEnd,
  onError,
}: VideoViewProps & { ref?: Ref<VideoViewHandle> }) => {
  const player = useVideoPlayer(source ? reach(source) : null, created => {
    created.timeUpdateEventInterval = 0.25;
  });
  const isPlaying = useIsAppActive() && !paused;
  // While a seek is under way the player still reports the old position.
  const position = useRef(0);

  useEffect(() => {
    player.loop = loop;
    player.muted = muted;
    player.playbackRate = rate;
  }, [player, loop, muted, rate]);

  useEffect(() => {
    if (!isPlaying) {
      player.pause();
      return;
    }
    const hasEnded = player.duration > 0 && position.current >= player.duration;
    if (hasEnded) player.currentTime = 0;
    player.play();
  }, [player, isPlaying]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      position.current = seconds;
      player.currentTime = seconds;
    },
  }));

  // biome-ignore lint/correctness/useExhaustiveDependencies: a new player starts a new load.
  useEffect(() => onLoadStart?.(), [player]);
  useEventListener(player, 'sourceLoad', ({ duration }) => onLoad?.({ duration }));
  useEventListener(player, 'timeUpdate', ({ currentTime }) => {
    position.current = currentTime;
    onProgress?.({ currentTime });
  });
  useEventListener(player, 'playToEnd', () => onEnd?.());
  useEventListener(player, 'statusChange', ({ status }) => {
    if (status === 'error') onError?.();
  });

  return (
    <SystemVideoView
      player={player}
      nativeControls={false}
      allowsVideoFrameAnalysis={false}
      contentFit={resizeMode}
      style={[{ flex: 1 }, style]}
    />
  );
};
