/** Browsers only: whether any ancestor of the touch target is scrolled down. */
export const isScrolled = (touched: unknown) => {
  for (let element = touched as Element | null; element; element = element.parentElement)
    if (element.scrollTop > 0) return true;
  return false;
};
