import { setCurrentStore } from '@/store/currentStore';
import { configureStoreWithV5 } from './configureStoreWithV5';

/** The one store of the run. What isn't drawn by a page reads it here, at the moment when it needs a value. */
export const { store, persistor } = configureStoreWithV5();
setCurrentStore(store);
