/** Holds 'false' once the user has asked not to see the scan tip again. */
export const SCAN_TIP_KEY = 'isPrompt';
