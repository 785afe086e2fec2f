import { useEffect } from 'react';
import { useIsFocused } from '@/components/screen/PageContext';
import { onBackButton } from '@/platform/backButton';

/** Swallows the back button while its page is on top, so that the page under an open modal isn't closed. */
export const IgnoreBackButton = () => {
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const back = onBackButton(() => true);
    return () => back.remove();
  }, [isFocused]);
  return null;
};
