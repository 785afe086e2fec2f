import type { SubAppWatcher } from '@/store/kit/watch';

export const virWineCabinetWatchers: SubAppWatcher<'vir_wineCabinet'>[] = [];
