import { speechService } from '@/config/settings';
import { nativeModules, onNativeEvent } from '@/platform/nativeModules';

interface Listener {
  /** Recording has started. */
  onListening(isLong: boolean): void;
  /** The transcript so far. */
  onPartialText(text: string): void;
  /** Ended with a final text. */
  onText(text: string): void;
  /** Ended without a text; `code` is set for an error. */
  onNoResult(errorCode?: string): void;
}

const MODULE = 'BDSpeechRecognizerModule';

/** One page's session with the speech recogniser. Its events are ignored unless it is running. */
export class SpeechRun {
  isLong = false;
  private joined = '';
  private subscriptions: { remove(): void }[] = [];

  constructor(private readonly listener: Listener) {}

  /** A short run ends with the first thing said, a long one joins all that is said until `finish`. */
  start(isLong: boolean) {
    this.unsubscribe();
    const recognizer = nativeModules[MODULE];
    if (!recognizer) return this.listener.onNoResult();
    this.subscriptions = [
      onNativeEvent(MODULE, 'onRecognizerWorkStatusChanged', ({ WorkStatus }) => this.onStatus(WorkStatus)),
      onNativeEvent(MODULE, 'onRecognizerFlushData', ({ results_recognition }) => {
        if (results_recognition) this.listener.onPartialText(this.joined + (results_recognition[0] ?? ''));
      }),
      onNativeEvent(MODULE, 'onRecognizerResult', ({ results_recognition }) =>
        this.onResult(results_recognition?.[0]),
      ),
      onNativeEvent(MODULE, 'onRecognizerError', code => this.end(() => this.listener.onNoResult(code))),
    ];
    const { appId, apiKey, secretKey } = speechService;
    recognizer.init(appId, apiKey, secretKey);
    this.isLong = isLong;
    if (isLong) recognizer.voiceRecogButtonPressLongSpeech();
    else recognizer.voiceRecogButtonPress();
  }

  /** Stops recording; `onText` follows. */
  finish() {
    nativeModules[MODULE]?.finishButtonPressed();
  }

  /** Cancels without a result. */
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
      this.end(() => (text ? this.listener.onText(text) : this.listener.onNoResult()));
    }
  }

  private onResult(text?: string) {
    if (!text) return;
    if (!this.isLong) return this.end(() => this.listener.onText(text));
    this.joined += text;
    this.listener.onPartialText(this.joined);
  }

  private end(callback: () => void) {
    this.cancel();
    callback();
  }

  private unsubscribe() {
    for (const subscription of this.subscriptions) subscription.remove();
    this.subscriptions = [];
  }
}
