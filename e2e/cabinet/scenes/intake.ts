import type { CabinetParams } from '@/appModules/wineCabinet/params';
import type { Scenes } from '../../scenes/scene';

export default {
  WineDiscernIndex: {},
  TakingPhotoForDiscern: {},
  DiscernPhotoPreview: {},
  DiscernResultList: {},
  AllWinesOfSameChateau: {},
  WineDiscernError: {},
  SubmitWineInfo: {},
  DiscernFinish: {},
} satisfies Scenes<CabinetParams>;
