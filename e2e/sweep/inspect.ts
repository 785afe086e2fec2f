// Both functions run inside the app's page.

declare global {
  interface Window {
    brokenTexts: Set<string>;
  }
}

/** Collects texts that reveal a fault, including those that show only briefly or below the fold. */
export const watchTexts = () => {
  if (window !== top) return;
  const broken =
    /\bundefined\b|\bnull\b|NaN|\[object Object\]|Invalid Date|页面打开失败|加载失败，点击重新加载/;
  window.brokenTexts = new Set();
  const check = (node: Node) => {
    if (node instanceof Text && broken.test(node.data)) window.brokenTexts.add(node.data.slice(0, 80));
    if (!/^(SCRIPT|STYLE)$/.test(node.nodeName)) node.childNodes.forEach(check);
  };
  addEventListener('DOMContentLoaded', () =>
    new MutationObserver(changes => {
      for (const { type, target, addedNodes } of changes)
        (type === 'characterData' ? [target] : [...addedNodes]).forEach(check);
    }).observe(document.body, { subtree: true, childList: true, characterData: true }),
  );
};

export const inspectScreen = () => {
  const TOP_BAR_BOTTOM = 50;
  /** Buttons up to here filter or sort what the page should show below them. */
  const FILTERS_BOTTOM = 100;
  const isInView = (element: Element, below = 0) => {
    const { width, height, top, bottom, left, right } = element.getBoundingClientRect();
    return (
      width * height > 0 &&
      bottom > below &&
      top < innerHeight &&
      right > 0 &&
      left < innerWidth &&
      element.checkVisibility({ opacityProperty: true, visibilityProperty: true }) &&
      !element.closest('[aria-hidden="true"]')
    );
  };
  const isContent = (element: Element) =>
    (element.matches('video, iframe, canvas, input, [style*="background-image"], img') ||
      [...element.childNodes].some(node => node instanceof Text && node.data.trim())) &&
    !element.closest('[role=tablist]') &&
    isInView(element, element.closest('[role=button]') ? FILTERS_BOTTOM : TOP_BAR_BOTTOM);

  const pages = [...document.querySelectorAll<HTMLElement>('[data-testid^="page:"]')];
  const top = pages.at(-1);
  return {
    /** The top page, and the containers that hold it. */
    routes: pages
      .filter(page => page.contains(top!))
      .map(page => page.dataset['testid']!.slice('page:'.length)),
    blank: ![...(top?.querySelectorAll('*') ?? [])].some(isContent),
    spinner: [...document.querySelectorAll('[role=progressbar]')].some(element => isInView(element)),
  };
};
