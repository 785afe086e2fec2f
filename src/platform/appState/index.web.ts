import { onPhone, phone } from '../phone/phone';
import type { AppState, AppStateName } from './types';

const hidden = () => typeof document !== 'undefined' && document.hidden;

let state: AppStateName = hidden() ? 'background' : 'active';
onPhone('appState', next => {
  state = next;
});
if (typeof document !== 'undefined')
  document.addEventListener('visibilitychange', () =>
    phone.send('appState', hidden() ? 'background' : 'active'),
  );

export const appState: AppState = {
  current: () => state,
  onChange: listener => onPhone('appState', listener),
};
