import type { Keyboard } from './types';

const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLTextAreaElement || target instanceof HTMLInputElement;

const onFocusChange = (event: 'focusin' | 'focusout', listener: () => void) => {
  // From one field to the next the keyboard stays.
  const heard = ({ target, relatedTarget }: FocusEvent) => {
    if (isTextField(target) && !isTextField(relatedTarget)) listener();
  };
  document.addEventListener(event, heard);
  return { remove: () => document.removeEventListener(event, heard) };
};

/** A browser doesn't tell of its keyboard: it is up while a text field has the focus. */
export const keyboard: Keyboard = {
  dismiss: () => {
    if (isTextField(document.activeElement)) (document.activeElement as HTMLElement).blur();
  },
  onShow: listener => onFocusChange('focusin', listener),
  onHide: listener => onFocusChange('focusout', listener),
};
