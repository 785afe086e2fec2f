import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import { FailedState } from '@/components/screen/PageStates';
import type { TabPageProps } from '@/components/screen/tabs/BottomTabs';
import type { RootParams } from '@/navigation/rootParams';
import { afterInteractions } from '@/platform/host';
import { reportError } from '@/platform/reportError';
import { CommonStyle } from '@/theme/CommonStyle';
import type { HomePageProps } from './AppHome';
import { HomeEntries } from './HomeEntries';
import { HomeHeader } from './HomeHeader';
import { homeNavigator } from './homeNavigator';

/**
 * The first tab. The header and entries render at once from the stored state; the rest loads after the first
 * frame. It does without `Page`, whose `NavBar` would add to the first load.
 */
export default function Index({ navigation, screenProps }: TabPageProps<RootParams>) {
  const [nav] = useState(() => homeNavigator(screenProps.navigation));
  const [AppHome, setAppHome] = useState<ComponentType<HomePageProps>>();
  const [isFailed, setIsFailed] = useState(false);

  const load = useCallback(() => {
    setIsFailed(false);
    import('./AppHome').then(
      page => setAppHome(() => page.default),
      error => {
        reportError(error);
        setIsFailed(true);
      },
    );
  }, []);
  useEffect(() => afterInteractions(load), [load]);

  return (
    <View style={styles.page}>
      <View style={styles.red}>
        <CustomStatusBar theme={themeSet.WHITE_THEME} />
        <HomeHeader nav={nav} />
      </View>
      {AppHome ? <AppHome navigation={navigation} nav={nav} /> : <HomeEntries nav={nav} />}
      {isFailed && <FailedState onRetry={load} />}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: CommonStyle.bggray },
  red: { backgroundColor: CommonStyle.bgred },
});
