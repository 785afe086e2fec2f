import { createRef } from 'react';
import { View } from 'react-native';
import { useStore } from 'react-redux';
import type { Store } from 'redux';
import { BasePage } from '@/components/screen/BasePage';
import { UrlUtil } from '@/config/UrlUtil';
import { DeviceEvents } from '@/constants/events';
import type { RootPageProps } from '@/navigation/rootParams';
import { statusBar } from '@/platform/statusBar';
import type { AccountIndexStore } from '@/store/accountIndex/reducer';
import { eventBus } from '@/utils/eventBus';
import WebViewContainer, { type WebViewContainer as Container } from '@/webContainer/WebViewContainer';
import { aroundTab } from './aroundTab';
import { webPageStyles } from './webPageStyles';

interface Props extends RootPageProps<'Cart'> {
  store: Store<{ accountIndexStore: AccountIndexStore }>;
}

/** The shop's cart, in a tab or as a page above the others. */
export default function CartPage(props: RootPageProps<'Cart'>) {
  return <Cart {...props} store={useStore<{ accountIndexStore: AccountIndexStore }>()} />;
}

class Cart extends BasePage<Props> {
  private readonly pageKey = `Cart_${Date.now()}`;
  private readonly isNewPage = this.props.params.isNewPage === true;
  private readonly myWebView = createRef<Container>();
  private isFirstOpen = true;
  private subscriptions: (() => void)[] = [];

  override doSomeThingBeforeDidMount() {
    this.subscriptions = [
      this.props.navigation.addListener('focus', this.handleFocus),
      eventBus.on(DeviceEvents.cartReload, this.onCartReload).remove,
    ];
  }

  override doSomeThingBeforeWillUnmount() {
    for (const end of this.subscriptions) end();
  }

  private handleFocus = () => {
    statusBar.setContent('dark-content');
    if (!this.isFirstOpen && !this.isNewPage) this.reload();
    this.isFirstOpen = false;
  };

  private onCartReload = (event?: { pageKey?: string }) => {
    // The page that changed the cart shows it already.
    if (event?.pageKey !== this.pageKey) this.reload();
  };

  private reload() {
    // The page is told of a login before it is drawn with it.
    if (this.props.store.getState().accountIndexStore.LoginState) this.myWebView.current?.reloadCart();
  }

  override render() {
    const { navigation, screenProps } = this.props;
    return (
      <View style={this.isNewPage ? webPageStyles.pageAboveAll : webPageStyles.tab}>
        <WebViewContainer
          ref={this.myWebView}
          {...(this.isNewPage ? { navigation } : aroundTab(navigation, screenProps))}
          customUrl={`${UrlUtil.getAppBaseUrl()}/cart`}
          title="我的购物车"
          pageKey={this.pageKey}
          inCartPage
          isNewCartPage={this.isNewPage}
        />
      </View>
    );
  }
}
