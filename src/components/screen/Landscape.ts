import { useEffect, useEffectEvent } from 'react';
import type { RootNavigation } from '@/navigation/rootParams';
import { orientation } from '@/platform/orientation';

interface Props {
  navigation: RootNavigation;
  onCovered?: () => void;
}

/** Returns to portrait while another page, say one opened by a push, covers a landscape page. */
export const Landscape = ({ navigation, onCovered }: Props) => {
  const standUp = useEffectEvent(() => {
    orientation.lockToPortrait();
    onCovered?.();
  });
  useEffect(() => {
    const ends = [
      navigation.addListener('focus', () => orientation.lockToLandscapeLeft()),
      navigation.addListener('blur', () => standUp()),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [navigation]);
  return null;
};
