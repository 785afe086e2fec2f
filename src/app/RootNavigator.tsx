import { createNavigationContainerRef, NavigationContainer } from '@react-navigation/native';
import { Component } from 'react';
import { StyleSheet, View } from 'react-native';
import { createStack } from '@/components/stack/createStack';
import { onBackButton } from '@/platform/backButton';
import { isBrowser } from '@/platform/os';
import type { StartParams } from '@/utils/navigation/rootParams';
import { routes } from './routes';

export const { Stack, load } = createStack(routes, {
  gestureOff: ['Splash', 'AppMainTabContainer', 'DiscernWinePreview', 'ImageShow', 'jfShopPage'],
  still: ['Splash', 'OneKeyLogin'],
  single: ['HKContain'],
});

const container = createNavigationContainerRef();

/** The one stack of the app. It renders once: a store change never rebuilds the open pages. */
export class RootNavigator extends Component<{ initalNativeParams?: StartParams }> {
  // A phone's navigation closes the top page by itself when no page handles the back button.
  private readonly back = isBrowser ? onBackButton(closeTopPage) : undefined;

  override componentWillUnmount() {
    this.back?.remove();
  }

  override shouldComponentUpdate() {
    return false;
  }

  override render() {
    return (
      <View style={styles.app}>
        <NavigationContainer ref={container} documentTitle={{ enabled: false }}>
          <Stack first="AppMainTabContainer" firstParams={this.props.initalNativeParams} />
        </NavigationContainer>
      </View>
    );
  }
}

const closeTopPage = () => {
  if (!container.canGoBack()) return false;
  container.goBack();
  return true;
};

const styles = StyleSheet.create({ app: { flex: 1 } });
