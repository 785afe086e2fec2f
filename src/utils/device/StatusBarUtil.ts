import { osIsAndroid } from '@/platform/os';
import { statusBar } from '@/platform/statusBar';

const setHidden = (hidden: boolean) => {
  if (osIsAndroid) statusBar.setHidden(hidden);
};

/** Android's status bar; nothing happens on iOS. */
export const StatusBarUtil = {
  show: () => setHidden(false),
  hide: () => setHidden(true),
};
