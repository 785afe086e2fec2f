import type { Chunks } from '@/components/screen/createStack';
import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { CabinetParams } from './params';

const notBuilt = () => import('@/pages/notBuilt/NotBuiltPage');

/** The screen of every route, loaded when it is first opened. */
export const cabinetRoutes: Chunks<CabinetParams, SubAppScreenProps> = {
  // The cabinets and their binding
  BindCabinet: notBuilt,
  CabinetCodeScanPage: notBuilt,
  CabinetSortPage: notBuilt,
  CabinetWineStatisticsPage: notBuilt,

  // A cabinet with a screen
  IndexTabContain: notBuilt,
  ScanTipPage: notBuilt,
  WineListPage: notBuilt,
  LikeListPage: notBuilt,

  // Wine detail, searches and sent lists
  CabinetProductInfo: notBuilt,
  SearchPage: notBuilt,
  SearchWinePage: notBuilt,
  WineListHistoryPage: notBuilt,
  WineListHistoryDetailPage: notBuilt,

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
