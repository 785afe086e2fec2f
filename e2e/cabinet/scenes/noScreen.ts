import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { Scenes } from '../../scenes/scene';

export default {
  SelectCabinetLanYaPage: {},
  SetCabinetWifiPage: {},
  SelectOtherWifiListPage: {},
  Cabinet512IndexPage: {},
  StoreWineIndexPage: {},
  TakingPhotoForDiscernTipPage: {},
} satisfies Scenes<CabinetParams>;
