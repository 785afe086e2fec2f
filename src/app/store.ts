import { setCurrentStore } from '@/store/currentStore';
import { configureStoreWithV5 } from './configureStoreWithV5';

/** The app's store, for the modules of this folder; others use `currentStore()`. */
export const { store, persistor } = configureStoreWithV5();
setCurrentStore(store);
