import type { Keyboard } from './types';

const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLTextAreaElement || target instanceof HTMLInputElement;

/** Browsers have no keyboard events: it counts as shown while a text field has the focus. */
export const keyboard: Keyboard = {
  dismiss: () => {
    if (isTextField(document.activeElement)) (document.activeElement as HTMLElement).blur();
  },
  hasFocusedField: () => isTextField(document.activeElement),
  onHide(listener) {
    // The keyboard stays up when the focus moves to another field.
    const heard = ({ target, relatedTarget }: FocusEvent) => {
      if (isTextField(target) && !isTextField(relatedTarget)) listener();
    };
    document.addEventListener('focusout', heard);
    return { remove: () => document.removeEventListener('focusout', heard) };
  },
};
