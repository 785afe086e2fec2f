import type { Task } from 'redux-saga';
import { all, cancel, fork, take } from 'redux-saga/effects';
import { call } from 'typed-redux-saga';

// biome-ignore lint/suspicious/noExplicitAny: a worker names its own action's type, a watcher hands over any.
type Worker = (action: any) => Generator;
type Work = { ready?: Worker; load: () => Promise<Worker> };

/**
 * The workers of a feature, loaded with its first action. Later actions keep their order: they wait for
 * the same chunk, and once it is there a worker starts within the dispatch.
 */
export const workOf = <Module extends object>(load: () => Promise<Module>) => {
  let module: Promise<Module> | undefined;
  return (name: keyof Module): Work => {
    const work: Work = {
      load: async () => (work.ready = (await (module ??= insist(load)))[name] as Worker),
    };
    return work;
  };
};

/** Without its worker a question would stay open for ever: nobody else could tell the page of a failure. */
export const insist = async <Module>(load: () => Promise<Module>): Promise<Module> => {
  while (true)
    try {
      return await load();
    } catch (error) {
      console.error(error);
      await new Promise(resolve => setTimeout(resolve, 3000));
    }
};

/** Starts a worker for each action of the type. What a worker throws ends that worker alone. */
export const watch = (type: string, work: Work) =>
  function* watcher(): Generator {
    while (true) yield fork(run, work, yield take(type));
  };

/** Like `watch`; the cancel type stops every worker of this watcher that still runs. */
export const watchWithCancel = (type: string, cancelType: string, work: Work) =>
  function* watcher(): Generator {
    let running: Task[] = [];
    while (true) {
      const action = (yield take([type, cancelType])) as { type: string };
      if (action.type === cancelType) {
        yield cancel(running);
        running = [];
      }
      if (action.type === type) {
        running = running.filter(task => task.isRunning());
        running.push((yield fork(() => stoppable(run(work, action)))) as Task);
      }
    }
  };

/** Each action stops the workers of the earlier ones: only the newest question's answer counts. */
export const watchLatest = (type: string, work: Work) => watchWithCancel(type, type, work);

/**
 * A screen may cancel from inside a callback that the worker is just calling. A generator can't be ended
 * while it runs, and the error would end every watcher of the app; so it is ended at its next step.
 */
const stoppable = (worker: Generator): Iterator<unknown> => {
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

function* run(work: Work, action: unknown) {
  try {
    const worker = work.ready ?? (yield* call(work.load));
    yield* worker(action);
  } catch (error) {
    console.error(error);
  }
}

/** Holds the place of a watcher that is still to come. */
export function* idle(): Generator {}

/** Starts every watcher of the features and lives as long as they do. */
export function* startAll(features: (() => Record<string, () => Generator>)[]): Generator {
  const watchers = features.flatMap(feature => Object.values(feature()));
  yield all(watchers.filter(watcher => watcher !== idle).map(watcher => fork(watcher)));
}
