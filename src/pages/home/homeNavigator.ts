import { createRef } from 'react';
import type { VoiceRecognizerModalHandle } from '@/components/media/voiceSearch/VoiceRecognizerModal';
import type { ClickTrace } from '@/navigation/NavigationUtil';
import type { CustomNavigate } from '@/navigation/pageNavigator';
import type { RootNavigation } from '@/navigation/rootParams';
import type { Target } from '@/navigation/types';
import { reportError } from '@/platform/reportError';
import type { LiveAdvertModel } from '@/store/mainPage/records';
import { reportChunkError } from '@/utils/reportChunkError';
import type { HomeActions } from './homeActions';

export type HomeNavigator = ReturnType<typeof homeNavigator>;

/** Forwards to `homeActions`, which keeps the link rules, permissions and sharing out of the first load. */
export const homeNavigator = (navigation: RootNavigation) => {
  const run = (action: (actions: HomeActions) => unknown) => {
    import('./homeActions')
      .then(({ homeActions }) => action(homeActions(navigation)), reportChunkError)
      .catch(reportError);
  };
  const open = (target: Target, trace?: ClickTrace) => run(actions => actions.open(target, trace));
  const navigate: CustomNavigate = (routeName, ...[params, trace]) => open({ routeName, params }, trace);
  /** Mounted on iOS only. */
  const voiceRecognizerModal = createRef<VoiceRecognizerModalHandle>();

  return {
    open,
    navigate,
    voiceRecognizerModal,
    toWineRecognition: () => run(actions => actions.toWineRecognition()),
    toScanningPage: () => run(actions => actions.toScanningPage()),
    openVoiceRecognizerModal: () =>
      run(actions => actions.voiceSearch(() => voiceRecognizerModal.current?.open())),
    wxShareApp: () => run(actions => actions.wxShareApp()),
    openAdvertLink: (link?: string) => run(actions => actions.openAdvertLink(link)),
    openLiveAdvert: (advert: LiveAdvertModel) => run(actions => actions.openLiveAdvert(advert)),
  };
};
