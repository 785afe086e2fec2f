import { osIsIos } from '@/platform/os';
import { showAlert } from '@/platform/systemAlert';
import { showSystemToast } from '@/platform/systemToast';

const TITLE = '温馨提示';

const show = (duration: 'short' | 'long') => (text?: string, forceAlert?: boolean) => {
  if (!text) return;
  if (osIsIos || forceAlert) showAlert(TITLE, text);
  else showSystemToast(text, duration);
};

/** Messages in the system's own alert box or toast. No screen shows any: screens use `NoticeUtil`. */
export const ToastUtil = {
  showShort: show('short'),
  showLong: show('long'),

  // Misspelt, but its given name. Don't correct it.
  showAlertWithTwoButtion(
    title?: string,
    text?: string,
    leftText = '知道了',
    rightText = '前往开启',
    onRight?: () => void,
  ) {
    if (text) showAlert(title || TITLE, text, [{ text: leftText }, { text: rightText, onPress: onRight }]);
  },
};
