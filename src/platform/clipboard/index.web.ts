import type { Clipboard } from './types';

let own = '';

export const clipboard: Clipboard = {
  // Without permission to read the clipboard, return what the app itself copied last.
  read: async () => navigator.clipboard?.readText().catch(() => own) ?? own,
  async write(text) {
    own = text;
    if (navigator.clipboard) await navigator.clipboard.writeText(text).catch(() => copySelected(text));
    else copySelected(text);
  },
};

/** Outside a secure context there is no Clipboard API. */
const copySelected = (text: string) => {
  const field = document.createElement('textarea');
  field.value = text;
  document.body.append(field);
  field.select();
  document.execCommand('copy');
  field.remove();
};
