import type { ExpoSpeechRecognitionModule } from 'expo-speech-recognition';
import type { BDSpeechRecognizerModule } from '../types';
import { emitNativeEvent } from './emitNativeEvent';

interface Run {
  /** Set once the recogniser has been started. */
  recognizer?: typeof ExpoSpeechRecognitionModule;
  subscriptions: { remove(): void }[];
}

let current: Run | undefined;

const emitStatus = (WorkStatus: string) => emitNativeEvent('onRecognizerWorkStatusChanged', { WorkStatus });

const cancel = () => {
  const { recognizer, subscriptions = [] } = current ?? {};
  for (const subscription of subscriptions) subscription.remove();
  current = undefined;
  if (!recognizer) return;
  // The library leaves the phone in its recording mode, in which videos are faint.
  const ending = recognizer.addListener('end', () => {
    ending.remove();
    if (!current) recognizer.setCategoryIOS({ category: 'playback', categoryOptions: [], mode: 'default' });
  });
  recognizer.abort();
};

const fail = (code: string) => {
  cancel();
  emitNativeEvent('onRecognizerError', code);
};

const endLongSpeech = () => {
  cancel();
  emitStatus('LongSpeechEnd');
};

const start = async (isLong: boolean) => {
  cancel();
  const run: Run = { subscriptions: [] };
  current = run;
  const { ExpoSpeechRecognitionModule: recognizer } = await import('expo-speech-recognition');
  const { granted } = await recognizer.requestPermissionsAsync();
  if (current !== run) return;
  if (!granted) return fail('not-allowed');

  run.recognizer = recognizer;
  run.subscriptions = [
    recognizer.addListener('start', () => emitStatus('StartWorkIng')),
    recognizer.addListener('result', ({ isFinal, results }) =>
      emitNativeEvent(isFinal ? 'onRecognizerResult' : 'onRecognizerFlushData', {
        results_recognition: results.map(({ transcript }) => transcript),
      }),
    ),
    // The library reports -2 to 10, the app expects 0 to 100.
    recognizer.addListener('volumechange', ({ value }) =>
      emitNativeEvent('onRecognizerMeterLevel', Math.round(Math.max(value, 0) * 10)),
    ),
    // Silence at the end of a long run must not discard what was said before it.
    recognizer.addListener('error', ({ error }) =>
      isLong && error === 'no-speech' ? endLongSpeech() : fail(error),
    ),
    // After a result the caller has cancelled a short run already.
    recognizer.addListener('end', () => (isLong ? endLongSpeech() : fail('no-speech'))),
  ];
  recognizer.start({
    lang: 'zh-CN',
    interimResults: true,
    continuous: isLong,
    volumeChangeEventOptions: { enabled: true },
  });
};

const startOrFail = (isLong: boolean) => void start(isLong).catch(() => fail('service-not-allowed'));

/** The system's own speech recognition, which needs no keys. */
export const speechRecognizer: BDSpeechRecognizerModule = {
  init() {},
  voiceRecogButtonPress: () => startOrFail(false),
  voiceRecogButtonPressLongSpeech: () => startOrFail(true),
  finishButtonPressed: () => (current?.recognizer ? current.recognizer.stop() : endLongSpeech()),
  cancelButtonPressed: cancel,
};
