import { View } from 'react-native';
import { Deferred } from '@/components/ui/Deferred';
import { EntryTiles } from './EntryTiles';
import type { HomeNavigator } from './homeNavigator';
import { MenuGrid } from './MenuGrid';
import { TopicBar } from './TopicBar';

interface Props {
  nav: HomeNavigator;
  /** Renders everything in one pass: the entries were already visible, and would flicker. */
  atOnce?: boolean;
}

/** The first screenful below the header. It renders from the stored state, without a request. */
export const HomeEntries = ({ nav, atOnce }: Props) => {
  const rest = (
    <>
      <EntryTiles nav={nav} />
      <MenuGrid nav={nav} />
    </>
  );
  return (
    <View testID="home-content">
      <TopicBar nav={nav} />
      {atOnce ? rest : <Deferred>{rest}</Deferred>}
    </View>
  );
};
