import { idle } from '@/store/kit/watch';

export const wineDataBaseSaga = () => ({ watcher: idle, watcher_getPlusProductAdInfo: idle });

export const checkYearWineInfoSaga = () => ({ watcher: idle });

export const wineryWinesSaga = () => ({ watcher: idle });
