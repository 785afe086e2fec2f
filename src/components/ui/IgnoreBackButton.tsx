import { useEffect } from 'react';
import { onBackButton } from '@/platform/backButton';

/** Swallows the back button while mounted, so that the page under an open modal isn't closed. */
export const IgnoreBackButton = () => {
  useEffect(() => {
    const back = onBackButton(() => true);
    return () => back.remove();
  }, []);
  return null;
};
