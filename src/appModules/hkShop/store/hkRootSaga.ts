import { runSubApp } from '@/store/kit/watch';

export const hkRootSaga = () => runSubApp('hkShop', async () => (await import('./hkWatchers')).hkWatchers);
