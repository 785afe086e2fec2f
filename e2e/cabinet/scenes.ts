import type { VirCabinetParams } from '@/appModules/vir_wineCabinet/params';
import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { RootParams } from '@/navigation/rootParams';
import { type Scene, type Scenes, stackScenes } from '../scenes/scene';
import cabinets from './scenes/cabinets';
import general, { openGeneralCabinet, withoutLayers } from './scenes/general';
import intake from './scenes/intake';
import noScreen from './scenes/noScreen';
import smartLabels from './scenes/smartLabels';
import tabs from './scenes/tabs';
import wines from './scenes/wines';

export const cabinetContainers = {
  WineCabinetContain: { who: '13800138002' },
  VirWineCabinetContain: { who: '13800138002', before: openGeneralCabinet, allow: withoutLayers },
} satisfies Scenes<RootParams>;

export const cabinetScenes: Scene[] = [
  ...stackScenes<CabinetParams>({ inside: ['WineCabinetContain'], who: '13800138002' })({
    'cabinet/cabinets': cabinets,
    'cabinet/tabs': tabs,
    'cabinet/wines': wines,
    'cabinet/intake': intake,
    'cabinet/smartLabels': smartLabels,
    'cabinet/noScreen': noScreen,
  }),
  ...stackScenes<VirCabinetParams>({ inside: ['VirWineCabinetContain'], who: '13800138002' })({
    'cabinet/general': general,
  }),
];
