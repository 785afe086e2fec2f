import { addStyle, h } from './dom';

export interface Choice<Value> {
  label: string;
  value: Value;
}

interface Box<Value> {
  title: string;
  text?: string;
  choices: Choice<Value>[];
  /** A small box in the middle, as systems show it; otherwise a sheet at the bottom. */
  alert?: boolean;
  extra?: HTMLElement;
}

/** A system dialog above the app. Resolves to the value of the pressed button. */
export const showBox = <Value>({ title, text, choices, alert, extra }: Box<Value>): Promise<Value> =>
  new Promise(resolve => {
    const press = (value: Value) => {
      cover.remove();
      resolve(value);
    };
    const box = h(
      'div',
      { className: 'phone-box', role: 'dialog', ariaLabel: title },
      h('h2', {}, title),
      ...(text ? [h('p', {}, text)] : []),
      ...(extra ? [extra] : []),
      h(
        'div',
        { className: 'phone-choices' },
        ...choices.map(({ label, value }) => h('button', { onclick: () => press(value) }, label)),
      ),
    );
    const cover = h('div', { className: `phone phone-cover ${alert ? 'phone-alert' : 'phone-sheet'}` }, box);
    document.body.append(cover);
  });

export const showNotice = (text: string, durationMs = 2000) => {
  document.querySelector('.phone-notice')?.remove();
  const notice = h('div', { className: 'phone phone-notice', role: 'status' }, text);
  document.body.append(notice);
  setTimeout(() => notice.remove(), durationMs);
};

/** Covers the screen after the app has exited. */
export const showClosedApp = () => {
  if (document.querySelector('.phone-closed')) return;
  const open = h('button', { onclick: () => location.reload() }, '打开澄醴阁');
  document.body.append(h('div', { className: 'phone phone-closed' }, h('p', {}, '应用已退出'), open));
};

addStyle(`
.phone-cover, .phone-closed { position: fixed; inset: 0; z-index: 100000; display: flex; font-size: 15px;
  line-height: 1.45; color: #1c1b1a; }
.phone-cover { background: rgba(0, 0, 0, .4); animation: phone-fade .15s; }
.phone-alert { align-items: center; justify-content: center; }
.phone-sheet { align-items: flex-end; }
.phone-box { box-sizing: border-box; background: #fff; display: flex; flex-direction: column; }
.phone-alert .phone-box { width: 280px; border-radius: 14px; padding-top: 20px; text-align: center; overflow: hidden; }
.phone-sheet .phone-box { width: 100%; max-height: 85%; border-radius: 16px 16px 0 0; overflow-y: auto;
  padding: 20px 16px calc(16px + env(safe-area-inset-bottom)); animation: phone-rise .2s ease-out; }
.phone-box h2 { margin: 0 16px; font-size: 17px; font-weight: 600; }
.phone-sheet h2 { margin: 0; }
.phone-box p { margin: 6px 16px 0; font-size: 13px; color: #6b6763; overflow-wrap: anywhere; white-space: pre-line;
  max-height: 120px; overflow-y: auto; }
.phone-sheet p { margin: 4px 0 0; }
.phone-box label { display: flex; align-items: center; gap: 8px; margin-top: 12px; font-size: 13px; color: #6b6763; }
.phone button { font: inherit; cursor: pointer; }
.phone-alert .phone-choices { display: flex; flex-wrap: wrap; margin-top: 18px; border-top: 1px solid #e6e3df; }
.phone-alert .phone-choices button { flex: 1 1 45%; min-height: 46px; padding: 4px 8px; border: 0; background: none;
  color: #0a63c9; }
.phone-alert .phone-choices button + button { box-shadow: -1px 0 #e6e3df; }
.phone-sheet .phone-choices { display: grid; gap: 8px; margin-top: 14px; }
.phone-sheet .phone-choices button { min-height: 44px; border: 0; border-radius: 10px; background: #f3f1ee; color: inherit; }
.phone-sheet .phone-choices button:first-child { background: #1f6f4a; color: #fff; }
.phone-box button:active { filter: brightness(.93); }
.phone-notice { position: fixed; left: 50%; bottom: 90px; z-index: 100001; transform: translateX(-50%); max-width: 80%;
  padding: 10px 16px; border-radius: 20px; background: rgba(40, 38, 36, .92); color: #fff; font-size: 14px;
  overflow-wrap: anywhere; }
.phone-closed { flex-direction: column; align-items: center; justify-content: center; gap: 16px; background: #1c1b1a; color: #fff; }
.phone-closed button { padding: 10px 20px; border: 1px solid #fff; border-radius: 22px; background: none; color: #fff; }
@keyframes phone-fade { from { opacity: 0; } }
@keyframes phone-rise { from { transform: translateY(40%); } }
`);
