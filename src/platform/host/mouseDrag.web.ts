/**
 * Browsers scroll on a touch drag but not on a mouse drag. This lets a mouse drag horizontal scroll views
 * too, and page through those that snap.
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
      // Scroll snapping would fight the drag until the button is released.
      strip.style.scrollSnapType = 'none';
      strip.scrollLeft = start + distance;
    };
    const release = () => {
      watch.abort();
      if (!pulled) return;
      ignoreClick();
      if (snap !== 'none') turnPage(strip, start, pulled, () => (strip.style.scrollSnapType = snap));
    };
    window.addEventListener('pointermove', move, { signal });
    window.addEventListener('pointerup', release, { signal });
    window.addEventListener('pointercancel', release, { signal });
    window.addEventListener('dragstart', stop, { signal });
    window.addEventListener('selectstart', stop, { signal });
  });

/** Call it as the mouse button is released: the click that ends a drag must not press a button. */
export const ignoreClick = () => {
  window.addEventListener('click', stop, { capture: true, once: true });
  setTimeout(() => window.removeEventListener('click', stop, true));
};

const turnPage = (strip: HTMLElement, start: number, pulled: number, turned: () => void) => {
  const page = strip.clientWidth;
  const turn = Math.abs(pulled) > page / 8 ? Math.sign(pulled) : 0;
  const left = (Math.round(start / page) + turn) * page;
  if (strip.scrollLeft === left) return turned();
  strip.addEventListener('scrollend', turned, { once: true });
  // react-native-web overrides `scrollTo` on its scroll views.
  strip.scroll({ left, behavior: 'smooth' });
};

const stop = (event: Event) => {
  event.preventDefault();
  event.stopPropagation();
};

/** The horizontal scroll view under the pointer; none on selectable text or on views that handle drags. */
const stripAround = (from: Element | null): HTMLElement | undefined => {
  for (let element = from; element; element = element.parentElement) {
    const { overflowX, touchAction, userSelect } = getComputedStyle(element);
    if (touchAction === 'none' || userSelect === 'text') return;
    if (element.scrollWidth > element.clientWidth && /auto|scroll/.test(overflowX))
      return element as HTMLElement;
  }
};
