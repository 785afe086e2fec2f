// biome-ignore lint/suspicious/noExplicitAny: each event's own listeners name what it carries.
type Listener = (...args: any[]) => void;

const listeners = new Map<string, Set<Listener>>();

/** App-wide notices by name. Emitting is synchronous; what a listener throws reaches no other listener. */
export const eventBus = {
  on(name: string, listener: Listener): { remove(): void } {
    const own = listeners.get(name) ?? new Set();
    listeners.set(name, own.add(listener));
    return { remove: () => void own.delete(listener) };
  },

  emit(name: string, ...args: unknown[]): void {
    for (const listener of [...(listeners.get(name) ?? [])]) {
      try {
        listener(...args);
      } catch (error) {
        console.error(error);
      }
    }
  },
};
