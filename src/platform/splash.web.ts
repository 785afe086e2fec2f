import type { HideSplash } from './splash.types';

export const hideSplash: HideSplash = () => document.getElementById('splash')?.remove();
