import {
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { Image, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { PageContext } from '@/components/screen/PageContext';
import { Button } from '@/components/ui/Button';
import { LoadingSpinner } from '@/components/ui/LoadingSpinner';
import { Slider } from '@/components/ui/Slider';
import { Text } from '@/components/ui/Text';
import { TextButton } from '@/components/ui/TextButton';
import playPicture from '@/img/cloud-play.png';
import pausePicture from '@/img/cloud-suspend.png';
import type { PlayerStatus } from '@/navigation/rootParams';
import { VideoView } from '@/platform/video';
import type { VideoViewHandle } from '@/platform/video/types';
import { Colors } from '@/theme/colors';
import { formatMediaTime } from './formatMediaTime';

type Position = Pick<PlayerStatus, 'slideValue' | 'currentTime'>;

export interface PlaybackHandle {
  /** Toggles play and pause. */
  play(): void;
  stopPlay(): void;
  /** Calls back once the video is paused. */
  stopPlayCallFn(done: () => void): void;
  /** Only after the end. */
  playAgain(): void;
  getPlayerStatusData(): PlayerStatus;
  /** Seeks without changing the paused state. */
  setPlayerStatusData(position: Position): void;
  /** Hides or shows the controls. */
  hideOtherView(hidden: boolean): void;
}

export interface PlaybackProps extends Partial<Position> {
  ref?: Ref<PlaybackHandle>;
  videoSrc: string;
  /** Starts paused. */
  paused?: boolean;
  onPlayingChange?: (isPlaying: boolean) => void;
  playEndCallBackFn?: () => void;
  /** Called when the controls hide or show. */
  parentHideOtherView?: (hidden: boolean) => void;
}

interface Look {
  /** The play button lies in the middle of this width, or else of the whole box. */
  buttonArea?: number;
  buttonSize: number;
  barHeight: number;
  barStyle?: StyleProp<ViewStyle>;
  /** At the end of the tool bar. */
  barButtons: (player: PlaybackHandle) => ReactNode;
  style?: StyleProp<ViewStyle>;
  videoStyle?: StyleProp<ViewStyle>;
}

const HIDE_AFTER = 5000;

/** A video under its controls, which hide a while after it starts to play. */
export const Playback = ({ ref, videoSrc, buttonSize, barHeight, ...props }: PlaybackProps & Look) => {
  const video = useRef<VideoViewHandle>(null);
  const [position, setPosition] = useState<Position>({
    slideValue: props.slideValue || 0,
    currentTime: props.currentTime || 0,
  });
  const [duration, setDuration] = useState<number>();
  const [hasFailed, setHasFailed] = useState(false);
  /** Increment to load the video again. */
  const [videoKey, setVideoKey] = useState(0);
  const [paused, setPaused] = useState(props.paused === true);
  const [palyEnd, setPalyEnd] = useState(false);
  const [isDragged, setIsDragged] = useState(false);
  const [isHidden, hideOtherView] = useState(false);

  const hide = (hidden: boolean) => {
    hideOtherView(hidden);
    props.parentHideOtherView?.(hidden);
  };
  const hideByItself = useEffectEvent(() => hide(true));
  const hidesSoon = duration !== undefined && !paused && !palyEnd && !isDragged && !isHidden;
  useEffect(() => {
    if (!hidesSoon) return;
    const timer = setTimeout(hideByItself, HIDE_AFTER);
    return () => clearTimeout(timer);
  }, [hidesSoon]);

  const setPlayerStatusData = ({ slideValue, currentTime }: Position) => {
    setPosition({ slideValue, currentTime });
    setPalyEnd(false);
    video.current?.seek(currentTime);
  };
  const playAgain = () => {
    if (!palyEnd) return;
    setPlayerStatusData({ slideValue: 0, currentTime: 0 });
    setPaused(false);
  };
  const stopPlay = () => {
    if (paused) return;
    setPaused(true);
    hide(false);
  };
  const play = () => {
    if (palyEnd) playAgain();
    else if (paused) setPaused(false);
    else stopPlay();
  };

  const onError = () => {
    setDuration(undefined);
    setHasFailed(true);
    hide(false);
  };
  const reload = () => {
    setHasFailed(false);
    setVideoKey(videoKey + 1);
  };

  const player: PlaybackHandle = {
    play,
    stopPlay,
    stopPlayCallFn(done) {
      stopPlay();
      done();
    },
    playAgain,
    getPlayerStatusData: () => ({ ...position, palyEnd }),
    setPlayerStatusData,
    hideOtherView,
  };
  useImperativeHandle(ref, () => player);

  // A covered page stays mounted, and its video would still be heard.
  const page = useContext(PageContext);
  const onCovered = useEffectEvent(stopPlay);
  useEffect(() => page?.addListener('blur', () => onCovered()), [page]);

  const isPlaying = !paused && !palyEnd;
  const reportPlaying = useEffectEvent((value: boolean) => props.onPlayingChange?.(value));
  useEffect(() => {
    if (!isPlaying) return;
    reportPlaying(true);
    return () => reportPlaying(false);
  }, [isPlaying]);
  return (
    <Pressable style={[styles.box, props.style]} onPress={() => hide(!isHidden)}>
      <VideoView
        key={videoKey}
        ref={video}
        source={videoSrc}
        // Otherwise an ended video restarts when the app returns to the foreground.
        paused={!isPlaying}
        style={props.videoStyle}
        onLoad={loaded => {
          setDuration(loaded.duration);
          if (position.currentTime > 0) video.current?.seek(position.currentTime);
        }}
        onProgress={({ currentTime }) => {
          // Ignore progress until a pending seek or drag has finished.
          if (duration === undefined || isDragged) return;
          // The slider deliberately lags one progress event behind.
          setPosition(before => ({ slideValue: Math.floor(before.currentTime), currentTime }));
        }}
        onEnd={() => {
          props.playEndCallBackFn?.();
          setPalyEnd(true);
          hide(false);
        }}
        onError={onError}
      />
      {duration === undefined && !hasFailed && <LoadingSpinner />}
      {hasFailed && (
        <>
          <View style={[styles.buttonArea, { width: props.buttonArea ?? '100%' }]}>
            <TextButton text="视频加载失败，点击重试" style={styles.failure} onPress={reload} />
          </View>
          <View style={[styles.bar, styles.failedBar, { height: barHeight }]}>
            {props.barButtons(player)}
          </View>
        </>
      )}
      {duration !== undefined && !isHidden && (
        <>
          <View style={[styles.buttonArea, { width: props.buttonArea ?? '100%' }]}>
            <Button label={isPlaying ? '暂停' : '播放'} onPress={play}>
              <Image
                source={isPlaying ? pausePicture : playPicture}
                style={{ width: buttonSize, height: buttonSize }}
              />
            </Button>
          </View>
          <View style={[styles.bar, { height: barHeight }, props.barStyle]}>
            <Text style={styles.time}>{formatMediaTime(Math.floor(position.currentTime))}</Text>
            <Slider
              style={styles.slider}
              value={position.slideValue}
              maximum={duration}
              onDrag={currentTime => {
                setIsDragged(true);
                setPosition(before => ({ ...before, currentTime }));
              }}
              onRelease={to => {
                setIsDragged(false);
                setPlayerStatusData({ slideValue: to, currentTime: to });
              }}
            />
            <Text style={styles.time}>{formatMediaTime(Math.floor(duration))}</Text>
            {props.barButtons(player)}
          </View>
        </>
      )}
    </Pressable>
  );
};

const styles = StyleSheet.create({
  box: { overflow: 'hidden', backgroundColor: Colors.Black },
  buttonArea: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
  bar: { position: 'absolute', left: 15, right: 15, bottom: 0, flexDirection: 'row', alignItems: 'center' },
  failedBar: { justifyContent: 'flex-end' },
  failure: { padding: 15, fontSize: 14, color: Colors.White },
  time: { fontSize: 12, color: Colors.White },
  slider: { flex: 1, marginHorizontal: 5 },
});
