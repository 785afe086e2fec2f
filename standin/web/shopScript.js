// The behaviour of the shop's pages, driven by their markup: a form with method "post" is
// sent without leaving the page, `data-command` on a button or link is a command for the app, `data-param` on a
// field puts the choice into the page's address, `data-shown-on` and `data-hidden-on` name messages of the app.
// After each change the page fetches itself again and patches its DOM.
(() => {
  const postCommands = commands => {
    for (const command of commands) window.ReactNativeWebView?.postMessage(JSON.stringify(command));
  };

  const showToast = text => {
    const toast = document.createElement('div');
    toast.className = 'toast';
    toast.textContent = text;
    document.documentElement.append(toast);
    setTimeout(() => toast.remove(), 2200);
  };

  /** The last message that showed or hid something; it is applied again after a refresh. */
  let stage;
  const isNamed = (names, type) => names?.split(' ').includes(type);
  const showStage = () => {
    for (const part of document.querySelectorAll('[data-shown-on], [data-hidden-on]')) {
      if (isNamed(part.dataset.shownOn, stage)) part.hidden = false;
      if (isNamed(part.dataset.hiddenOn, stage)) part.hidden = true;
    }
  };

  /** Only what differs is replaced, so that pictures, scrolling and a half-written text stay. */
  const patch = (old, fresh) => {
    if (old.isEqualNode(fresh) || old.dataset?.log !== undefined) return;
    const isAlike =
      old.nodeType === Node.ELEMENT_NODE &&
      old.nodeName === fresh.nodeName &&
      old.childNodes.length === fresh.childNodes.length;
    if (!isAlike) return old.replaceWith(fresh);
    // What the customer has opened stays open: the chosen way to pay may be in it.
    for (const { name } of [...old.attributes])
      if (name !== 'open' && !fresh.hasAttribute(name)) old.removeAttribute(name);
    for (const { name, value } of fresh.attributes) old.setAttribute(name, value);
    const parts = [...fresh.childNodes];
    for (const [index, part] of [...old.childNodes].entries()) patch(part, parts[index]);
  };

  let latestRefresh = 0;
  const refresh = async () => {
    const number = ++latestRefresh;
    const response = await fetch(location.href).catch(() => undefined);
    const text = response?.ok && (await response.text());
    if (!text || number !== latestRefresh) return;
    const page = new DOMParser().parseFromString(text, 'text/html');
    // The app resets the buttons of its top bar only on a navigation.
    if (page.body.dataset.commands !== document.body.dataset.commands) return location.replace(location.href);
    document.title = page.title;
    patch(document.body, page.body);
    start();
  };

  const post = async (url, body) => {
    const response = await fetch(url, { method: 'POST', body });
    return { ...(await response.json()), isAccepted: response.ok };
  };

  const send = async (form, button) => {
    const body = new URLSearchParams(new FormData(form, button));
    if (button) button.disabled = true;
    const response = await post(form.action, body).catch(() => undefined);
    const { isAccepted, message, toast = message, commands = [], leaves } = response ?? {};
    postCommands(commands);
    // The app is about to show another page in this one's place; a second press would do it all again.
    if (leaves) return;
    if (button) button.disabled = false;
    if (!response) return showToast('网络开小差了，请稍后再试');

    if (toast) showToast(toast);
    if (isAccepted || !button) clear(form);
    await refresh();
  };

  /** Keeps the payment method selected, for a second attempt. */
  const clear = form => {
    const chosen = form.querySelector('[type="radio"]:checked');
    form.reset();
    if (chosen) chosen.checked = true;
  };

  addEventListener('submit', event => {
    if (event.target.method !== 'post') return;
    event.preventDefault();
    send(event.target, event.submitter);
  });
  // The return key would press the form's first button, which may do something else: − in a row of the cart.
  addEventListener('keypress', event => {
    const { key, target } = event;
    if (key !== 'Enter' || !target.matches('form[method="post"] input')) return;
    event.preventDefault();
    // Leaving a field that sends itself does so, if it was changed.
    if (target.dataset.sends !== undefined) target.blur();
    else target.form.requestSubmit(target.form.querySelector('button:not([type], [name])'));
  });
  addEventListener('change', ({ target }) => {
    if (target.dataset.param) choose(target.dataset.param, target.value);
    else if (target.dataset.sends !== undefined) target.form.requestSubmit();
  });
  // On the document, so that it runs before the window's link handler.
  document.addEventListener('click', event => {
    const trigger = event.target.closest('[data-command]');
    if (!trigger || !window.ReactNativeWebView) return;
    event.preventDefault();
    postCommands([JSON.parse(trigger.dataset.command)]);
  });

  const choose = (name, value) => {
    const url = new URL(location.href);
    url.searchParams.set(name, value);
    history.replaceState(null, '', url);
    refresh();
  };

  const onAppMessage = ({ data }) => {
    document.querySelector('[data-log]')?.prepend(`${data}\n`);
    const { type, addressId } = JSON.parse(data);
    if ([...document.querySelectorAll('[data-shown-on]')].some(part => isNamed(part.dataset.shownOn, type))) {
      stage = type;
      showStage();
    }
    if (type === 'chooseaddress') choose('addressId', addressId);
    else if (isNamed(document.body.dataset.follows, type)) refresh();
  };
  document.addEventListener('message', onAppMessage);
  addEventListener('message', onAppMessage);

  // A page in one of the app's tabs gets no message about a login or logout, but the cookies change.
  const login = () => /(^|; )WINE\.AUTH=[^;]*/.exec(document.cookie)?.[0];
  let knownLogin = login();
  setInterval(() => {
    if (login() === knownLogin) return;
    knownLogin = login();
    refresh();
  }, 1000);

  const start = () => {
    showStage();
    postCommands(JSON.parse(document.body.dataset.commands));
    const soon = document.querySelector('[data-refresh-after]');
    if (soon) setTimeout(refresh, Number(soon.dataset.refreshAfter));
    document.querySelector('[data-end]')?.scrollIntoView();
  };
  start();
})();
