import { runSubApp } from '@/store/kit/watch';

export const virWineCabinetRootSaga = () =>
  runSubApp('vir_wineCabinet', async () => (await import('./virWineCabinetWatchers')).virWineCabinetWatchers);
