/** Hides the system's splash screen. Later calls do nothing. */
export type HideSplash = () => void;
