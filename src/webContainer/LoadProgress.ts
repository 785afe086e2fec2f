import { Animated } from 'react-native';

const LOAD_TIMEOUT_MS = 5000;
const END_ANIMATION_MS = 200;
const CLEAR_DELAY_MS = 300;

/**
 * Simulated progress from 0 to 1: it runs ahead and then waits for the load to end. A load that never ends
 * counts as finished after a timeout.
 */
export class LoadProgress {
  readonly value = new Animated.Value(0.03);
  /** The latest load has ended, successfully or not. */
  isLoadingFinished = false;
  private phase: 'idle' | 'loading' | 'ending' = 'idle';
  private phaseTimer?: ReturnType<typeof setTimeout>;
  private clearingTimer?: ReturnType<typeof setTimeout>;

  constructor(private readonly onFinished: () => void) {}

  start = () => {
    this.isLoadingFinished = false;
    if (this.phase === 'loading') return;
    if (this.phase === 'ending') this.onFinished();
    this.phase = 'loading';
    this.stopTimers();
    this.value.setValue(0.03);
    this.moveTo(0.7, 2000);
    this.phaseTimer = setTimeout(this.end, LOAD_TIMEOUT_MS);
  };

  end = () => {
    if (this.phase !== 'loading') return;
    this.phase = 'ending';
    clearTimeout(this.phaseTimer);
    this.moveTo(1, END_ANIMATION_MS);
    this.phaseTimer = setTimeout(this.finish, END_ANIMATION_MS);
  };

  /** Finishes without an animation. */
  finish = () => {
    this.phase = 'idle';
    clearTimeout(this.phaseTimer);
    this.isLoadingFinished = true;
    this.onFinished();
    this.clear();
  };

  clear = () => {
    clearTimeout(this.clearingTimer);
    this.clearingTimer = setTimeout(() => this.value.setValue(0), CLEAR_DELAY_MS);
  };

  stopTimers = () => {
    clearTimeout(this.phaseTimer);
    clearTimeout(this.clearingTimer);
  };

  private moveTo(toValue: number, duration: number) {
    Animated.timing(this.value, { toValue, duration, useNativeDriver: false }).start();
  }
}
