import type { OnTextComposition } from './types';

export const onTextComposition: OnTextComposition = listener => {
  const listening = new AbortController();
  document.addEventListener('compositionstart', () => listener(true), { signal: listening.signal });
  document.addEventListener('compositionend', () => listener(false), { signal: listening.signal });
  return { remove: () => listening.abort() };
};
