import { DeviceEvents } from '@/constants/events';
import { osIsAndroid } from '@/platform/os';
import { eventBus } from '../eventBus';

/**
 * Call it before opening another app or a system screen, so that the home page doesn't treat that as the
 * user leaving.
 */
export const leavingApp = () => {
  if (osIsAndroid) eventBus.emit(DeviceEvents.HijackingSafeWhite, {});
};
