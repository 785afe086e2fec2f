import { DeviceEvents } from '@/constants/events';
import { osIsAndroid } from '@/platform/os';
import { eventBus } from '../eventBus';

/** Called before the app itself opens another app or a system screen: the home page then keeps quiet. */
export const leavingApp = () => {
  if (osIsAndroid) eventBus.emit(DeviceEvents.HijackingSafeWhite, {});
};
