// The smallest app on these libraries: the benchmark's baseline.
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { AppRegistry, Text, View } from 'react-native';
import { Provider } from 'react-redux';
import { applyMiddleware, combineReducers, legacy_createStore } from 'redux';
import { persistReducer, persistStore } from 'redux-persist';
import { PersistGate } from 'redux-persist/integration/react';
import createSagaMiddleware from 'redux-saga';
import { take } from 'redux-saga/effects';
import { storage } from '@/platform/storage';

const runner = createSagaMiddleware();
const reducer = combineReducers({ page: (slice = { text: '你好' }) => slice });
const store = legacy_createStore(
  persistReducer({ key: 'bare', storage, timeout: 0 }, reducer),
  applyMiddleware(runner),
);
const persistor = persistStore(store);
runner.run(function* wait() {
  yield take('never');
});

const { Navigator, Screen } = createStackNavigator();
const Page = () => (
  <View style={{ flex: 1 }}>
    <Text>{store.getState().page.text}</Text>
  </View>
);

AppRegistry.registerComponent('bare', () => () => (
  <Provider store={store}>
    <PersistGate persistor={persistor}>
      <NavigationContainer>
        <Navigator>
          <Screen name="Page" component={Page} />
        </Navigator>
      </NavigationContainer>
    </PersistGate>
  </Provider>
));
AppRegistry.runApplication('bare', { rootTag: document.getElementById('root') });
