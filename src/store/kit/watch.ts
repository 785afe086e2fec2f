import type { Action } from 'redux';
import { buffers, type Task } from 'redux-saga';
import { actionChannel, call, cancel, fork, take } from 'typed-redux-saga';
import { reportError } from '@/platform/reportError';
import { loadWithRetry } from '@/utils/loadWithRetry';

type Creator<A extends Action = Action> = (...args: never[]) => A;
type Worker<A> = (action: A) => Generator;

/** A worker in a chunk of its own; `ready` is set once that has loaded. */
interface LazyWorker<W> {
  ready?: W;
  load: () => Promise<W>;
}
type WorkerSource<A> = Worker<A> | LazyWorker<Worker<A>>;

export interface Watcher<C extends Creator = Creator> {
  start: C;
  cancel?: Creator;
  source: WorkerSource<never>;
}

/**
 * A feature's workers, loaded with its first action. Later actions keep their order: they wait for the same
 * chunk, and once it has loaded a worker starts within the dispatch.
 */
export const lazyWorkers = <Module extends object>(load: () => Promise<Module>) => {
  let loading: Promise<Module> | undefined;
  let loaded: Module | undefined;
  return <Name extends keyof Module>(name: Name): LazyWorker<Module[Name]> => ({
    get ready() {
      return loaded?.[name];
    },
    async load() {
      loaded = await (loading ??= loadWithRetry(load));
      return loaded[name];
    },
  });
};

/** Starts a worker for each action of this creator. An exception ends that worker alone. */
export const watch = <C extends Creator>(start: C, source: WorkerSource<ReturnType<C>>): Watcher<C> => ({
  start,
  source,
});

/** Like `watch`; the cancel action stops every worker of this watcher that is still running. */
export const watchWithCancel = <C extends Creator>(
  start: C,
  cancel: Creator,
  source: WorkerSource<ReturnType<C>>,
): Watcher<C> => ({ start, cancel, source });

/** Each action cancels the workers of the earlier ones, so only the newest response counts. */
export const watchLatest = <C extends Creator>(start: C, source: WorkerSource<ReturnType<C>>) =>
  watchWithCancel(start, start, source);

/** Runs the watchers for the life of the store. */
export function* runWatchers(watchers: readonly Watcher[]) {
  const handle = createHandler(watchers);
  while (true) yield* handle(yield* take('*'));
}

/** Every start action of a sub-app carries its name, which is what loads the sub-app's watchers. */
export type SubAppWatcher<Name extends string> = Watcher<Creator<Action & { subApp: Name }>>;

/** Loads a sub-app's watchers with its first action, then handles that action and all later ones in order. */
export function* runSubApp<Name extends string>(
  name: Name,
  load: () => Promise<readonly SubAppWatcher<NoInfer<Name>>[]>,
) {
  const first = yield* take((action: Action) => 'subApp' in action && action.subApp === name);
  const later = yield* actionChannel<Action>('*', buffers.expanding());
  const handle = createHandler(yield* call(() => loadWithRetry(load)));
  yield* handle(first);
  while (true) yield* handle(yield* take(later));
}

/** Creators only wrap their arguments, so empty ones are enough to read the type. */
const typeOf = (creator: Creator) => creator({} as never, {} as never, {} as never).type;

const createHandler = (watchers: readonly Watcher[]) => {
  const entries = watchers.map(({ start, cancel, source }) => ({
    startType: typeOf(start),
    cancelType: cancel && typeOf(cancel),
    source: source as WorkerSource<Action>,
    running: [] as Task[],
  }));
  return function* handle(action: Action) {
    for (const entry of entries) {
      if (action.type === entry.cancelType) yield* cancel(entry.running.splice(0));
      if (action.type !== entry.startType) continue;
      const task = yield* fork(() => cancellable(runWorker(entry.source, action)));
      if (entry.cancelType) entry.running = [...entry.running.filter(other => other.isRunning()), task];
    }
  };
};

function* runWorker(source: WorkerSource<Action>, action: Action) {
  try {
    const worker = typeof source === 'function' ? source : (source.ready ?? (yield* call(source.load)));
    yield* worker(action);
  } catch (error) {
    reportError(error);
  }
}

/**
 * A screen may cancel from inside a callback that the worker is calling. Ending a running generator throws,
 * which would end every watcher of the app, so it is ended at its next step instead.
 */
const cancellable = (worker: Generator): Iterator<unknown> => {
  let busy = false;
  let stopped = false;
  const step = (advance: () => IteratorResult<unknown>) => {
    busy = true;
    const result = advance();
    busy = false;
    return stopped ? worker.return(undefined) : result;
  };
  return {
    next: value => step(() => worker.next(value)),
    throw: error => step(() => worker.throw(error)),
    return(value) {
      stopped = true;
      return busy ? { done: true, value } : worker.return(value);
    },
  };
};
