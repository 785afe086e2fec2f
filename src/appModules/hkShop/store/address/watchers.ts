import { idle } from '@/store/kit/watch';

export const requstAddressListSaga = () => ({ watcher: idle });
export const requstAddNewUserAddressSaga = () => ({ watcher: idle });
export const requstEditUserAddressSaga = () => ({ watcher: idle });
export const requstDeleteUserAddressSaga = () => ({ watcher: idle });
export const requstSetUserDefaultAddressSaga = () => ({ watcher: idle });
