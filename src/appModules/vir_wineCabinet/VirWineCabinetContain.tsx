import { createSubAppStack } from '@/components/screen/createSubAppStack';
import type { RootPageProps } from '@/navigation/rootParams';
import type { VirCabinetParams } from './params';

const { Stack, preload } = createSubAppStack<VirCabinetParams>(
  {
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
  },
  'HomePage',
  // Swiped away during its request, it would add its bottles to whichever cabinet is open by then.
  { gestureOff: ['SubmitWineInfo'] },
);

/** The general cabinet's own stack. Without params it opens the current cabinet. */
const VirWineCabinetContain = ({ navigation, params }: RootPageProps<'VirWineCabinetContain'>) => (
  <Stack
    params={{ ...params, initialRouteParams: params.initialRouteParams ?? { isPageFocus: false } }}
    screenProps={{ homeNavigation: navigation }}
  />
);

export default Object.assign(VirWineCabinetContain, { preload });
