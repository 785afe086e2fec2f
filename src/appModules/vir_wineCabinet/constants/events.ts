/** The general cabinet's events on the event bus; each value equals its name. */
export const EventNames = {
  cabinetChangedListener: 'cabinetChangedListener',
  startWineLablePollingTask: 'startWineLablePollingTask',
} as const;

declare module '@/utils/eventBus' {
  interface EventPayloads {
    /** A general cabinet was created. */
    cabinetChangedListener: [nothing: object];
    /** A label photo was queued. */
    startWineLablePollingTask: [nothing: object];
  }
}
