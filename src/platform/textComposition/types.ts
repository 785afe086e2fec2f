/**
 * Reports when an input method starts and ends composing text. Only browsers tell; on phones it is undefined,
 * and a field has to guess from its key presses.
 */
export type OnTextComposition =
  ((listener: (isComposing: boolean) => void) => { remove(): void }) | undefined;
