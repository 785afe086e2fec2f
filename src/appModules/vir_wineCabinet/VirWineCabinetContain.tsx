import { useEffect } from 'react';
import { closeAfterOther } from '@/appModules/cabinetShared/utils/closeAfterOther';
import { createSubAppStack } from '@/components/screen/createSubAppStack';
import type { RootPageProps } from '@/navigation/rootParams';
import { virCabinetRoutes } from './routes';
import { selectCabinetStore } from './store/selectors';

const { Stack, preload } = createSubAppStack(
  virCabinetRoutes,
  'HomePage',
  // No back swipe: leaving during the request would add the bottles to whichever cabinet is open by then.
  { gestureOff: ['SubmitWineInfo'] },
);

/** The general cabinet's own stack. Without params it opens the current cabinet. */
const VirWineCabinetContain = ({ navigation, params }: RootPageProps<'VirWineCabinetContain'>) => {
  useEffect(
    () => closeAfterOther(navigation, state => selectCabinetStore(state).currentCabinet.id),
    [navigation],
  );
  return (
    <Stack
      params={{ ...params, initialRouteParams: params.initialRouteParams ?? { isPageFocus: false } }}
      screenProps={{ homeNavigation: navigation }}
    />
  );
};

export default Object.assign(VirWineCabinetContain, { preload });
