/**
 * Browsers scroll under a finger, not under a mouse. This lets a mouse pull strips sideways too, and turn
 * the pages of those that snap.
 */
export const scrollByMouse = () =>
  window.addEventListener('pointerdown', ({ pointerType, button, target, clientX }) => {
    const strip = pointerType === 'mouse' && button === 0 && stripAround(target as Element);
    if (!strip) return;
    const start = strip.scrollLeft;
    const snap = getComputedStyle(strip).scrollSnapType;
    const watch = new AbortController();
    const { signal } = watch;
    let pulled = 0;

    const move = (event: PointerEvent) => {
      const distance = clientX - event.clientX;
      if (!pulled && Math.abs(distance) < 6) return;
      pulled = distance;
      // Snapping would hold the strip back until it is let go.
      strip.style.scrollSnapType = 'none';
      strip.scrollLeft = start + distance;
    };
    const release = () => {
      watch.abort();
      if (!pulled) return;
      // The click that ends a pull presses nothing.
      window.addEventListener('click', stop, { capture: true, once: true });
      setTimeout(() => window.removeEventListener('click', stop, true));
      if (snap !== 'none') turnPage(strip, start, pulled, () => (strip.style.scrollSnapType = snap));
    };
    window.addEventListener('pointermove', move, { signal });
    window.addEventListener('pointerup', release, { signal });
    window.addEventListener('pointercancel', release, { signal });
    window.addEventListener('dragstart', stop, { signal });
    window.addEventListener('selectstart', stop, { signal });
  });

const turnPage = (strip: HTMLElement, start: number, pulled: number, turned: () => void) => {
  const page = strip.clientWidth;
  const turn = Math.abs(pulled) > page / 8 ? Math.sign(pulled) : 0;
  const left = (Math.round(start / page) + turn) * page;
  if (strip.scrollLeft === left) return turned();
  strip.addEventListener('scrollend', turned, { once: true });
  // The toolkit puts a `scrollTo` of its own on its strips.
  strip.scroll({ left, behavior: 'smooth' });
};

const stop = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** The strip that a finger at this place would pull; none on text to select or on what takes drags itself. */
const stripAround = (from: Element | null): HTMLElement | undefined => {
  for (let element = from; element; element = element.parentElement) {
    const { overflowX, touchAction, userSelect } = getComputedStyle(element);
    if (touchAction === 'none' || userSelect === 'text') return;
    if (element.scrollWidth > element.clientWidth && /auto|scroll/.test(overflowX))
      return element as HTMLElement;
  }
};
