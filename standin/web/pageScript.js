// Every page of the shop runs this before its own scripts. On a phone the web view carries messages and
// asks the app about each address; in a browser the page is a frame of the app and has to do both itself.
(() => {
  // The app writes its settings into the frame's name. Anywhere else this is an ordinary page.
  const view = (() => {
    try {
      return JSON.parse(window.name).webView;
    } catch {}
  })();
  if (!view || parent === window) return;

  const postToApp = report => parent.postMessage(report, self.origin);

  Object.defineProperty(navigator, 'userAgent', { value: `${navigator.userAgent} ${view.userAgentSuffix}` });

  window.ReactNativeWebView = {
    postMessage(text) {
      postToApp({ kind: 'message', text: String(text) });
    },
  };
  window.addEventListener('message', event => {
    const { source, origin, data } = event;
    // Messages are accepted only from the app and from the page's own frames.
    if (!source || source === window || source.parent === window) return;
    event.stopImmediatePropagation();
    if (source !== parent || origin !== self.origin) return;
    // Android hands the app's messages to the document, iOS to the window.
    const target = view.isIos ? window : document;
    target.dispatchEvent(new MessageEvent('message', { data }));
  });

  const leave = (url, replaces = false) => postToApp({ kind: 'leave', url, replaces });

  window.addEventListener('click', event => {
    const link = event.target.closest?.('a[href]');
    const stays = !link || link.download || /^javascript:/i.test(link.href) || isOwnFragment(link.href);
    if (event.defaultPrevented || stays) return;
    event.preventDefault();
    leave(link.href);
  });
  const isOwnFragment = url => url.includes('#') && url.split('#')[0] === location.href.split('#')[0];

  // There is one window, so window.open navigates this one.
  window.open = url => {
    if (url) leave(new URL(url, document.baseURI).href);
    return window;
  };

  // A new entry in the frame's history would take the next press of the browser's back button away from the
  // app. So navigations replace the entry, and the app keeps the history.
  let isNewEntry = false;
  const asNewEntry = move => {
    isNewEntry = true;
    move();
    isNewEntry = false;
  };
  history.pushState = (...args) => asNewEntry(() => history.replaceState(...args));

  const report = () => postToApp({ kind: 'page', isNewEntry });

  window.navigation?.addEventListener('currententrychange', report);
  window.navigation?.addEventListener('navigate', event => {
    const { destination, hashChange, formData, downloadRequest, navigationType } = event;
    if (!event.cancelable || formData || downloadRequest || !/push|replace/.test(navigationType)) return;
    if (!destination.sameDocument) {
      event.preventDefault();
      leave(destination.url, navigationType === 'replace');
    } else if (hashChange && navigationType === 'push') {
      event.preventDefault();
      asNewEntry(() => location.replace(destination.url));
    }
  });

  new MutationObserver(report).observe(document.head, {
    childList: true,
    subtree: true,
    characterData: true,
  });
  report();
})();
