export interface AlertButton {
  text: string;
  onPress?(): void;
}

/** The system's own box, above everything that the app draws. Without buttons it has the system's own one. */
export type ShowAlert = (title: string, text?: string, buttons?: AlertButton[]) => void;
