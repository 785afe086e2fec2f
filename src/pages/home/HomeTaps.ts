import { createRef } from 'react';
import type { VoiceRecognizerModalHandle } from '@/components/media/voiceSearch/VoiceRecognizerModal';
import type { CustomNavigate } from '@/navigation/NavigationUtil';
import type { RootNavigation } from '@/navigation/rootParams';
import { Hepler } from '@/utils/Hepler';
import { reportChunkError } from '@/utils/reportChunkError';
import type { HomeStore } from './homeStores';

type Actions = typeof import('./homeActions');

/**
 * What taps on the home page do. Most widgets guard their taps themselves and get the unguarded call: a tap
 * that is guarded twice does nothing.
 */
export class HomeTaps {
  /** The sheet that listens for a spoken wine; only iPhones have it. */
  readonly voiceRecognizerModal = createRef<VoiceRecognizerModalHandle>();

  constructor(
    readonly navigation: RootNavigation,
    readonly store: HomeStore,
  ) {}

  customNavigateNoDoublePress: CustomNavigate = (...target) =>
    this.do(({ navigate }) => navigate(this, ...target));

  customNavigate: CustomNavigate = (...target) => this.doOnce(({ navigate }) => navigate(this, ...target));

  toWineRecognition = () => this.doOnce(({ toWineRecognition }) => toWineRecognition(this));

  toScanningPage = () => this.doOnce(({ toScanningPage }) => toScanningPage(this));

  openVoiceRecognizerModal = () =>
    this.doOnce(({ openVoiceRecognizerModal }) => openVoiceRecognizerModal(this));

  wxShareApp = () => this.doOnce(({ wxShareApp }) => wxShareApp(this));

  /** The first screen needs none of this code; it comes with the rest of the page. */
  do(action: (actions: Actions) => unknown) {
    import('./homeActions').then(action, reportChunkError).catch(console.error);
  }

  doOnce(action: (actions: Actions) => unknown) {
    Hepler.NoDoublePress.onPress(() => this.do(action));
  }
}
