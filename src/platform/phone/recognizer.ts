import type { BDSpeechRecognizerModule } from '../nativeModules/types';
import { phone, phoneSetting } from './phone';

const PHRASE_MS = 800;

let run: ReturnType<typeof setInterval> | undefined;

const emitStatus = (WorkStatus: string) =>
  setTimeout(() => phone.send('onRecognizerWorkStatusChanged', { WorkStatus }));

const listen = () => {
  clearInterval(run);
  emitStatus('StartWorkIng');
  const said = phoneSetting('speech');
  const phrases = typeof said === 'string' ? [] : [...said];
  run = setInterval(() => {
    if (typeof said === 'string') {
      clearInterval(run);
      phone.send('onRecognizerError', said);
      return;
    }
    const phrase = phrases.shift();
    if (!phrase) return;
    phone.send('onRecognizerFlushData', { results_recognition: [phrase.slice(0, 1)] });
    phone.send('onRecognizerResult', { results_recognition: [phrase] });
  }, PHRASE_MS);
};

const stop = (status: string) => {
  clearInterval(run);
  emitStatus(status);
};

/** Recognises the phrases of the setting `speech`, one after the other. */
export const recognizer: BDSpeechRecognizerModule = {
  init() {},
  voiceRecogButtonPress: listen,
  voiceRecogButtonPressLongSpeech: listen,
  finishButtonPressed: () => stop('LongSpeechEnd'),
  cancelButtonPressed: () => stop('Cancel'),
};
