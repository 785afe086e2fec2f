import { Camera, CameraView } from 'expo-camera';
import { type Ref, useEffect, useEffectEvent, useImperativeHandle, useRef, useState } from 'react';
// biome-ignore lint/correctness/useReactNativePlatformComponents: on iOS it is there, but never called.
import { PermissionsAndroid, View } from 'react-native';
import { appState } from '../appState';
import { osIsAndroid } from '../os';
import { codeEvent, type ScannerViewHandle, type ScannerViewProps } from './types';

export const ScannerView = ({
  ref,
  kinds,
  detectorKinds,
  torch = false,
  zoom = 0,
  facing = 'back',
  permissionTexts,
  style,
  onCode,
  onStateChange,
}: ScannerViewProps & { ref?: Ref<ScannerViewHandle> }) => {
  const camera = useRef<CameraView>(null);
  const [mayUseCamera, setMayUseCamera] = useState(false);
  const [isPaused, setIsPaused] = useState(false);

  const tellRefusal = useEffectEvent(() => onStateChange?.('refused'));
  const requestPermission = useEffectEvent(() => requestCamera(permissionTexts));

  useEffect(() => {
    requestPermission().then(isGranted => (isGranted ? setMayUseCamera(true) : tellRefusal()), tellRefusal);
    // The user may allow it later, in the phone's settings.
    return appState.onChange(async state => {
      if (state === 'active') setMayUseCamera((await Camera.getCameraPermissionsAsync()).granted);
    }).remove;
  }, []);

  useImperativeHandle(
    ref,
    () => ({
      pausePreview() {
        setIsPaused(true);
        camera.current?.pausePreview();
      },
      resumePreview() {
        setIsPaused(false);
        camera.current?.resumePreview();
      },
    }),
    [],
  );

  if (!mayUseCamera) return <View style={[{ flex: 1 }, style]} />;
  return (
    <CameraView
      ref={camera}
      style={[{ flex: 1 }, style]}
      mute
      facing={facing}
      enableTorch={torch}
      zoom={zoom}
      barcodeScannerSettings={{ barcodeTypes: [...new Set([...kinds, ...detectorKinds])] }}
      onBarcodeScanned={
        isPaused
          ? undefined
          : code => {
              const event = codeEvent({ data: code.data, type: code.type }, { kinds, detectorKinds });
              if (event) onCode(event);
            }
      }
      onCameraReady={() => onStateChange?.('ready')}
      onMountError={() => onStateChange?.('no camera')}
    />
  );
};

const requestCamera = async ({ title, message }: ScannerViewProps['permissionTexts']) => {
  if (!osIsAndroid) return (await Camera.requestCameraPermissionsAsync()).granted;
  const answer = await PermissionsAndroid.request('android.permission.CAMERA', {
    title,
    message,
    buttonPositive: '确定',
  });
  return answer === 'granted';
};
