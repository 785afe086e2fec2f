import { DeviceEvents } from '@/constants/events';
import { selectHasConsent } from '@/store/selectors';
import { eventBus } from '@/utils/eventBus';
import { store } from './store';

/** Holds back a link or a push until the privacy terms are accepted: its page would open above the consent mask. */
export const afterConsent = (open: () => void) => {
  if (selectHasConsent(store.getState())) return open();
  const subscription = eventBus.on(DeviceEvents.AgreeLicense, () => {
    subscription.remove();
    open();
  });
};
