import { html, Markup } from '../web/html';

const MONTHS = 12;

const style = new Markup(`
  html, body { margin: 0; padding: 0; min-height: 100%; background: #151515; color: #d1d1d1; overflow: hidden }
  .month header { display: flex; align-items: center; justify-content: space-between; height: 44px; padding: 0 8px }
  .month button { all: unset; box-sizing: border-box; cursor: pointer; text-align: center }
  .month button:disabled { color: #404040; cursor: default }
  .month header button { width: 44px; line-height: 44px; font-size: 22px }
  .days { display: grid; grid-template-columns: repeat(7, 1fr); grid-auto-rows: 40px; place-items: center; font-size: 15px }
  .days span { color: #787878; font-size: 13px }
  .days button { position: relative; width: 34px; line-height: 34px; border-radius: 17px }
  .days .busy::after { content: ''; position: absolute; left: 15px; bottom: 1px; width: 4px; height: 4px; border-radius: 2px; background: #e9bd85 }
  .days .chosen { background: #e9bd85; color: #000 }
`);

const script = new Markup(`
  addEventListener('click', ({ target }) => {
    if (target.dataset.month)
      document.querySelectorAll('.month').forEach((month, index) => (month.hidden = index !== Number(target.dataset.month)));
    if (!target.dataset.command) return;
    document.querySelector('.chosen')?.classList.remove('chosen');
    target.classList.add('chosen');
  });
`);

/** The last twelve months, one at a time. A tap on a day reports it to the app. */
export const calendar = (today: string, busyDays: string[]) => {
  const [year = 0, month = 0] = today.split('-').map(Number);

  const dayButton = (date: Date) => {
    const day = date.toISOString().slice(0, 10);
    const command = { command: 'setCabinetAccessRecordDateTime', payload: { dateTimeStr: day } };
    const classes = [busyDays.includes(day) && 'busy', day === today && 'chosen'].filter(Boolean).join(' ');
    return html`<button aria-label="${day}" class="${classes}" data-command="${JSON.stringify(command)}" ${day > today && 'disabled'}>${date.getUTCDate()}</button>`;
  };

  const monthView = (back: number) => {
    const dateOf = (day: number, monthsLater = 0) =>
      new Date(Date.UTC(year, month - 1 - back + monthsLater, day));
    const first = dateOf(1);
    return html`<div class="month" ${back > 0 && 'hidden'}>
      <header>
        <button aria-label="上个月" data-month="${back + 1}" ${back === MONTHS - 1 && 'disabled'}>‹</button>
        ${first.getUTCFullYear()}年${first.getUTCMonth() + 1}月
        <button aria-label="下个月" data-month="${back - 1}" ${back === 0 && 'disabled'}>›</button>
      </header>
      <div class="days">
        ${[...'日一二三四五六', ...Array<string>(first.getUTCDay()).fill('')].map(text => html`<span>${text}</span>`)}
        ${Array.from({ length: dateOf(0, 1).getUTCDate() }, (_, index) => dayButton(dateOf(index + 1)))}
      </div>
    </div>`;
  };

  return html`<style>${style}</style>${Array.from({ length: MONTHS }, (_, back) => monthView(back))}<script>${script}</script>`;
};
