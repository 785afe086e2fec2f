import type { Chunks } from '@/components/screen/createStack';
import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { CabinetParams } from './params';

/** The screen of every route, loaded when it is first opened. */
export const cabinetRoutes: Chunks<CabinetParams, SubAppScreenProps> = {
  // The cabinets and their binding
  BindCabinet: () => import('./pages/cabinets/BindCabinet'),
  CabinetCodeScanPage: () => import('./pages/cabinets/CabinetCodeScanPage'),
  CabinetSortPage: () => import('./pages/cabinets/CabinetSortPage'),
  CabinetWineStatisticsPage: () => import('./pages/statistics/CabinetWineStatisticsPage'),

  // A cabinet with a screen
  IndexTabContain: () => import('./pages/tabs/IndexTabContain'),
  ScanTipPage: () => import('./pages/tabs/ScanTipPage'),
  WineListPage: () => import('./pages/chooseWines/WineListPage'),
  LikeListPage: () => import('./pages/favourites/LikeListPage'),

  // Wine detail, searches and sent lists
  CabinetProductInfo: () => import('./pages/wineDetail/CabinetProductInfo'),
  SearchPage: () => import('./pages/search/SearchPage'),
  SearchWinePage: () => import('./pages/search/SearchWinePage'),
  WineListHistoryPage: () => import('./pages/chooseWines/WineListHistoryPage'),
  WineListHistoryDetailPage: () => import('./pages/chooseWines/WineListHistoryDetailPage'),

  // Intake by photo
  WineDiscernIndex: () => import('./pages/intake/WineDiscernIndex'),
  TakingPhotoForDiscern: () => import('./pages/intake/TakingPhotoForDiscern'),
  DiscernPhotoPreview: () => import('./pages/intake/DiscernPhotoPreview'),
  DiscernResultList: () => import('./pages/intake/DiscernResultList'),
  AllWinesOfSameChateau: () => import('./pages/intake/AllWinesOfSameChateau'),
  WineDiscernError: () => import('./pages/intake/WineDiscernError'),
  SubmitWineInfo: () => import('./pages/intake/SubmitWineInfo'),
  DiscernFinish: () => import('./pages/intake/DiscernFinish'),

  // Smart labels
  AddWineScanPage: () => import('./pages/smartLabel/AddWineScanPage'),
  BindWineTipPage: () => import('./pages/smartLabel/BindWineTipPage'),
  HistoryBindRecord: () => import('./pages/smartLabel/HistoryBindRecord'),
  SearchWine: () => import('./pages/smartLabel/SearchWine'),
  BindFinish: () => import('./pages/smartLabel/BindFinish'),

  // The cabinet without a screen
  SelectCabinetLanYaPage: () => import('./pages/setup/SelectCabinetLanYaPage'),
  SetCabinetWifiPage: () => import('./pages/setup/SetCabinetWifiPage'),
  SelectOtherWifiListPage: () => import('./pages/setup/SelectOtherWifiListPage'),
  Cabinet512IndexPage: () => import('./pages/noScreen/Cabinet512IndexPage'),
  StoreWineIndexPage: () => import('./pages/noScreen/StoreWineIndexPage'),
  TakingPhotoForDiscernTipPage: () => import('./pages/noScreen/TakingPhotoForDiscernTipPage'),
};
