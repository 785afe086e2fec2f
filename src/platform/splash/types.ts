/** Removes what the system shows until the app has something to show. Later calls do nothing. */
export type HideSplash = () => void;
