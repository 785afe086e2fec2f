import type { RootNavigation } from './rootParams';

let current: RootNavigation | undefined;

/** The tab container's navigation, for what has none of its own: pushes, links, overlays. */
export const setCurrentNavigation = (navigation: RootNavigation | undefined) => {
  current = navigation;
};

export const currentNavigation = () => current;
