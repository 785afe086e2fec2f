import { Component } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import { currentNavigation, setCurrentNavigation } from '@/navigation/currentNavigation';
import type { LaunchOptions } from '@/platform/host/types';
import { osIsAndroid, osIsIos } from '@/platform/os';
import { UmengPush } from '@/utils/nativeModules/UmengPush';
import { afterConsent } from './afterConsent';
import { lazyModule } from './lazyModule';
import { replaceTimers } from './longTimers';
import { load, RootNavigator } from './RootNavigator';
import { startParamsOfAndroid, startParamsOfIos } from './startParams';
import { persistor, store } from './store';

if (osIsAndroid) replaceTimers();
const firstPage = load('AppMainTabContainer');

const pushMessages = lazyModule(() => import('@/navigation/pushMessages'));

let newest: RootV5 | undefined;

/** The root component: the store, then a gate that waits for the stored state, then the pages. */
export class RootV5 extends Component<LaunchOptions> {
  private readonly startParams = osIsIos ? startParamsOfIos(this.props) : startParamsOfAndroid(this.props);

  constructor(props: LaunchOptions) {
    super(props);
    newest = this;
    // Android may close the app and open it again without reloading the bundle.
    setCurrentNavigation(undefined);
    UmengPush.didOpenMessage(message => {
      // A link that arrives before the tabs have mounted launched the app; the start params already open its page.
      if (currentNavigation()) afterConsent(() => pushMessages(({ onPushOpened }) => onPushOpened(message)));
    });
    UmengPush.didReceiveMessage(message =>
      afterConsent(() => pushMessages(({ onPushReceived }) => onPushReceived(message))),
    );
  }

  override componentWillUnmount() {
    // When the phone's text size changes, for example, Android opens the app anew before it has closed it.
    if (newest === this) UmengPush.clearOpenMessageSubscription();
  }

  override render() {
    return (
      <Provider store={store}>
        <PersistGate persistor={persistor} onBeforeLift={async () => void (await firstPage)}>
          <RootNavigator initalNativeParams={this.startParams} />
        </PersistGate>
      </Provider>
    );
  }
}
