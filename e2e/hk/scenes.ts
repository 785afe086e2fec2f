import type { RootParams } from '@/navigation/rootParams';
import type { Scene, Scenes } from '../scenes/scene';

export const hkContainer = { HKContain: {} } satisfies Scenes<RootParams>;

/** One `...stackScenes<Routes>({ inside: ['HKContain'] })({ 'hk/subject': scenes })` for each stack of the shop. */
export const hkScenes: Scene[] = [];
