import type { Store } from 'redux';
import type { RootState } from '@/app/rootReducer';

let current: Store<RootState>;

export const setCurrentStore = (store: Store<RootState>) => {
  current = store;
};

/** For code outside React, such as navigation. Screens use `connect`, their parts `useAppSelector`. */
export const currentStore = () => current;
