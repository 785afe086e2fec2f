/** In a browser: whether a list around the touched place could still follow a finger that moves down. */
export const isScrolled = (touched: unknown) => {
  for (let element = touched as Element | null; element; element = element.parentElement)
    if (element.scrollTop > 0) return true;
  return false;
};
