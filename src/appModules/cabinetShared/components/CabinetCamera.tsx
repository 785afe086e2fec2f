import { useRef, useState } from 'react';
import { CameraRefused } from '@/components/media/labelCamera/CameraRefused';
import { LabelCamera, type LabelCameraHandle } from '@/components/media/labelCamera/LabelCamera';
import type { Photo } from '@/platform/photoCamera/types';
import type { createDiscernBottomBar } from './createDiscernBottomBar';

interface Props {
  BottomBar: ReturnType<typeof createDiscernBottomBar>;
  /** The last line of the notice that shows without the camera permission. */
  settingsText?: string;
  onCancel: () => void;
  /** Not called once the camera has been closed. */
  onPhoto: (photo: Photo) => void;
}

/** A camera page below its status bar: the viewfinder, "取消" and the shutter. */
export const CabinetCamera = ({ BottomBar, settingsText, onCancel, onPhoto }: Props) => {
  const camera = useRef<LabelCameraHandle>(null);
  const [isTakingPhoto, setIsTakingPhoto] = useState(false);

  const takePhoto = async () => {
    if (isTakingPhoto || camera.current?.dismissHelp()) return;
    setIsTakingPhoto(true);
    const photo = await camera.current?.takePhoto();
    setIsTakingPhoto(false);
    if (photo && camera.current) onPhoto(photo);
  };

  return (
    <>
      <LabelCamera
        ref={camera}
        featureName="拍摄酒款"
        notAuthorizedView={<CameraRefused buttonText={settingsText} />}
      />
      <BottomBar
        buttonLeftVisible
        buttonLeftText="取消"
        onPressButtonLeft={onCancel}
        isTakingPhoto={isTakingPhoto}
        onTakingPhoto={takePhoto}
      />
    </>
  );
};
