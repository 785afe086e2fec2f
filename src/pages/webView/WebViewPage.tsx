import { createRef } from 'react';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { DeviceEvents } from '@/constants/events';
import type { RootPageProps } from '@/navigation/rootParams';
import { osIsAndroid } from '@/platform/os';
import type { RootState } from '@/store/selectors';
import WebViewContainer, { type WebViewContainer as Container } from '@/webContainer/WebViewContainer';
import { isHKPage, withHKUserName } from './hkUserName';

const mapState = ({ hkRootStore: { UserLoginBaseInfoStore } }: RootState) => ({
  hkUserName: UserLoginBaseInfoStore.loginState ? UserLoginBaseInfoStore.ResultData.username : undefined,
});
type Props = RootPageProps<'WebViewPage'> & ReturnType<typeof mapState>;

/** Any web page, named by the parameters. */
class WebViewPage extends BasePage<Props> {
  private readonly myWebView = createRef<Container>();
  private readonly url = this.urlFor(this.props.hkUserName);

  override doSomeThingBeforeDidMount() {
    const post = (type: string) => () => this.myWebView.current?.callback({ type });
    this.listen(DeviceEvents.webViewGetCartNum, post('getCartNum'));
    this.listen(DeviceEvents.loginStateChange, post('loginStateChange'));
  }

  override componentDidUpdate({ hkUserName }: Props) {
    const container = this.myWebView.current;
    if (hkUserName === this.props.hkUserName || !isHKPage(this.url)) return;
    if (container && isHKPage(container.getCurrentUrl()))
      container.setWebViewUrl(this.urlFor(this.props.hkUserName));
  }

  private urlFor(hkUserName?: string) {
    const { url } = this.props.params;
    return withHKUserName(typeof url === 'string' ? url : '', hkUserName);
  }

  override render() {
    const { navigation, params } = this.props;
    if (!this.url) return <Page title="抱歉，加载失败请返回" status="failed" />;
    return (
      <Page bar={null} avoidKeyboard={osIsAndroid}>
        <WebViewContainer
          ref={this.myWebView}
          navigation={navigation}
          params={params}
          customUrl={this.url}
          title={typeof params.title === 'string' ? params.title : undefined}
          showNavBar={params.showNavBar}
          statusBarTheme={params.statusBarTheme}
          hideStatusBar={params.hideStatusBar}
          isFirstIndex={params.isFirstIndex}
          webViewNotIntercept={params.webViewNotIntercept}
        />
      </Page>
    );
  }
}

export default connect(mapState)(WebViewPage);
