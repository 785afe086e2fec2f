import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { PageNavigation, PageProps, Params } from '@/navigation/types';
import type { Id } from '@/store/api/params';
import type { BindType, DeviceModel, TakingPhotoTypes } from './constants/enums';
import type {
  BindCandidateWine,
  ChooseWineRecord,
  CurrentCabinet,
  RecognisedWine,
  WineSummary,
} from './store/api/records';

type None = object;

/** What each page of an intake passes on to the next. */
export interface PhotoIntakeParams {
  bindType?: BindType | null;
  /** The smart label's id; only with `BindType.BARCODE`. */
  rfId?: string | null;
}

/** The cabinet's Bluetooth name is "LB" and its code. The ids are known once it is connected. */
export interface BluetoothData {
  name?: string | null;
  id?: string;
  notifyId?: string;
  writeId?: string;
}

/** What the cabinet has reported over Bluetooth. */
export interface CabinetDeviceData {
  doorState: number;
  temperature: number;
  setTemperature: number;
}

interface WifiSetupParams {
  /** Puts a cabinet that is bound already on another network. */
  isSetCurrentCabinetWifi?: boolean;
  bluetoothData?: BluetoothData;
}

/** The routes of the smart cabinet's stack and what each is opened with. */
export interface CabinetParams {
  BindCabinet: { isPageFocus?: boolean };
  /** The first tab gets all of these; with `pageName` it opens that page above the tabs. */
  IndexTabContain: {
    initialRouteName?: string;
    title?: string | null;
    pageName?: string;
    pageParams?: Params;
  };
  CabinetCodeScanPage: None;
  CabinetProductInfo: Pick<WineSummary, 'productId' | 'type' | 'name' | 'nameEn'> & {
    wineLogo?: string | null;
    deviceModel?: string | null;
  };
  WineListPage: { isNewPage?: boolean };
  SearchPage: { deviceModel?: DeviceModel };
  WineListHistoryPage: None;
  WineListHistoryDetailPage: { item?: ChooseWineRecord };
  WineDiscernIndex: { cabinetCiphertext?: string; cabinetCode?: string; timestamp?: string };
  TakingPhotoForDiscern: PhotoIntakeParams & { takingPhotoType?: TakingPhotoTypes };
  DiscernPhotoPreview: PhotoIntakeParams & { imageUri?: string };
  DiscernResultList: PhotoIntakeParams & { wineList?: RecognisedWine[]; previewImageUri?: string };
  WineDiscernError: PhotoIntakeParams;
  SubmitWineInfo: PhotoIntakeParams & {
    imageUri?: string;
    imageWidth?: number;
    imageHeight?: number;
    isShowSorryTip?: boolean;
  };
  DiscernFinish: { title?: string; description?: string };
  AddWineScanPage: None;
  BindWineTipPage: Pick<PhotoIntakeParams, 'rfId'>;
  HistoryBindRecord: PhotoIntakeParams;
  SearchWine: PhotoIntakeParams;
  BindFinish: { wine?: Partial<BindCandidateWine> & { year?: string } };
  ScanTipPage: None;
  CabinetSortPage: { headerType?: 'WithScreen' | 'WithNoScreen' };
  CabinetWineStatisticsPage: None;
  LikeListPage: { isNewPage?: boolean };
  AllWinesOfSameChateau: PhotoIntakeParams & { wineId?: Id };
  SelectCabinetLanYaPage: WifiSetupParams;
  SetCabinetWifiPage: WifiSetupParams;
  SelectOtherWifiListPage: { callBackFn?: (network: { ssid: string; ssidLevel: number }) => void };
  Cabinet512IndexPage: {
    /** After the Wi-Fi set-up: the page binds the cabinet. */
    isUserBind?: boolean;
    bluetoothData?: BluetoothData;
    currentCabinetDeviceData?: CabinetDeviceData | null;
    cabientItem?: CurrentCabinet;
  };
  StoreWineIndexPage: { title?: string };
  TakingPhotoForDiscernTipPage: None;
  SearchWinePage: { cabinetType?: DeviceModel };
}

export type CabinetRoute = keyof CabinetParams;
export type CabinetNavigation = PageNavigation<CabinetParams>;
export type CabinetPageProps<Name extends CabinetRoute> = PageProps<CabinetParams, Name, SubAppScreenProps>;
