import type { SubAppScreenProps } from '@/components/screen/createSubAppStack';
import type { PageNavigation, PageProps } from '@/navigation/types';
import type { Id } from '@/store/api/params';
import type { VirCabinetItem, VirCabinetWineItem } from './store/records';

type None = object;

/** The routes of the general cabinet's stack and what each is opened with. */
export interface VirCabinetParams {
  GeneralBindCabinet: None;
  HomePage: { isPageFocus?: boolean };
  AddGeneralCabinet: None;
  CabinetSettings: { cabinetItem?: VirCabinetItem };
  CabinetShare: { cabinetItem?: VirCabinetItem };
  TakingPhotoForDiscern: { layerNumber?: number };
  SubmitWineInfo: { layerNumber?: number; imageUri?: string; imageWidth?: number; imageHeight?: number };
  CustomWineInfo: { wineItem?: Partial<VirCabinetWineItem> };
  CabinetProductInfo: { virWineId?: Id } & Pick<
    VirCabinetWineItem,
    'layer' | 'chineseName' | 'foreignName' | 'pictureUrl'
  >;
  SearchPage: { showKeyboard?: boolean };
}

export type VirCabinetNavigation = PageNavigation<VirCabinetParams>;

export type VirCabinetPageProps<Name extends keyof VirCabinetParams> = PageProps<
  VirCabinetParams,
  Name,
  SubAppScreenProps
>;
