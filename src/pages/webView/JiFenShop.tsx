import { useEffect } from 'react';
import { View } from 'react-native';
import { UrlUtil } from '@/config/UrlUtil';
import type { RootNavigation } from '@/navigation/rootParams';
import { statusBar } from '@/platform/statusBar';
import WebViewContainer from '@/webContainer/WebViewContainer';
import { aroundTab } from './aroundTab';
import { webPageStyles } from './webPageStyles';

/** What members get beyond the shop. Always the page of a tab. */
export default function JiFenShop({
  navigation,
  screenProps,
}: {
  navigation: RootNavigation;
  screenProps?: unknown;
}) {
  useEffect(() => navigation.addListener('focus', () => statusBar.setContent('dark-content')), [navigation]);
  return (
    <View style={webPageStyles.page}>
      <WebViewContainer
        {...aroundTab(navigation, screenProps)}
        customUrl={`${UrlUtil.getAppBaseUrl()}/recommend/8`}
        title="会员福利"
      />
    </View>
  );
}
