import { lazyModule } from './lazyModule';

/** Modules that render nothing, kept out of the first load. */
export const startUp = lazyModule(() => import('./startUp'));
export const session = lazyModule(() => import('./session'));
export const popupAdverts = lazyModule(() => import('./overlays/popupAdverts'));
export const clicks = lazyModule(() => import('./clicks'));
