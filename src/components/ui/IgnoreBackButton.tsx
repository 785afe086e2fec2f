import { useContext, useEffect } from 'react';
import { PageContext, useIsFocused } from '@/components/screen/PageContext';
import { onBackButton } from '@/platform/backButton';

/** Swallows the back button while its page is on top, so that the page under an open modal isn't closed. */
export const IgnoreBackButton = () => {
  const isOverlay = !useContext(PageContext);
  const isFocused = useIsFocused();
  useEffect(() => {
    if (!isFocused) return;
    const back = onBackButton(() => true, isOverlay);
    return () => back.remove();
  }, [isFocused, isOverlay]);
  return null;
};
