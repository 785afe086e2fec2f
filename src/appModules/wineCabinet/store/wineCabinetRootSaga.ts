import { runSubApp } from '@/store/kit/watch';

export const wineCabinetRootSaga = () =>
  runSubApp('wineCabinet', async () => (await import('./wineCabinetWatchers')).wineCabinetWatchers);
