import { lazily } from './lazily';

/** Work that draws nothing: its code comes once the first screen is there. */
export const startUp = lazily(() => import('./startUp'));
export const session = lazily(() => import('./session'));
export const popupAdverts = lazily(() => import('./overlays/popupAdverts'));
export const clicks = lazily(() => import('./clicks'));
