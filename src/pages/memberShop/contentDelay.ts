/** The mall's pages hold their lists back this long, so that they slide in smoothly. */
export const CONTENT_DELAY_MS = 500;
