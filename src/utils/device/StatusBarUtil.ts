import { osIsAndroid } from '@/platform/os';
import { statusBar } from '@/platform/statusBar';

const setBackgroundColor = (color?: string) => {
  if (osIsAndroid && color) statusBar.setBackground(color);
};
const setHidden = (hidden: boolean) => {
  if (osIsAndroid) statusBar.setHidden(hidden);
};

/** Android's status bar; nothing happens on iOS. */
export const StatusBarUtil = {
  setBackgroundColor,
  /** Clear, so that a modal's dimmed surround shows through. */
  showModalBar: () => setBackgroundColor('#fff0'),
  show: () => setHidden(false),
  hide: () => setHidden(true),
};
