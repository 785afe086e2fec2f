import { onPhone } from '../phone/phone';

type Listener = () => boolean;

const pages: Listener[] = [];
const overlays: Listener[] = [];

/** Listeners run newest first, until one returns true. Those of overlays run before those of pages. */
export const onBackButton = (listener: Listener, isOverlay = false): { remove(): void } => {
  watchHistory();
  const listeners = isOverlay ? overlays : pages;
  listeners.push(listener);
  return {
    remove() {
      const index = listeners.lastIndexOf(listener);
      if (index >= 0) listeners.splice(index, 1);
    },
  };
};

export const pressBack = () => [...pages, ...overlays].reverse().some(listener => listener());

// A press that nobody handles leaves the app.
onPhone('back', async () => {
  if (!pressBack()) (await import('../phone/box')).showClosedApp();
});

// The browser's back button pops the history entry "app", so arriving at "floor" means that it was pressed.
let watching = false;
function watchHistory() {
  if (watching || typeof history === 'undefined') return;
  watching = true;
  history.replaceState({ at: 'floor' }, '');
  history.pushState({ at: 'app' }, '');
  window.addEventListener('popstate', ({ state }) => {
    if (state?.at !== 'floor') return;
    if (pressBack()) history.pushState({ at: 'app' }, '');
    else history.back();
  });
}
