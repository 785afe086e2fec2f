import type { Chunks } from '@/components/screen/createStack';
import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { VirCabinetParams } from './params';

/** The screen of every route, loaded when it is first opened. */
export const virCabinetRoutes: Chunks<VirCabinetParams, SubAppScreenProps> = {
  GeneralBindCabinet: () => import('./pages/cabinets/GeneralBindCabinet'),
  HomePage: () => import('./pages/home/HomePage'),
  AddGeneralCabinet: () => import('./pages/cabinets/AddGeneralCabinet'),
  CabinetSettings: () => import('./pages/settings/CabinetSettings'),
  CabinetShare: () => import('./pages/settings/CabinetShare'),
  TakingPhotoForDiscern: () => import('./pages/photo/TakingPhotoForDiscern'),
  SubmitWineInfo: () => import('./pages/photo/SubmitWineInfo'),
  CustomWineInfo: () => import('./pages/wine/CustomWineInfo'),
  CabinetProductInfo: () => import('./pages/wine/CabinetProductInfo'),
  SearchPage: () => import('./pages/search/SearchPage'),
};
