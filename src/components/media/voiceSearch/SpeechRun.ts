import { speechService } from '@/config/settings';
import { nativeModules, onNativeEvent } from '@/platform/nativeModules';

interface Listener {
  /** The phone listens; in a long run until `finish`. */
  onListening(isLong: boolean): void;
  /** What it has understood so far. */
  onHeard(text: string): void;
  /** The run is over, and this was said. */
  onText(text: string): void;
  /** The run is over without a text; an error has a code. */
  onNothing(errorCode?: string): void;
}

const MODULE = 'BDSpeechRecognizerModule';

/** One page's use of the phone's speech recogniser. Only a running one hears it. */
export class SpeechRun {
  isLong = false;
  private joined = '';
  private subscriptions: { remove(): void }[] = [];

  constructor(private readonly listener: Listener) {}

  /** A short run ends with the first thing said, a long one joins all that is said until `finish`. */
  start(isLong: boolean) {
    this.unsubscribe();
    const recognizer = nativeModules[MODULE];
    if (!recognizer) return this.listener.onNothing();
    this.subscriptions = [
      onNativeEvent(MODULE, 'onRecognizerWorkStatusChanged', ({ WorkStatus }) => this.onStatus(WorkStatus)),
      onNativeEvent(MODULE, 'onRecognizerFlushData', ({ results_recognition }) => {
        if (results_recognition) this.listener.onHeard(this.joined + (results_recognition[0] ?? ''));
      }),
      onNativeEvent(MODULE, 'onRecognizerResult', ({ results_recognition }) =>
        this.onResult(results_recognition?.[0]),
      ),
      onNativeEvent(MODULE, 'onRecognizerError', code => this.end(() => this.listener.onNothing(code))),
    ];
    const { appId, apiKey, secretKey } = speechService;
    recognizer.init(appId, apiKey, secretKey);
    this.isLong = isLong;
    if (isLong) recognizer.voiceRecogButtonPressLongSpeech();
    else recognizer.voiceRecogButtonPress();
  }

  /** Nothing more will be said; the text follows. */
  finish() {
    nativeModules[MODULE]?.finishButtonPressed();
  }

  /** Ends the run without a text. */
  cancel() {
    nativeModules[MODULE]?.cancelButtonPressed();
    this.unsubscribe();
    this.isLong = false;
  }

  private onStatus(status: string) {
    if (status === 'StartWorkIng') {
      this.joined = '';
      this.listener.onListening(this.isLong);
    } else if (status === 'LongSpeechEnd') {
      const text = this.joined;
      this.end(() => (text ? this.listener.onText(text) : this.listener.onNothing()));
    }
  }

  private onResult(text?: string) {
    if (!text) return;
    if (!this.isLong) return this.end(() => this.listener.onText(text));
    this.joined += text;
    this.listener.onHeard(this.joined);
  }

  private end(tell: () => void) {
    this.cancel();
    tell();
  }

  private unsubscribe() {
    for (const subscription of this.subscriptions) subscription.remove();
    this.subscriptions = [];
  }
}
