import { createRef } from 'react';
import { View } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { NavBar } from '@/components/screen/bars/NavBar';
import { DeviceEvents } from '@/constants/events';
import type { RootPageProps } from '@/navigation/rootParams';
import { eventBus } from '@/utils/eventBus';
import WebViewContainer, { type WebViewContainer as Container } from '@/webContainer/WebViewContainer';
import { isHKPage, withHKUserName } from './hkUserName';
import { webPageStyles } from './webPageStyles';

/** What the page knows of the Hong Kong shop's login. */
interface HKStore {
  hkRootStore: { UserLoginBaseInfoStore: { loginState: boolean; ResultData: { username?: string } } };
}
const facts = ({ hkRootStore: { UserLoginBaseInfoStore } }: HKStore) => ({
  hkUserName: UserLoginBaseInfoStore.loginState ? UserLoginBaseInfoStore.ResultData.username : undefined,
});
type Props = RootPageProps<'WebViewPage'> & ReturnType<typeof facts>;

/** Any web page, named by the parameters. */
class WebViewPage extends BasePage<Props> {
  private readonly myWebView = createRef<Container>();
  private readonly url = this.urlFor(this.props.hkUserName);
  private events: { remove(): void }[] = [];

  override doSomeThingBeforeDidMount() {
    const pass = (event: 'webViewGetCartNum' | 'loginStateChange', type: string) =>
      eventBus.on(event, () => this.myWebView.current?.callback({ type }));
    this.events = [
      pass(DeviceEvents.webViewGetCartNum, 'getCartNum'),
      pass(DeviceEvents.loginStateChange, 'loginStateChange'),
    ];
  }

  override componentDidUpdate({ hkUserName }: Props) {
    const container = this.myWebView.current;
    if (hkUserName === this.props.hkUserName || !isHKPage(this.props.params.url ?? '')) return;
    if (container && isHKPage(container.getCurrentUrl()))
      container.setWebViewUrl(this.urlFor(this.props.hkUserName));
  }

  override doSomeThingBeforeWillUnmount() {
    for (const event of this.events) event.remove();
  }

  private urlFor(hkUserName?: string) {
    return withHKUserName(this.props.params.url ?? '', hkUserName);
  }

  override render() {
    const { navigation, params } = this.props;
    if (!this.url)
      return (
        <View style={webPageStyles.page}>
          <NavBar
            title="抱歉，加载失败请返回"
            barStyle="dark-content"
            leftPress={() => navigation.goBack()}
          />
        </View>
      );
    return (
      <View style={webPageStyles.pageAboveAll}>
        <WebViewContainer
          ref={this.myWebView}
          navigation={navigation}
          params={params}
          customUrl={this.url}
          title={params.title}
          showNavBar={params.showNavBar}
          statusBarTheme={params.statusBarTheme}
          hideStatusBar={params.hideStatusBar}
          isFirstIndex={params.isFirstIndex}
          webViewNotIntercept={params.webViewNotIntercept}
        />
      </View>
    );
  }
}

export default connect(facts)(WebViewPage);
