import {
  useEffect,
  useEffectEvent,
  useImperativeHandle,
  useRef,
  useState,
  useSyncExternalStore,
} from 'react';
import { useCameraAccess } from '../cameraAccess';
import { adjustCamera, closeCamera, openCamera } from '../cameraAccess/stream.web';
import { onPhone, phoneSetting } from '../phone/phone';
import { sampleAddress } from '../phone/sampleLabels';
import { encodeJpeg, loadImage, sizeOf } from '../photoCompression/canvas.web';
import { chooseFile } from '../photoPicker/chooseFile.web';
import type { PhotoCameraProps } from './types';

const onSettingChange = (listener: () => void) => onPhone('settingChange', listener).remove;

/** The computer's camera. Without one it shows a sample label or a chosen file. */
export const PhotoCamera = ({ ref, active, torch, permissionTexts, onStateChange }: PhotoCameraProps) => {
  const video = useRef<HTMLVideoElement>(null);
  const [stream, setStream] = useState<MediaStream>();
  const [hasNoCamera, setHasNoCamera] = useState(false);
  // A chosen file stays until another sample is selected.
  const [file, setFile] = useState<{ uri: string; lens: string }>();
  const lens = useSyncExternalStore(onSettingChange, () => phoneSetting('lens'));
  const mayUseCamera = useCameraAccess(permissionTexts, () => onStateChange('refused'));
  const isSimulated = hasNoCamera || lens !== 'camera';
  const isFile = file?.lens === lens;
  const still = mayUseCamera && isSimulated ? (isFile ? file.uri : sampleAddress(lens)) : undefined;

  const report = useEffectEvent(onStateChange);

  useEffect(() => {
    if (!mayUseCamera || !active || isSimulated) return;
    const opening = openCamera('back');
    opening.then(setStream, (error: DOMException) =>
      error.name === 'NotAllowedError' ? report('refused') : setHasNoCamera(true),
    );
    return () => {
      setStream(undefined);
      opening.then(closeCamera, () => {});
    };
  }, [mayUseCamera, active, isSimulated]);

  useEffect(() => {
    if (video.current) video.current.srcObject = stream ?? null;
    if (stream || still) report('ready');
  }, [stream, still]);

  useEffect(() => {
    if (stream) adjustCamera(stream, torch, 0);
  }, [stream, torch]);

  useImperativeHandle(ref, () => ({
    isReady: () => !!still || (!!stream && !!video.current?.videoWidth),
    async takePicture({ quality }) {
      if (lens === 'broken') throw new Error('The camera failed');
      const source = still ? await loadImage(still) : video.current!;
      const size = sizeOf(source);
      return { uri: URL.createObjectURL(await encodeJpeg(source, size, quality)), ...size };
    },
  }));

  if (!still) return <video ref={video} autoPlay muted playsInline style={previewStyle} />;
  return (
    <>
      {!isFile && <div style={backdropStyle} />}
      <img src={still} alt="镜头前的画面" style={isFile ? previewStyle : sampleStyle} />
      <button
        type="button"
        style={fileButtonStyle}
        onClick={() => chooseFile().then(uri => uri && setFile({ uri, lens }))}
      >
        {/* biome-ignore lint/correctness/noReactNativeRawText: this is a DOM element. */}
        选择图片
      </button>
    </>
  );
};

const previewStyle = { position: 'absolute', width: '100%', height: '100%', objectFit: 'cover' } as const;

/** A sample's label lies low on its bottle; this brings it to the middle of the frame. */
const sampleStyle = {
  ...previewStyle,
  transform: 'translateY(-12%) scale(1.2)',
  transformOrigin: '50% 100%',
};

/** Fills the gap that the raised sample leaves below. */
const backdropStyle = { ...previewStyle, background: '#fff' };

const fileButtonStyle = {
  position: 'absolute',
  top: 12,
  right: 12,
  zIndex: 1,
  padding: '8px 14px',
  border: 0,
  borderRadius: 18,
  background: '#0008',
  color: '#fff',
  font: 'inherit',
  fontSize: 13,
  cursor: 'pointer',
} as const;
