import { CameraView } from 'expo-camera';
import { type Ref, useImperativeHandle, useRef, useState } from 'react';
import { View } from 'react-native';
import { useCameraAccess } from '../cameraAccess';
import { osIsIos } from '../os';
import { codeEvent, type ScannerViewHandle, type ScannerViewProps } from './types';

export const ScannerView = ({
  ref,
  kinds,
  detectorKinds,
  active,
  torch = false,
  zoom = 0,
  facing = 'back',
  permissionTexts,
  style,
  onCode,
  onStateChange,
}: ScannerViewProps & { ref?: Ref<ScannerViewHandle> }) => {
  const camera = useRef<CameraView>(null);
  const mayUseCamera = useCameraAccess(permissionTexts, () => onStateChange?.('refused')) && active;
  const [isPaused, setIsPaused] = useState(false);

  useImperativeHandle(
    ref,
    () => ({
      pausePreview() {
        setIsPaused(true);
        camera.current?.pausePreview().catch(ignoreRemovedView);
      },
      resumePreview() {
        setIsPaused(false);
        camera.current?.resumePreview().catch(ignoreRemovedView);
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
      zoom={osIsIos ? iosZoom(zoom) : zoom}
      barcodeScannerSettings={{ barcodeTypes: [...new Set([...kinds, ...detectorKinds])] }}
      onBarcodeScanned={
        isPaused
          ? undefined
          : code => {
              // Android's `data` is the code's display text, which may leave parts out.
              const event = codeEvent(
                { data: code.raw || code.data, type: code.type },
                { kinds, detectorKinds },
              );
              if (event) onCode(event);
            }
      }
      onCameraReady={() => onStateChange?.('ready')}
      onMountError={() => onStateChange?.('no camera')}
    />
  );
};

/**
 * The library's scale is exponential on iPhones: 0.01 would be 1.05x. Here it is about 2x, as its button says. 1x must
 * not become 0, which the library doesn't set: the camera could then start with its 0.5x lens.
 */
const iosZoom = (zoom: number) => (zoom > 0.005 ? Math.log(200 * zoom) / Math.log(100) : zoom);

/** The calls reach the native view later, and fail when it has unmounted meanwhile. */
const ignoreRemovedView = () => {};
