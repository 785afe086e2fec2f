import { Animated } from 'react-native';

const PATIENCE = 5000;
const LAST_STRETCH = 200;
const BEFORE_CLEARING = 300;

/**
 * How far a load seems to be, from 0 to 1. Pages don't tell, so it runs ahead and waits for their end; one
 * that never ends counts as loaded after a while.
 */
export class LoadProgress {
  readonly value = new Animated.Value(0.03);
  /** The newest load is over, one way or another. */
  isLoadingFinished = false;
  private phase: 'idle' | 'loading' | 'ending' = 'idle';
  private phaseTimer?: ReturnType<typeof setTimeout>;
  private clearingTimer?: ReturnType<typeof setTimeout>;

  /** `onFinished` is told of each load that is over. */
  constructor(private readonly onFinished: () => void) {}

  start = () => {
    this.isLoadingFinished = false;
    if (this.phase === 'loading') return;
    if (this.phase === 'ending') this.onFinished();
    this.phase = 'loading';
    this.stopTimers();
    this.value.setValue(0.03);
    this.moveTo(0.7, 2000);
    this.phaseTimer = setTimeout(this.end, PATIENCE);
  };

  end = () => {
    if (this.phase !== 'loading') return;
    this.phase = 'ending';
    clearTimeout(this.phaseTimer);
    this.moveTo(1, LAST_STRETCH);
    this.phaseTimer = setTimeout(this.finish, LAST_STRETCH);
  };

  /** At once: the load has failed, or its last stretch is over. */
  finish = () => {
    this.phase = 'idle';
    clearTimeout(this.phaseTimer);
    this.isLoadingFinished = true;
    this.onFinished();
    this.clear();
  };

  clear = () => {
    clearTimeout(this.clearingTimer);
    this.clearingTimer = setTimeout(() => this.value.setValue(0), BEFORE_CLEARING);
  };

  stopTimers = () => {
    clearTimeout(this.phaseTimer);
    clearTimeout(this.clearingTimer);
  };

  private moveTo(toValue: number, duration: number) {
    Animated.timing(this.value, { toValue, duration, useNativeDriver: false }).start();
  }
}
