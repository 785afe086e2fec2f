import type { Chunks } from '@/components/screen/createStack';
import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { CabinetParams } from './params';

const notBuilt = () => import('@/pages/notBuilt/NotBuiltPage');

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
  WineDiscernIndex: notBuilt,
  TakingPhotoForDiscern: notBuilt,
  DiscernPhotoPreview: notBuilt,
  DiscernResultList: notBuilt,
  AllWinesOfSameChateau: notBuilt,
  WineDiscernError: notBuilt,
  SubmitWineInfo: notBuilt,
  DiscernFinish: notBuilt,

  // Smart labels
  AddWineScanPage: notBuilt,
  BindWineTipPage: notBuilt,
  HistoryBindRecord: notBuilt,
  SearchWine: notBuilt,
  BindFinish: notBuilt,

  // The cabinet without a screen
  SelectCabinetLanYaPage: notBuilt,
  SetCabinetWifiPage: notBuilt,
  SelectOtherWifiListPage: notBuilt,
  Cabinet512IndexPage: notBuilt,
  StoreWineIndexPage: notBuilt,
  TakingPhotoForDiscernTipPage: notBuilt,
};
