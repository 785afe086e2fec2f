import { useEffect } from 'react';
import { onBackButton } from '@/platform/backButton';

/** While it is there, the back button does nothing: a box that stays open must not lose the page under it. */
export const IgnoreBackButton = () => {
  useEffect(() => {
    const back = onBackButton(() => true);
    return () => back.remove();
  }, []);
  return null;
};
