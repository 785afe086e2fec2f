import { useEffect, useEffectEvent, useState } from 'react';
import { isGranted, requestPermission } from '../phone/permissions';
import { onPhone } from '../phone/phone';
import type { UseCameraAccess } from './types';

export const useCameraAccess: UseCameraAccess = (_texts, onRefused) => {
  const [mayUseCamera, setMayUseCamera] = useState(false);
  const refuse = useEffectEvent(onRefused);

  useEffect(() => {
    requestPermission('camera').then(
      answer => (answer === 'granted' ? setMayUseCamera(true) : refuse()),
      refuse,
    );
    return onPhone('settingChange', () => setMayUseCamera(isGranted('camera'))).remove;
  }, []);

  return mayUseCamera;
};
