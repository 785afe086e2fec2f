import type { Action, Reducer } from 'redux';
import { type PersistConfig, type PersistedState, persistReducer } from 'redux-persist';
import type { PersistPartial } from 'redux-persist/es/persistReducer';
import { storage } from '@/platform/storage';

type Slices = Record<string, object>;
type Stored = Record<string, unknown>;

/**
 * Merges the stored fields into the defaults, one level deep. Keys and fields that only the stored record has
 * are dropped; a stored null counts as a value.
 */
export const mergeState = <State extends object>(defaults?: State, stored?: object): State => {
  const result: Stored = {};
  for (const [key, initial] of Object.entries(defaults ?? {})) {
    const held = (stored as Stored | undefined)?.[key] as Stored | undefined;
    const copy: Stored = { ...(initial as object) };
    if (held) for (const field of Object.keys(copy)) if (held[field] !== undefined) copy[field] = held[field];
    result[key] = copy;
  }
  return result as State;
};

interface Branch {
  key: string;
  version: number;
  /** The slices that survive a version change, each with its initial value. */
  migrated: () => Slices;
  whitelist?: string[];
  blacklist?: string[];
  /** Transforms a slice before it is written and after it was read. */
  transforms?: PersistConfig<unknown>['transforms'];
}

let isIncomplete = false;

/**
 * Whether the phone refused to read a part of the stored state. It comes back at the next start, so keep the files
 * that it may refer to.
 */
export const isStoredStateIncomplete = () => isIncomplete;

const stateStorage = {
  ...storage,
  async getItem(key: string) {
    try {
      return await storage.getItem(key);
    } catch (error) {
      isIncomplete = true;
      throw error;
    }
  },
};

/** How one branch of the store is written and restored. */
// biome-ignore lint/suspicious/noExplicitAny: the library's two types for a branch are incompatible.
export const persistBranch = ({ migrated, ...branch }: Branch): PersistConfig<any> => ({
  ...branch,
  storage: stateStorage,
  // A time-out would start the app empty and overwrite what is stored.
  timeout: 0,
  // @ts-expect-error The library accepts a function here, but its types allow only a boolean.
  deserialize: parseOrNothing,
  async migrate(stored, version) {
    if (!stored) return stored;
    const readable = Object.fromEntries(Object.entries(stored).filter(([, slice]) => slice !== undefined));
    if (stored._persist.version === version) return readable as PersistedState;
    return { ...mergeState(migrated(), readable), _persist: stored._persist } as PersistedState;
  },
});

/** The branch's reducer, wrapped so that its state is written and restored. */
export const persisted = <State, Change extends Action, Initial>(
  config: ReturnType<typeof persistBranch>,
  reducer: Reducer<State, Change, Initial>,
) => persistReducer(config, reducer as Reducer) as unknown as Reducer<State & PersistPartial, Change>;

const parseOrNothing = (text: string) => {
  try {
    return JSON.parse(text);
  } catch {
    return undefined;
  }
};
