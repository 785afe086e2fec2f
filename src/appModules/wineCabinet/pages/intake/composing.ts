import { ExtraUtil } from '@/utils/ExtraUtil';

export interface Composing {
  isComposing: boolean;
  /** Latin keys typed since the last Chinese character. */
  keyCount: number;
}

/** Guesses from a key press whether an input method is composing Chinese. `text` is the field before the key. */
export const composingAfterKey = ({ keyCount }: Composing, text: string, key: string): Composing => {
  if (!ExtraUtil.isHaveChineseChar(text)) return { keyCount, isComposing: false };
  if (ExtraUtil.isHaveChineseChar(key)) return { keyCount: 0, isComposing: false };
  if (key === 'Backspace') return { keyCount: keyCount - 1, isComposing: keyCount > 0 };
  return { keyCount: Math.max(keyCount, 0) + 1, isComposing: true };
};
