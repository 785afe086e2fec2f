import { useEffect, useRef, useState } from 'react';
import { Image, StyleSheet, useWindowDimensions, View } from 'react-native';
import { SpeechRun } from '@/components/media/voiceSearch/SpeechRun';
import { useIsFocused } from '@/components/screen/PageContext';
import { Button } from '@/components/ui/Button';
import { Iconfont } from '@/components/ui/Iconfont';
import { keepFocus } from '@/components/ui/keepFocus';
import { Text } from '@/components/ui/Text';
import { Toast, type ToastHandle } from '@/components/ui/Toast';
import volumeChange from '@/img/volumeChange.gif';
import { CommonStyle } from '@/theme/CommonStyle';
import { Colors } from '@/theme/colors';
import { microphoneGate } from '@/utils/device/permissionGates';

interface Props {
  /** The bar shows above the keyboard. */
  isTyping: boolean;
  onText: (text: string) => void;
}

type Mode = 'tap' | 'hold';

/** Leaves the joined text on screen for a moment. */
const HOLD_SEARCH_DELAY_MS = 200;

/** The voice bar and the listening overlay. A tap searches the first thing said; a hold, all that is said. */
export const VoiceInput = ({ isTyping, onText }: Props) => {
  const { width, height } = useWindowDimensions();
  const [listening, setListening] = useState<Mode>();
  const [transcript, setTranscript] = useState('');
  const toast = useRef<ToastHandle>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const requested = useRef<Mode>(undefined);
  const latestOnText = useRef(onText);
  latestOnText.current = onText;

  const [run] = useState(() => {
    let isLong = false;
    const search = (text: string) => {
      setListening(undefined);
      latestOnText.current(text);
    };
    return new SpeechRun({
      onListening: isHeld => {
        isLong = isHeld;
        setTranscript('');
        setListening(isHeld ? 'hold' : 'tap');
      },
      onPartialText: setTranscript,
      onText: text => {
        if (isLong) timer.current = setTimeout(() => search(text), HOLD_SEARCH_DELAY_MS);
        else search(text);
      },
      onNoResult: code => {
        setListening(undefined);
        toast.current?.show(code === undefined ? '未检测到声音' : `未检测到声音，errorCode=${code}`);
      },
    });
  });
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    return () => {
      requested.current = undefined;
      clearTimeout(timer.current);
      run.cancel();
      setListening(undefined);
    };
  }, [run, isFocused]);

  const start = async (mode: Mode) => {
    requested.current = mode;
    const { isGranted } = await microphoneGate();
    // A hold that ended during the permission dialog would never be released.
    if (isGranted && requested.current === mode) run.start(mode === 'hold');
  };
  const release = () => {
    if (requested.current === 'hold') requested.current = undefined;
    if (run.isLong) run.finish();
  };
  const onRecordCancel = () => {
    clearTimeout(timer.current);
    run.cancel();
    setListening(undefined);
  };

  const showsStop = listening === 'tap';
  return (
    <>
      {listening && (
        <Button
          label="取消录音"
          activeOpacity={1}
          style={[StyleSheet.absoluteFill, styles.mask]}
          onPress={onRecordCancel}
        >
          <View style={[styles.box, { marginTop: 0.2 * height, width: 0.55 * width, height: 0.4 * width }]}>
            <Text numberOfLines={1} style={styles.transcript}>
              {transcript || '正在聆听中'}
            </Text>
            <Image source={volumeChange} style={{ width: 0.2 * width, height: 0.2 * width }} />
            <Text style={styles.hint}>说出你要找的酒款</Text>
          </View>
        </Button>
      )}
      {(isTyping || listening) && (
        // Without the focus in the search box the bar would go in the middle of the tap.
        <View {...keepFocus} style={styles.bar} onTouchCancel={onRecordCancel}>
          <Button
            style={styles.button}
            onPress={() => (showsStop ? run.finish() : start('tap'))}
            onLongPress={showsStop ? undefined : () => start('hold')}
            onPressOut={release}
          >
            <Iconfont name="icon-audio" size={18} color={CommonStyle.white} />
            <Text style={styles.buttonText}>
              {showsStop ? '按一下停止录音' : listening ? '松开 搜索' : '点击 说出你要的酒款'}
            </Text>
          </Button>
        </View>
      )}
      <View pointerEvents="none" style={[styles.toastArea, { height: 0.6 * height }]}>
        <Toast ref={toast} />
      </View>
    </>
  );
};

const styles = StyleSheet.create({
  mask: { alignItems: 'center', backgroundColor: Colors.MASK },
  box: {
    padding: 10,
    borderRadius: 8,
    alignItems: 'center',
    justifyContent: 'space-between',
    backgroundColor: CommonStyle.white,
  },
  transcript: { fontSize: 16 },
  hint: { fontSize: 12, color: CommonStyle.black9 },
  bar: { height: 46, alignItems: 'center', justifyContent: 'center', backgroundColor: CommonStyle.bggray },
  button: {
    width: '70%',
    height: 32,
    gap: 5,
    borderRadius: 16,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: CommonStyle.bgred,
  },
  buttonText: { fontSize: 14, color: CommonStyle.white },
  toastArea: { position: 'absolute', top: 0, left: 0, right: 0 },
});
