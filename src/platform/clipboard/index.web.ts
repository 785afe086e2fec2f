import type { Clipboard } from './types';

let own = '';

export const clipboard: Clipboard = {
  // A browser that doesn't let the page read still gives back what the app itself copied.
  read: async () => navigator.clipboard?.readText().catch(() => own) ?? own,
  async write(text) {
    own = text;
    if (navigator.clipboard) await navigator.clipboard.writeText(text).catch(() => copySelected(text));
    else copySelected(text);
  },
};

/** A page on a plain network address has no clipboard of its own. */
const copySelected = (text: string) => {
  const field = document.createElement('textarea');
  field.value = text;
  document.body.append(field);
  field.select();
  document.execCommand('copy');
  field.remove();
};
