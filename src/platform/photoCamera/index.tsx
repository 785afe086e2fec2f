import { CameraView } from 'expo-camera';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useCameraAccess } from '../cameraAccess';
import type { PhotoCameraProps } from './types';

export const PhotoCamera = ({ ref, active, torch, permissionTexts, onStateChange }: PhotoCameraProps) => {
  const camera = useRef<CameraView>(null);
  const isReady = useRef(false);
  const isOn = useCameraAccess(permissionTexts, () => onStateChange('refused')) && active;

  useEffect(() => {
    if (!isOn) isReady.current = false;
  }, [isOn]);

  useImperativeHandle(ref, () => ({
    isReady: () => isReady.current,
    async takePicture({ quality }) {
      if (!camera.current) throw new Error('The camera is off');
      const { uri, width, height } = await camera.current.takePictureAsync({ quality, shutterSound: false });
      return { uri, width, height };
    },
  }));

  if (!isOn) return null;
  return (
    <CameraView
      ref={camera}
      style={StyleSheet.absoluteFill}
      mute
      facing="back"
      enableTorch={torch}
      onCameraReady={() => {
        isReady.current = true;
        onStateChange('ready');
      }}
      onMountError={() => onStateChange('no camera')}
    />
  );
};
