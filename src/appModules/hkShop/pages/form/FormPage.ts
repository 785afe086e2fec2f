import type { RefObject } from 'react';
import { AndroidBackComponent } from '@/components/screen/AndroidBackComponent';
import type { TextInputHandle } from '@/components/ui/Text';
import type { CommonParams } from '@/navigation/types';
import { keyboard } from '@/platform/keyboard';
import { NoticeUtil } from '@/utils/NoticeUtil';
import { listener_EventEmitter, requstFailToastString } from '../../hkKitBarrel';
import type { HKNavigation } from '../../hkParams';
import { isHKLoggedIn } from '../../utils/hkLogin';

const FOCUS_DELAY_MS = 500;
const SHORT_TOAST_MS = 800;

export interface FormPageProps {
  navigation: HKNavigation;
  params: CommonParams;
}

/** The base of the shop's pages with text fields. */
export class FormPage<Props extends FormPageProps, State = object> extends AndroidBackComponent<
  Props,
  State
> {
  override onBack = () => {
    if (!this.mounted) return;
    keyboard.dismiss();
    super.onBack();
  };

  /** Once the page has slid in, unless the customer was faster. */
  protected focusSoon(field: RefObject<TextInputHandle | null>) {
    this.after(FOCUS_DELAY_MS, () => {
      if (this.props.navigation.isFocused() && !keyboard.hasFocusedField()) field.current?.focus();
    });
  }

  /** The event also fires for a guest when the shop opens, which must not close its first page. */
  protected closeOnLogin() {
    this.listen(listener_EventEmitter.loginStateChanged, () => isHKLoggedIn() && this.onBack());
  }

  /** Does nothing once the page has closed. */
  protected toast = (text?: string | null, duration?: number) => {
    if (this.mounted) NoticeUtil.showToast({ text: text || requstFailToastString.requstNetError, duration });
  };

  /** `next` runs even when the customer leaves the page first. */
  protected toastThen(text: string, next: () => void) {
    NoticeUtil.showToast({ text, duration: SHORT_TOAST_MS, callback: next });
  }
}
