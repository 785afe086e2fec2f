import type { SubAppWatcher } from '@/store/kit/watch';

export const wineCabinetWatchers: SubAppWatcher<'wineCabinet'>[] = [];
