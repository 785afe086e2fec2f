export interface AlertButton {
  text: string;
  onPress?(): void;
}

/** A system alert, above everything that the app renders. Without `buttons` it has an OK button. */
export type ShowAlert = (title: string, text?: string, buttons?: AlertButton[]) => void;
