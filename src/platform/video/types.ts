import { useEffect, useState } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { appState } from '../appState';

export interface VideoViewProps {
  /** May be missing when the page was opened from a link. */
  source?: string;
  paused?: boolean;
  loop?: boolean;
  muted?: boolean;
  /** 1 is the normal speed. */
  rate?: number;
  /** 'contain' shows the whole picture, 'cover' fills the box. */
  resizeMode?: 'contain' | 'cover';
  style?: StyleProp<ViewStyle>;
  onLoadStart?(): void;
  onLoad?(video: { duration: number }): void;
  /** Every 250 ms while the video plays. Times are seconds. */
  onProgress?(progress: { currentTime: number }): void;
  onEnd?(): void;
  onError?(): void;
}

export interface VideoViewHandle {
  seek(seconds: number): void;
}

/** Videos pause while the app isn't in the foreground. */
export const useIsAppActive = (): boolean => {
  const [state, setState] = useState(appState.current);
  useEffect(() => appState.onChange(setState).remove, []);
  return state === 'active';
};
