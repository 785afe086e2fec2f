import { expect, test, vi } from 'vitest';
import { SpeechRun } from './SpeechRun';

const phone = vi.hoisted(() => ({
  listeners: new Map<string, (payload: unknown) => void>(),
  recognizer: {
    init: vi.fn(),
    voiceRecogButtonPress: vi.fn(),
    voiceRecogButtonPressLongSpeech: vi.fn(),
    finishButtonPressed: vi.fn(),
    cancelButtonPressed: vi.fn(),
  },
}));
vi.mock('@/platform/nativeModules', () => ({
  nativeModules: { BDSpeechRecognizerModule: phone.recognizer },
  onNativeEvent: (_: string, event: string, listener: (payload: unknown) => void) => {
    phone.listeners.set(event, listener);
    return { remove: () => phone.listeners.delete(event) };
  },
}));

const send = (event: string, payload: unknown) => phone.listeners.get(`onRecognizer${event}`)?.(payload);
const status = (WorkStatus: string) => ['WorkStatusChanged', { WorkStatus }] as const;
const partly = (...results_recognition: string[]) => ['FlushData', { results_recognition }] as const;
const said = (...results_recognition: string[]) => ['Result', { results_recognition }] as const;
const begun = status('StartWorkIng');

test.each([
  [
    'the first thing said',
    false,
    [begun, partly('拉'), said(''), said('拉菲', '垃圾'), said('古堡')],
    '拉|text 拉菲',
  ],
  [
    'all that was said while the button was held',
    true,
    [begun, said('拉菲'), partly('古'), said('古堡'), status('LongSpeechEnd')],
    '拉菲|拉菲古|拉菲古堡|text 拉菲古堡',
  ],
  ['nothing when nothing was said', true, [begun, status('LongSpeechEnd')], 'nothing'],
  [
    'nothing after an error, also before it listens',
    false,
    [['Error', '2225219'], said('拉菲')],
    'nothing 2225219',
  ],
] as const)('a run brings %s', (_, isLong, events, outcome) => {
  const transcript: string[] = [];
  const run = new SpeechRun({
    onListening: () => {},
    onPartialText: text => transcript.push(text),
    onText: text => transcript.push(`text ${text}`),
    onNoResult: code => transcript.push(['nothing', code].filter(Boolean).join(' ')),
  });
  run.start(isLong);
  for (const [event, payload] of events) send(event, payload);
  expect(transcript.join('|')).toBe(outcome);
  expect(phone.listeners.size).toBe(0);
  expect(phone.recognizer.cancelButtonPressed).toHaveBeenCalled();
});
