import { type Ref, useEffect, useImperativeHandle, useRef } from 'react';
import { View } from 'react-native';
import { reach } from '../backend';
import { useIsAppActive, type VideoViewHandle, type VideoViewProps } from './types';

export const VideoView = ({
  ref,
  source,
  paused = false,
  loop,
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
  const video = useRef<HTMLVideoElement>(null);
  const isPlaying = useIsAppActive() && !paused;

  const play = () => {
    const player = video.current!;
    player.muted = muted;
    player.play().catch((error: DOMException) => {
      // Before the first tap a browser only plays silent videos.
      if (error.name !== 'NotAllowedError' || player.muted) return;
      player.muted = true;
      player.play().catch(() => {});
    });
  };

  // biome-ignore lint/correctness/useExhaustiveDependencies: play again when the source or muting changes.
  useEffect(() => {
    if (isPlaying) play();
    else video.current!.pause();
  }, [isPlaying, muted, source]);

  useEffect(() => {
    video.current!.playbackRate = rate;
    video.current!.defaultPlaybackRate = rate;
  }, [rate]);

  useImperativeHandle(ref, () => ({
    seek(seconds) {
      video.current!.currentTime = seconds;
    },
  }));

  return (
    <View style={[{ flex: 1 }, style]}>
      <video
        ref={video}
        src={source && reach(source)}
        loop={loop}
        playsInline
        preload="auto"
        onLoadStart={onLoadStart}
        onLoadedMetadata={() => onLoad?.({ duration: video.current!.duration })}
        onTimeUpdate={() => onProgress?.({ currentTime: video.current!.currentTime })}
        onEnded={onEnd}
        onError={onError}
        style={{ position: 'absolute', width: '100%', height: '100%', objectFit: resizeMode }}
      />
    </View>
  );
};
