// What the shop's pages do beyond showing. The server writes it into the markup: a form with method "post" is
// sent without leaving the page, `data-tell` on a button or link is a command for the app, `data-param` on a
// field puts the choice into the page's address, `data-shown-on` and `data-hidden-on` name messages of the app.
// After each change the page takes over what the server draws now.
(() => {
  const tell = commands => {
    for (const command of commands) window.ReactNativeWebView?.postMessage(JSON.stringify(command));
  };

  const say = text => {
    const toast = document.createElement('div');
    toast.className = 'toast';
    toast.textContent = text;
    document.documentElement.append(toast);
    setTimeout(() => toast.remove(), 2200);
  };

  /** The last message that showed or hid something; it still holds after the page has been drawn again. */
  let stage;
  const isNamed = (names, type) => names?.split(' ').includes(type);
  const showStage = () => {
    for (const part of document.querySelectorAll('[data-shown-on], [data-hidden-on]')) {
      if (isNamed(part.dataset.shownOn, stage)) part.hidden = false;
      if (isNamed(part.dataset.hiddenOn, stage)) part.hidden = true;
    }
  };

  /** Only what differs is replaced, so that pictures, scrolling and a half-written text stay. */
  const takeOver = (old, fresh) => {
    if (old.isEqualNode(fresh) || old.dataset?.log !== undefined) return;
    const isAlike =
      old.nodeType === Node.ELEMENT_NODE &&
      old.nodeName === fresh.nodeName &&
      old.childNodes.length === fresh.childNodes.length;
    if (!isAlike) return old.replaceWith(fresh);
    for (const { name } of [...old.attributes]) if (!fresh.hasAttribute(name)) old.removeAttribute(name);
    for (const { name, value } of fresh.attributes) old.setAttribute(name, value);
    const parts = [...fresh.childNodes];
    for (const [index, part] of [...old.childNodes].entries()) takeOver(part, parts[index]);
  };

  let looks = 0;
  const look = async () => {
    const number = ++looks;
    const answer = await fetch(location.href).catch(() => undefined);
    const text = answer?.ok && (await answer.text());
    if (!text || number !== looks) return;
    const page = new DOMParser().parseFromString(text, 'text/html');
    // The app takes the buttons of its top bar away only when a page moves on.
    if (page.body.dataset.tells !== document.body.dataset.tells) return location.replace(location.href);
    document.title = page.title;
    takeOver(document.body, page.body);
    start();
  };

  const post = async (url, body) => {
    const answer = await fetch(url, { method: 'POST', body });
    return { ...(await answer.json()), isTaken: answer.ok };
  };

  const send = async (form, button) => {
    const body = new URLSearchParams(new FormData(form, button));
    if (button) button.disabled = true;
    const answer = await post(form.action, body).catch(() => undefined);
    const { isTaken, message, says = message, tells = [], leaves } = answer ?? {};
    tell(tells);
    // The app is about to show another page in this one's place; a second press would do it all again.
    if (leaves) return;
    if (button) button.disabled = false;
    if (!answer) return say('网络开小差了，请稍后再试');

    if (says) say(says);
    if (isTaken || !button) clear(form);
    await look();
  };

  /** What was typed has been taken. The way to pay stays chosen: it may be needed again. */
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
  addEventListener('change', ({ target }) => {
    if (target.dataset.param) choose(target.dataset.param, target.value);
    else if (target.dataset.sends !== undefined) target.form.requestSubmit();
  });
  // Before the window hears of it: what the app does isn't a move of this page.
  document.addEventListener('click', event => {
    const asking = event.target.closest('[data-tell]');
    if (!asking || !window.ReactNativeWebView) return;
    event.preventDefault();
    tell([JSON.parse(asking.dataset.tell)]);
  });

  const choose = (name, value) => {
    const url = new URL(location.href);
    url.searchParams.set(name, value);
    history.replaceState(null, '', url);
    look();
  };

  const hear = ({ data }) => {
    document.querySelector('[data-log]')?.prepend(`${data}\n`);
    const { type, addressId } = JSON.parse(data);
    if ([...document.querySelectorAll('[data-shown-on]')].some(part => isNamed(part.dataset.shownOn, type))) {
      stage = type;
      showStage();
    }
    if (type === 'chooseaddress') choose('addressId', addressId);
    else if (isNamed(document.body.dataset.follows, type)) look();
  };
  document.addEventListener('message', hear);
  addEventListener('message', hear);

  // A page in one of the app's tabs isn't told that somebody has logged in or out, but the cookies change.
  const login = () => /(^|; )WINE\.AUTH=[^;]*/.exec(document.cookie)?.[0];
  let knownLogin = login();
  setInterval(() => {
    if (login() === knownLogin) return;
    knownLogin = login();
    look();
  }, 1000);

  const start = () => {
    showStage();
    tell(JSON.parse(document.body.dataset.tells));
    const soon = document.querySelector('[data-look-again]');
    if (soon) setTimeout(look, Number(soon.dataset.lookAgain));
    document.querySelector('[data-end]')?.scrollIntoView();
  };
  start();
})();
