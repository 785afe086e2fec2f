import { View } from 'react-native';
import { RightAfter } from '@/components/RightAfter';
import { EntryTiles } from './EntryTiles';
import type { HomeTaps } from './HomeTaps';
import { MenuGrid } from './MenuGrid';
import { TopicBar } from './TopicBar';

/** The first screenful below the header. It needs no answer from a server. */
export const HomeEntries = ({ taps }: { taps: HomeTaps }) => (
  <View testID="home-content">
    <TopicBar taps={taps} />
    <RightAfter>
      <EntryTiles taps={taps} />
      <MenuGrid taps={taps} />
    </RightAfter>
  </View>
);
