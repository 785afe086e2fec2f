import type { RootParams } from '@/navigation/rootParams';
import type { Scene, Scenes } from '../scenes/scene';

export const cabinetContainers = {
  WineCabinetContain: { who: '13800138002' },
  VirWineCabinetContain: { who: 'member' },
} satisfies Scenes<RootParams>;

/** One `...stackScenes<Routes>({ inside: ['WineCabinetContain'], who })({ 'cabinet/subject': scenes })` for each app. */
export const cabinetScenes: Scene[] = [];
