import { AppState as System } from 'react-native';
import type { AppState, AppStateName } from './types';

export const appState: AppState = {
  current: () => named(System.currentState),
  onChange: listener => System.addEventListener('change', state => listener(named(state))),
};

// Before the first change the system may also report "unknown".
const named = (state: string): AppStateName =>
  state === 'background' || state === 'inactive' ? state : 'active';
