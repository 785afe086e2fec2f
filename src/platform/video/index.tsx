import { useEventListener } from 'expo';
import { VideoView as SystemVideoView, useVideoPlayer } from 'expo-video';
import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { reach } from '../backend';
import { useIsAppActive, type VideoViewHandle, type VideoViewProps } from './types';

/** For each player. The short videos have three, and covered pages keep theirs. */
const MOST_BUFFERED = 16 * 1024 * 1024;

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
    // Android's player would hold up to 50 s or 144 MB in the app's heap, which has 256 MB on most phones.
    created.bufferOptions = { maxBufferBytes: MOST_BUFFERED };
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
    // Android's player reports touches in its own coordinates, so a press of what is around it would be cancelled.
    <View pointerEvents="none" style={[{ flex: 1 }, style]}>
      <SystemVideoView
        player={player}
        nativeControls={false}
        allowsVideoFrameAnalysis={false}
        contentFit={resizeMode}
        // Android draws the default surface in the wrong place and size in a pager, which is Jetpack Compose's.
        surfaceType="textureView"
        style={StyleSheet.absoluteFill}
      />
    </View>
  );
};
