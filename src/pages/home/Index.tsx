import { type ComponentType, useCallback, useEffect, useState } from 'react';
import { StyleSheet, TouchableOpacity, View } from 'react-native';
import { useStore } from 'react-redux';
import { CustomStatusBar } from '@/components/screen/bars/CustomStatusBar';
import { themeSet } from '@/components/screen/bars/themeSet';
import type { TabPageProps } from '@/components/screen/tabs/BottomTabs';
import { Text } from '@/components/ui/Text';
import type { RootParams } from '@/navigation/rootParams';
import { afterInteractions } from '@/platform/host';
import { CommonStyle } from '@/theme/CommonStyle';
import type { HomePageProps } from './AppHome';
import { HomeEntries } from './HomeEntries';
import { HomeHeader } from './HomeHeader';
import { HomeTaps } from './HomeTaps';
import type { HomeStores } from './homeStores';

/**
 * The first tab. Its header and entries are drawn at once, from what the store holds; everything else comes
 * right after them.
 */
export default function Index({ navigation, screenProps }: TabPageProps<RootParams>) {
  const store = useStore<HomeStores>();
  const [taps] = useState(() => new HomeTaps(screenProps.navigation, store));
  const [AppHome, setAppHome] = useState<ComponentType<HomePageProps>>();
  const [isFailed, setIsFailed] = useState(false);

  const load = useCallback(() => {
    setIsFailed(false);
    import('./AppHome').then(
      page => setAppHome(() => page.AppHome),
      error => {
        console.error(error);
        setIsFailed(true);
      },
    );
  }, []);
  // Once the first screen stands: what follows would only delay it.
  useEffect(() => afterInteractions(load), [load]);

  return (
    <View style={styles.page}>
      <View style={styles.red}>
        <CustomStatusBar theme={themeSet.WHITE_THEME} />
        <HomeHeader taps={taps} />
      </View>
      {AppHome ? <AppHome navigation={navigation} taps={taps} /> : <HomeEntries taps={taps} />}
      {isFailed && (
        <TouchableOpacity style={styles.failed} accessibilityRole="button" onPress={load}>
          <Text>加载失败，点击重新加载</Text>
        </TouchableOpacity>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: CommonStyle.bggray },
  red: { backgroundColor: CommonStyle.bgred },
  failed: { padding: 40, alignItems: 'center' },
});
