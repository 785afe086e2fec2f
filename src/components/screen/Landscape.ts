import { useEffect } from 'react';
import type { RootNavigation } from '@/navigation/rootParams';
import { orientation } from '@/platform/orientation';

interface Props {
  navigation: RootNavigation;
}

/** Returns to portrait while another page, say one opened by a push, covers a landscape page. */
export const Landscape = ({ navigation }: Props) => {
  useEffect(() => {
    const ends = [
      navigation.addListener('focus', () => orientation.lockToLandscapeLeft()),
      navigation.addListener('blur', () => orientation.lockToPortrait()),
    ];
    return () => {
      for (const end of ends) end();
    };
  }, [navigation]);
  return null;
};
