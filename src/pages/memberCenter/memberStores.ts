/*
 * Gives the member centre typed access to the few store slices it reads, with `useAccount` as a
 * shortcut built on `useMemberStore`.
 */
import { useSelector } from 'react-redux';
import type { AccountIndexStore } from '@/store/accountIndex/reducer';
import type { AppCoreStore } from '@/store/appCore/reducer';
import type { MessageStore } from '@/store/message/reducer';

/** What the member centre reads of the store. */
export interface MemberStores {
  accountIndexStore: AccountIndexStore;
  MessageStore: MessageStore;
  appCoreStore: Pick<AppCoreStore, 'isEnableShanYanSdk'>;
}

/**
 * `withTypes` only sets the type and checks nothing at run time.
 */
export const useMemberStore = useSelector.withTypes<MemberStores>();
export const useAccount = () => useMemberStore(({ accountIndexStore }) => accountIndexStore);
