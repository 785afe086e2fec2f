import { cameraGate, type MicrophoneResult, microphoneGate } from '@/utils/device/permissionGates';
import type { ClickTrace } from './NavigationUtil';
import type { PageNavigator } from './pageNavigator';

const withoutSlide = { transitionSpec: { duration: 0 } };

export const openWineRecognition = async (nav: PageNavigator, trace?: ClickTrace) => {
  await cameraGate();
  nav.navigate('DiscernWineHome', withoutSlide, trace);
};

export const openScanner = async (nav: PageNavigator, trace?: ClickTrace) => {
  await cameraGate();
  nav.navigate('ScanningPage', withoutSlide, trace);
};

const voiceTraces: Record<MicrophoneResult, string> = {
  alreadyGranted: '语音识别',
  granted: '语音识别/requestPermissionSuccess',
  denied: '没有开启麦克风/requestPermissionFail',
  failed: '没有开启麦克风/checkPermissionCatch',
};

/** Reports the tap, and calls `openSheet` when the microphone may be used. */
export const openVoiceSearch = async (nav: PageNavigator, openSheet: () => void) => {
  const { isGranted, result } = await microphoneGate();
  nav.track({ remark: '点击语音识别', traceRoute: `openVoiceRecognizer/${voiceTraces[result]}` });
  if (isGranted) openSheet();
};
