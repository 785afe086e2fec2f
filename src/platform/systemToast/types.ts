/** Android's own short notice at the bottom of the screen; iOS has none and shows nothing. */
export type ShowSystemToast = (text: string, duration?: 'short' | 'long') => void;
