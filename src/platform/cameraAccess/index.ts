import { Camera } from 'expo-camera';
import { useEffect, useEffectEvent, useState } from 'react';
// biome-ignore lint/correctness/useReactNativePlatformComponents: on iOS it is there, but never called.
import { PermissionsAndroid } from 'react-native';
import { appState } from '../appState';
import { osIsAndroid } from '../os';
import type { PermissionTexts, UseCameraAccess } from './types';

export const useCameraAccess: UseCameraAccess = (texts, onRefused) => {
  const [isGranted, setIsGranted] = useState(false);
  const refuse = useEffectEvent(onRefused);
  const request = useEffectEvent(() => requestCamera(texts));

  useEffect(() => {
    request().then(granted => (granted ? setIsGranted(true) : refuse()), refuse);
    return appState.onChange(async state => {
      if (state === 'active') setIsGranted((await Camera.getCameraPermissionsAsync()).granted);
    }).remove;
  }, []);

  return isGranted;
};

const requestCamera = async (texts: PermissionTexts) => {
  if (!osIsAndroid) return (await Camera.requestCameraPermissionsAsync()).granted;
  const answer = await PermissionsAndroid.request('android.permission.CAMERA', {
    ...texts,
    buttonPositive: '确定',
  });
  return answer === 'granted';
};
