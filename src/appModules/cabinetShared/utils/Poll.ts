import { appState } from '@/platform/appState';

interface Options {
  intervalMs: number;
  /** One round. The next never starts before its promise has settled. */
  run: () => Promise<unknown>;
  /** The screen's own navigation. */
  navigation: {
    isFocused(): boolean;
    addListener(event: 'focus' | 'blur', listener: () => void): () => void;
  };
}

/**
 * Repeats a request between `start` and `stop`, and pauses while the screen is covered or the app is in the
 * background. Pass it to the screen's `keep`, which removes it on unmount.
 */
export class Poll {
  private isStarted = false;
  private isRunning = false;
  private isRemoved = false;
  private timer?: ReturnType<typeof setTimeout>;
  private unsubscribers: (() => void)[] = [];

  constructor(private readonly options: Options) {}

  /** The first round runs after one interval. Does nothing while started. */
  start = () => {
    if (this.isStarted || this.isRemoved) return;
    this.isStarted = true;
    const { navigation } = this.options;
    const subscription = appState.onChange(this.schedule);
    this.unsubscribers = [
      navigation.addListener('focus', this.schedule),
      navigation.addListener('blur', this.pause),
      () => subscription.remove(),
    ];
    this.schedule();
  };

  stop = () => {
    this.isStarted = false;
    this.pause();
    for (const unsubscribe of this.unsubscribers.splice(0)) unsubscribe();
  };

  /** Stops for good: a late response can't start it again. */
  remove() {
    this.isRemoved = true;
    this.stop();
  }

  private pause = () => clearTimeout(this.timer);

  private schedule = () => {
    this.pause();
    const isVisible = this.options.navigation.isFocused() && appState.current() !== 'background';
    if (this.isStarted && isVisible && !this.isRunning)
      this.timer = setTimeout(this.runRound, this.options.intervalMs);
  };

  private runRound = async () => {
    this.isRunning = true;
    try {
      await this.options.run();
    } catch {
      // A failed round is the screen's to report; the next one may succeed.
    }
    this.isRunning = false;
    this.schedule();
  };
}
