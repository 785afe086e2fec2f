// Both functions run inside the app's page.

/** Layout and hit testing stay as they are; only drawing, which no check reads, is saved. */
export const drawLess = () => {
  if (window !== top) return;
  const styles = new CSSStyleSheet();
  // Chromium doesn't paint at this opacity, yet `checkVisibility` still holds.
  styles.replaceSync('html { opacity: 0.0001 } [role=progressbar] * { animation: none !important }');
  document.adoptedStyleSheets.push(styles);

  // A spring advances at most 64 ms in one frame, so longer frames would slow the slides down.
  const FRAME_MS = 60;
  const callbacks = new Map<number, FrameRequestCallback>();
  let lastId = 0;
  let isScheduled = false;
  const runFrame = () => {
    isScheduled = false;
    for (const id of [...callbacks.keys()]) {
      const callback = callbacks.get(id);
      callbacks.delete(id);
      try {
        callback?.(performance.now());
      } catch (error) {
        reportError(error);
      }
    }
  };
  window.requestAnimationFrame = callback => {
    if (!isScheduled) setTimeout(runFrame, FRAME_MS);
    isScheduled = true;
    callbacks.set(++lastId, callback);
    return lastId;
  };
  window.cancelAnimationFrame = id => void callbacks.delete(Number(id));
};

/** For scenes that cover the home page. Its pictures are lazy, so hidden ones don't load. */
export const skipHomePictures = () => {
  const styles = new CSSStyleSheet();
  styles.replaceSync('[data-testid="page:AppMainTabContainer"] img { display: none }');
  document.adoptedStyleSheets.push(styles);
};
