import { View } from 'react-native';
import { Deferred } from '@/components/ui/Deferred';
import { EntryTiles } from './EntryTiles';
import type { HomeTaps } from './HomeTaps';
import { MenuGrid } from './MenuGrid';
import { TopicBar } from './TopicBar';

interface Props {
  taps: HomeTaps;
  /** They stood here already: a gap in their place would show. */
  atOnce?: boolean;
}

/** The first screenful below the header. It needs no answer from a server. */
export const HomeEntries = ({ taps, atOnce }: Props) => {
  const rest = (
    <>
      <EntryTiles taps={taps} />
      <MenuGrid taps={taps} />
    </>
  );
  return (
    <View testID="home-content">
      <TopicBar taps={taps} />
      {atOnce ? rest : <Deferred>{rest}</Deferred>}
    </View>
  );
};
