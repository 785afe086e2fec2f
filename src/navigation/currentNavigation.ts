import type { RootNavigation } from './rootParams';

let current: RootNavigation | undefined;

/** The tab container's navigation, for code without a screen: pushes, links, overlays. */
export const setCurrentNavigation = (navigation: RootNavigation | undefined) => {
  current = navigation;
};

export const currentNavigation = () => current;
