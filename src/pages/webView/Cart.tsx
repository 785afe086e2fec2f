import { createRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { connect } from 'react-redux';
import { BasePage } from '@/components/screen/BasePage';
import { Page } from '@/components/screen/Page';
import { UrlUtil } from '@/config/UrlUtil';
import { DeviceEvents } from '@/constants/events';
import type { RootPageProps } from '@/navigation/rootParams';
import { osIsAndroid } from '@/platform/os';
import { currentStore } from '@/store/currentStore';
import { selectIsLoggedIn } from '@/store/selectors';
import WebViewContainer, { type WebViewContainer as Container } from '@/webContainer/WebViewContainer';
import { aroundTab } from './aroundTab';

type Props = RootPageProps<'Cart'>;

/** The shop's cart, in a tab or as a page above the others. */
class Cart extends BasePage<Props> {
  private readonly pageKey = `Cart_${Date.now()}`;
  private readonly isNewPage = this.props.params.isNewPage === true;
  private readonly myWebView = createRef<Container>();
  private isFirstOpen = true;

  override doSomeThingBeforeDidMount() {
    this.onFocus(this.handleFocus);
    this.listen(DeviceEvents.cartReload, this.onCartReload);
  }

  private handleFocus = () => {
    if (!this.isFirstOpen && !this.isNewPage) this.reload();
    this.isFirstOpen = false;
  };

  private onCartReload = (event?: { pageKey?: string }) => {
    // The page that changed the cart shows it already.
    if (event?.pageKey !== this.pageKey) this.reload();
  };

  private reload() {
    // Read from the store: after a login the event fires before props would be updated.
    if (selectIsLoggedIn(currentStore().getState())) this.myWebView.current?.reloadCart();
  }

  override render() {
    const { navigation, screenProps } = this.props;
    return (
      <Page
        bar={null}
        avoidKeyboard={osIsAndroid}
        bottomInset={this.isNewPage}
        footer={!this.isNewPage && <View style={styles.aboveTabs} />}
      >
        <WebViewContainer
          ref={this.myWebView}
          {...(this.isNewPage ? { navigation } : aroundTab(navigation, screenProps))}
          customUrl={`${UrlUtil.getAppBaseUrl()}/cart`}
          title="我的购物车"
          pageKey={this.pageKey}
          inCartPage
          isNewCartPage={this.isNewPage}
        />
      </Page>
    );
  }
}

export default connect()(Cart);

const styles = StyleSheet.create({ aboveTabs: { height: 10 } });
