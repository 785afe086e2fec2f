import { Component } from 'react';
import { Provider } from 'react-redux';
import { PersistGate } from 'redux-persist/integration/react';
import type { LaunchOptions } from '@/platform/host.types';
import { osIsAndroid, osIsIos } from '@/platform/os';
import { configureStoreWithV5 } from './configureStoreWithV5';
import { replaceTimers } from './longTimers';
import { RootNavigator } from './RootNavigator';
import { startParamsOfAndroid, startParamsOfIos } from './startParams';

const { store, persistor } = configureStoreWithV5();
if (osIsAndroid) replaceTimers();

/** The root component: the store, then a gate that waits for the stored state, then the pages. */
export class RootV5 extends Component<LaunchOptions> {
  private readonly startParams = osIsIos ? startParamsOfIos(this.props) : startParamsOfAndroid(this.props);

  override render() {
    return (
      <Provider store={store}>
        <PersistGate persistor={persistor}>
          <RootNavigator initalNativeParams={this.startParams} />
        </PersistGate>
      </Provider>
    );
  }
}
