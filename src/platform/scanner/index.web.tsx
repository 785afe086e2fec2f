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
import { isGranted, requestPermission } from '../phone/permissions';
import { onPhone } from '../phone/phone';
import { codeEvent, type ScannerViewHandle, type ScannerViewProps } from './types';

const readEveryMs = 150;

export const ScannerView = ({
  ref,
  kinds,
  detectorKinds,
  torch = false,
  zoom = 0,
  facing = 'back',
  style,
  onCode,
  onStateChange,
  onError,
}: ScannerViewProps & { ref?: Ref<ScannerViewHandle> }) => {
  const preview = useRef<HTMLVideoElement>(null);
  const [camera, setCamera] = useState<MediaStream>();
  const [mayUseCamera, setMayUseCamera] = useState(false);
  const [isPaused, setIsPaused] = useState(false);

  const tell = useEffectEvent((code: { data: string; type: string }) => {
    const event = codeEvent(code, { kinds, detectorKinds });
    if (event && !isPaused) onCode(event);
  });
  const tellState = useEffectEvent<NonNullable<typeof onStateChange>>(state => onStateChange?.(state));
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

  useEffect(() => onPhone('scan', tell).remove, []);

  useEffect(() => {
    requestPermission('camera').then(answer => {
      if (answer === 'granted') setMayUseCamera(true);
      else tellState('refused');
    });
    // The user may allow it later, in the phone's settings.
    return onPhone('fact', () => setMayUseCamera(isGranted('camera'))).remove;
  }, []);

  useEffect(() => {
    if (!mayUseCamera) return;
    const opening = openCamera(facing);
    opening.then(setCamera, (error: DOMException) =>
      tellState(error.name === 'NotAllowedError' ? 'refused' : 'no camera'),
    );
    return () => {
      setCamera(undefined);
      opening.then(stop, () => {});
    };
  }, [mayUseCamera, facing]);

  useEffect(() => {
    preview.current!.srcObject = camera ?? null;
    if (camera) tellState('ready');
  }, [camera]);

  useEffect(() => {
    const [track] = camera?.getVideoTracks() ?? [];
    if (track) adjust(track, torch, zoom);
  }, [camera, torch, zoom]);

  useEffect(() => {
    if (!camera || isPaused) return;
    const video = preview.current!;
    let isReading = true;
    const readAll = async () => {
      const read = await createCameraReader();
      while (isReading) {
        // Before its first picture the camera has nothing to read.
        for (const code of await read(video).catch(() => [])) if (isReading) tell(code);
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
    codes.forEach(tell);
    if (codes.length === 0) (await import('../phone/box')).showNotice('图片中没有二维码或条码', 2000);
  };

  return (
    <>
      <View style={[{ flex: 1 }, style]}>
        <video ref={preview} muted playsInline style={previewStyle} />
      </View>
      {/* Many computers have no camera. The button lies beside the view, or the screen's mask would cover it. */}
      <label style={pictureButtonStyle}>
        {/* biome-ignore lint/correctness/noReactNativeRawText: this is an element of the browser's own. */}
        选择图片
        <input type="file" accept="image/*" hidden onChange={event => readPicture(event).catch(onError)} />
      </label>
    </>
  );
};

const openCamera = async (facing: 'back' | 'front') =>
  navigator.mediaDevices.getUserMedia({ video: { facingMode: facing === 'front' ? 'user' : 'environment' } });

const stop = (camera: MediaStream) => {
  for (const track of camera.getTracks()) track.stop();
};

/** Not every camera has a light or a zoom lens, and the types know of neither. */
const adjust = (track: MediaStreamTrack, torch: boolean, zoom: number) => {
  const able = track.getCapabilities() as { torch?: boolean; zoom?: { min: number; max: number } };
  const settings = {
    ...(able.torch && { torch }),
    ...(able.zoom && { zoom: able.zoom.min + (able.zoom.max - able.zoom.min) * zoom }),
  };
  track.applyConstraints({ advanced: [settings as MediaTrackConstraintSet] }).catch(() => {});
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
