import { applyMiddleware, legacy_createStore } from 'redux';
import createSagaMiddleware from 'redux-saga';
import { expect, test, vi } from 'vitest';
import { lazyWorkers, runSubApp, runWatchers, type Watcher, watch, watchWithCancel } from './watch';

const go = (id: number) => ({ type: 'GO', id });
const goByName = (name: string, callBack?: () => void) => ({ type: 'GO', name, callBack });
const stop = () => ({ type: 'STOP' });

const start = (watcher: Watcher) => run(() => runWatchers([watcher]));
const run = (saga: () => Generator) => {
  const runner = createSagaMiddleware();
  const store = legacy_createStore(() => null, applyMiddleware(runner));
  runner.run(saga);
  return store.dispatch;
};
/** Resolves after all pending promise callbacks. */
const settle = () => new Promise(setImmediate);

test('actions keep their order while the worker loads, and an error ends one worker alone', async () => {
  const seen: number[] = [];
  const silent = vi.spyOn(console, 'error').mockImplementation(() => {});
  function* work({ id }: { id: number }) {
    if (id === 2) throw new Error('thrown by a page');
    seen.push(id);
  }
  const dispatch = start(watch(go, lazyWorkers(async () => ({ work }))('work')));
  for (const id of [1, 2, 3]) dispatch({ type: 'GO', id });
  await settle();
  dispatch({ type: 'GO', id: 4 });
  expect(seen).toEqual([1, 3, 4]);
  expect(silent).toHaveBeenCalledOnce();
});

test('a chunk that fails to load is retried, and its worker gets every action since', async () => {
  vi.useFakeTimers();
  const offline = vi.spyOn(console, 'error').mockImplementation(() => {});
  const seen: number[] = [];
  function* work({ id }: { id: number }) {
    seen.push(id);
  }
  const load = vi.fn(async () => ({ work })).mockRejectedValueOnce(new Error('no network'));
  const dispatch = start(watch(go, lazyWorkers(load)('work')));
  dispatch({ type: 'GO', id: 1 });
  await vi.advanceTimersByTimeAsync(1000);
  dispatch({ type: 'GO', id: 2 });
  expect(seen).toEqual([]);
  await vi.advanceTimersByTimeAsync(2000);
  expect(seen).toEqual([1, 2]);
  expect(load).toHaveBeenCalledTimes(2);
  offline.mockRestore();
  vi.useRealTimers();
});

test('a cancel stops every running worker of its watcher, and the next start runs again', async () => {
  const done: number[] = [];
  function* work({ id }: { id: number }): Generator {
    yield Promise.resolve();
    done.push(id);
  }
  const dispatch = start(watchWithCancel(go, stop, lazyWorkers(async () => ({ work }))('work')));
  dispatch({ type: 'STOP' });
  dispatch({ type: 'GO', id: 1 });
  dispatch({ type: 'GO', id: 2 });
  await settle();
  dispatch({ type: 'GO', id: 3 });
  dispatch({ type: 'GO', id: 4 });
  dispatch({ type: 'STOP' });
  dispatch({ type: 'GO', id: 5 });
  await settle();
  expect(done).toEqual([1, 2, 5]);
});

test('a worker can be cancelled from inside the callback that it calls', async () => {
  const done: string[] = [];
  function* work({ name, callBack }: { name: string; callBack?: () => void }): Generator {
    yield Promise.resolve();
    callBack?.();
    yield Promise.resolve();
    done.push(name);
  }
  const dispatch = start(watchWithCancel(goByName, stop, lazyWorkers(async () => ({ work }))('work')));
  const restart = () => {
    dispatch({ type: 'STOP' });
    dispatch({ type: 'GO', name: 'second' });
  };
  dispatch({ type: 'GO', name: 'first', callBack: restart });
  await settle();
  expect(done).toEqual(['second']);
});

test("a sub-app's watchers load with its first action and miss nothing that follows", async () => {
  const open = (id: number) => ({ type: 'OPEN', subApp: 'cellar' as const, id });
  const log: string[] = [];
  function* work({ id }: { id: number }): Generator {
    log.push(`start ${id}`);
    yield Promise.resolve();
    log.push(`end ${id}`);
  }
  const load = vi.fn(async () => [watchWithCancel(open, stop, work)]);
  const dispatch = run(() => runSubApp('cellar', load));
  dispatch(go(0));
  expect(load).not.toHaveBeenCalled();

  for (const action of [open(1), stop(), open(2), open(3)]) dispatch(action);
  await settle();
  dispatch(open(4));
  expect(log).toEqual(['start 1', 'start 2', 'start 3', 'end 2', 'end 3', 'start 4']);
  expect(load).toHaveBeenCalledOnce();
});
