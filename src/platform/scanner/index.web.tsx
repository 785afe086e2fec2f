import {
  type ChangeEvent,
  type Ref,
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { View } from 'react-native';
import { useCameraAccess } from '../cameraAccess';
import { adjustCamera, closeCamera, openCamera } from '../cameraAccess/stream.web';
import { onPhone } from '../phone/phone';
import { codeEvent, type ScannerViewHandle, type ScannerViewProps } from './types';

const readEveryMs = 150;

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
  onError,
}: ScannerViewProps & { ref?: Ref<ScannerViewHandle> }) => {
  const preview = useRef<HTMLVideoElement>(null);
  const [camera, setCamera] = useState<MediaStream>();
  const mayUseCamera = useCameraAccess(permissionTexts, () => onStateChange?.('refused')) && active;
  const [isPaused, setIsPaused] = useState(false);

  const emit = useEffectEvent((code: { data: string; type: string }) => {
    const event = codeEvent(code, { kinds, detectorKinds });
    if (event && !isPaused) onCode(event);
  });
  const emitState = useEffectEvent<NonNullable<typeof onStateChange>>(state => onStateChange?.(state));
  const createReader = async () =>
    (await import('./codeReader.web')).createCodeReader([...kinds, ...detectorKinds]);
  const createCameraReader = useEffectEvent(createReader);
  const reportError = useEffectEvent((error: unknown) => onError?.(error));

  useImperativeHandle(
    ref,
    () => ({
      pausePreview: () => setIsPaused(true),
      resumePreview: () => setIsPaused(false),
    }),
    [],
  );

  useEffect(() => onPhone('scan', emit).remove, []);

  useEffect(() => {
    if (!mayUseCamera) return;
    const opening = openCamera(facing);
    opening.then(setCamera, (error: DOMException) =>
      emitState(error.name === 'NotAllowedError' ? 'refused' : 'no camera'),
    );
    return () => {
      setCamera(undefined);
      opening.then(closeCamera, () => {});
    };
  }, [mayUseCamera, facing]);

  useEffect(() => {
    preview.current!.srcObject = camera ?? null;
    if (camera) emitState('ready');
  }, [camera]);

  useEffect(() => {
    if (camera) adjustCamera(camera, torch, zoom);
  }, [camera, torch, zoom]);

  useEffect(() => {
    if (!camera || isPaused) return;
    const video = preview.current!;
    let isReading = true;
    const readAll = async () => {
      const read = await createCameraReader();
      while (isReading) {
        // Before its first picture the camera has nothing to read.
        for (const code of await read(video).catch(() => [])) if (isReading) emit(code);
        await new Promise(resolve => setTimeout(resolve, readEveryMs));
      }
    };
    video.play().catch(() => {});
    readAll().catch(reportError);
    return () => {
      isReading = false;
      video.pause();
    };
  }, [camera, isPaused]);

  const readPicture = async ({ target }: ChangeEvent<HTMLInputElement>) => {
    const [picture] = target.files ?? [];
    if (!picture) return;
    const read = await createReader();
    const codes = await read(picture).catch(() => []);
    codes.forEach(emit);
    if (codes.length === 0) (await import('../phone/box')).showNotice('图片中没有二维码或条码', 2000);
  };

  return (
    <>
      <View style={[{ flex: 1 }, style]}>
        <video ref={preview} muted playsInline style={previewStyle} />
      </View>
      {/* Many computers have no camera. The button lies beside the view, or the screen's mask would cover it. */}
      <label style={pictureButtonStyle}>
        {/* biome-ignore lint/correctness/noReactNativeRawText: this is a DOM element. */}
        选择图片
        <input type="file" accept="image/*" hidden onChange={event => readPicture(event).catch(onError)} />
      </label>
    </>
  );
};

const previewStyle = {
  position: 'absolute',
  width: '100%',
  height: '100%',
  objectFit: 'cover',
  background: '#000',
} as const;

const pictureButtonStyle = {
  position: 'absolute',
  right: 16,
  bottom: 16,
  zIndex: 1,
  padding: '8px 14px',
  borderRadius: 18,
  background: '#0006',
  color: '#fff',
  fontSize: 13,
  cursor: 'pointer',
} as const;
