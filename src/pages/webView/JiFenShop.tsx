import { Page } from '@/components/screen/Page';
import { UrlUtil } from '@/config/UrlUtil';
import type { RootNavigation } from '@/navigation/rootParams';
import { osIsAndroid } from '@/platform/os';
import WebViewContainer from '@/webContainer/WebViewContainer';
import { aroundTab } from './aroundTab';

/** The member benefits page; only ever shown in a tab. */
export default function JiFenShop({
  navigation,
  screenProps,
}: {
  navigation: RootNavigation;
  screenProps?: unknown;
}) {
  return (
    <Page bar={null} avoidKeyboard={osIsAndroid} bottomInset={false}>
      <WebViewContainer
        {...aroundTab(navigation, screenProps)}
        customUrl={`${UrlUtil.getAppBaseUrl()}/recommend/8`}
        title="会员福利"
      />
    </Page>
  );
}
