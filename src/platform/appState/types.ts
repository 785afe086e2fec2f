/** 'inactive' is iOS's state while a call or the app switcher covers the app. */
export type AppStateName = 'active' | 'inactive' | 'background';

export interface AppState {
  current(): AppStateName;
  onChange(listener: (state: AppStateName) => void): { remove(): void };
}
