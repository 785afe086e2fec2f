import { reportError } from '@/platform/reportError';
/**
 * Event name → the listener's arguments. The main app's events are in `constants/events.ts`; a sub-app adds its
 * own with `declare module '@/utils/eventBus'`.
 */
// biome-ignore lint/suspicious/noEmptyInterface: filled by declaration merging.
export interface EventPayloads {}

export type EventName = keyof EventPayloads;
export type EventListener<Name extends EventName> = (...args: EventPayloads[Name]) => void;

const listeners = new Map<EventName, Set<(...args: never) => void>>();

/** Emitting is synchronous; an error in one listener doesn't stop the others. */
export const eventBus = {
  on<Name extends EventName>(name: Name, listener: EventListener<Name>): { remove(): void } {
    const own = listeners.get(name) ?? new Set();
    listeners.set(name, own.add(listener));
    return { remove: () => void own.delete(listener) };
  },

  emit<Name extends EventName>(name: Name, ...args: EventPayloads[Name]): void {
    for (const listener of [...(listeners.get(name) ?? [])]) {
      try {
        (listener as EventListener<Name>)(...args);
      } catch (error) {
        reportError(error);
      }
    }
  },
};
