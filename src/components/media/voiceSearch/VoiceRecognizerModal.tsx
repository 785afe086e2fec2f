import { type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { ActivityIndicator, Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { useIsFocused } from '@/components/screen/PageContext';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { ModalBox, type ModalBoxHandle } from '@/components/ui/ModalBox';
import { Text } from '@/components/ui/Text';
import volumeChange from '@/img/volumeChange.gif';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { Params } from '@/navigation/types';
import { screen } from '@/platform/screen';
import { CommonStyle } from '@/theme/CommonStyle';
import { SpeechRun } from './SpeechRun';

export interface VoiceRecognizerModalHandle {
  /** Starts listening at once. The caller must have the microphone permission. */
  open(): void;
}

interface Props {
  ref?: Ref<VoiceRecognizerModalHandle>;
  /** Opens the search page. Not triggered by a tap, so it needs no guard. */
  customNavigate?: CustomNavigate;
  /** The channel to search in. */
  productType: number;
  /** Extra search params; they override the modal's own. */
  defaultParams?: Params;
}

/** `waiting` for the very first run to begin; `ready` when a later one is about to. */
type Phase = 'waiting' | 'ready' | 'listening' | 'failed';

const examples = ['拉菲古堡红葡萄酒', '木桐酒庄红葡萄酒', '凯隆世家庄园红葡萄酒'];

export const VoiceRecognizerModal = ({ ref, customNavigate, productType, defaultParams }: Props) => {
  const window = useWindowDimensions();
  const sheet = useRef<ModalBoxHandle>(null);
  const [phase, setPhase] = useState<Phase>('waiting');
  const [transcript, setTranscript] = useState('');

  const search = (searchText: string) => {
    sheet.current?.close();
    customNavigate?.('Search', {
      productType,
      contentShowViewType: 'searchResultView',
      searchText,
      fromPageType: 'index',
      ...defaultParams,
    });
  };
  const latest = useRef(search);
  latest.current = search;

  const show = (next: Phase | ((last: Phase) => Phase)) => {
    setTranscript('');
    setPhase(next);
  };
  const [run] = useState(
    () =>
      new SpeechRun({
        onListening: () => show('listening'),
        onPartialText: setTranscript,
        onText: text => latest.current(text),
        onNoResult: () => show('failed'),
      }),
  );
  const stop = () => {
    run.cancel();
    show('failed');
  };
  const closed = () => {
    run.cancel();
    show(last => (last === 'waiting' ? last : 'ready'));
  };

  const isFocused = useIsFocused();
  useImperativeHandle(ref, () => ({
    open() {
      if (!isFocused) return;
      sheet.current?.open();
      run.start(false);
    },
  }));
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      run.cancel();
      sheet.current?.close();
    };
  }, [run, isFocused]);

  const isListening = phase === 'listening';
  const line = phase === 'failed' ? '没听清，试试说' : isListening ? transcript || '说出你要找的酒款' : '';
  return (
    <ModalBox
      ref={sheet}
      position="bottom"
      onClosed={closed}
      style={{ height: 0.3 * window.height + screen.bottomInset, paddingBottom: screen.bottomInset }}
    >
      {phase === 'waiting' ? (
        <View style={styles.waiting}>
          <ActivityIndicator size="small" color={CommonStyle.black} />
        </View>
      ) : (
        <>
          <View style={styles.outerBand}>
            <Text numberOfLines={1} style={styles.line}>
              {line}
            </Text>
          </View>
          <View style={styles.middleBand}>
            {phase === 'failed' ? (
              examples.map(example => (
                <Text key={example} style={styles.example}>
                  {example}
                </Text>
              ))
            ) : (
              <Image source={volumeChange} style={{ width: window.width / 4, height: window.width / 4 }} />
            )}
          </View>
          {/* The system may cancel the touch on a held button. */}
          <View style={styles.outerBand} onTouchCancel={() => run.isLong && stop()}>
            {isListening && !run.isLong ? (
              <Button key="stop" style={styles.button} onPress={stop}>
                <Text style={styles.buttonText}>按一下停止录音</Text>
              </Button>
            ) : (
              <Button
                key="record"
                style={styles.button}
                onPress={() => run.start(false)}
                onLongPress={() => run.start(true)}
                onPressOut={() => run.isLong && run.finish()}
              >
                <Iconfont name="icon-audio-hollow" size={20} color={CommonStyle.white} />
                <Text style={styles.buttonText}>{isListening ? '松开 搜索' : '点击 说出你要的酒款'}</Text>
              </Button>
            )}
          </View>
        </>
      )}
    </ModalBox>
  );
};

const band = { alignItems: 'center', justifyContent: 'center' } as const;

const styles = StyleSheet.create({
  waiting: { ...band, flex: 1 },
  outerBand: { ...band, flex: 2 },
  middleBand: { ...band, flex: 3, gap: 10 },
  line: { paddingHorizontal: 5, color: CommonStyle.black, fontSize: 16, textAlign: 'center' },
  example: { fontSize: 12 },
  button: {
    width: '80%',
    height: 35,
    borderRadius: 5,
    flexDirection: 'row',
    gap: 6,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.bgred,
  },
  buttonText: { color: CommonStyle.white, fontSize: 14 },
});
