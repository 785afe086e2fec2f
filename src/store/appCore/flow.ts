/*
 * Gives `idle` for each watcher name and adds no handling itself.
 */
import { idle } from '@/store/kit/watch';

export const appUpdateInfo = () => ({ watcher: idle });

export const appCoreInit = () => ({ watcher_AppInitConfig: idle, watcher_SetUMPushDeviceToken: idle });
