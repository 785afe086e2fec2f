export interface Keyboard {
  dismiss(): void;
  /** Whether a text field has the focus. iOS reports its keyboard as shown only once that has slid in. */
  hasFocusedField(): boolean;
  onHide(listener: () => void): { remove(): void };
}
