import type { AddressInfo } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';
import type { Rule } from '@standin/control';
import { createServer } from '@standin/server';
import {
  type Action,
  applyMiddleware,
  combineReducers,
  legacy_createStore,
  type Middleware,
  type Reducer,
} from 'redux';
import createSagaMiddleware, { type Task } from 'redux-saga';
import { beforeAll, beforeEach } from 'vitest';
import { setBackendOrigin } from '@/platform/backend/index.web';
import { mainlandShopApi } from '@/store/api/mainlandShopApi';
import { shopHelper } from '@/utils/shopHelper';
import { runWatchers, type Watcher } from './watch';

interface ArrivedRequest {
  path: string;
  query: Record<string, string>;
  headers: Record<string, string>;
  body: unknown;
}

/** The stand-in servers, reset and logged out before each test of the file. */
export const testServers = () => {
  let address = '';

  const control = async <Answer>(name: string, body?: object): Promise<Answer> => {
    const headers = { 'content-type': 'application/json' };
    const sent = body && { method: 'POST', headers, body: JSON.stringify(body) };
    return (await fetch(`${address}/_control/${name}`, sent)).json();
  };

  beforeAll(async () => {
    const server = await createServer();
    await server.listen({ port: 0, host: '127.0.0.1' });
    address = `http://127.0.0.1:${(server.server.address() as AddressInfo).port}`;
    setBackendOrigin(address);
    return () => server.close();
  });
  beforeEach(async () => {
    await control('reset', {});
    mainlandShopApi.setMainlandShopToken('', '');
  });

  return {
    /** What arrived, oldest first. */
    requests: (path: string) => control<ArrivedRequest[]>(`requests?path=${encodeURIComponent(path)}`),
    /** Delays, replaces or drops the responses to the next requests whose path contains `path`. */
    fault: (rule: Rule) => control('rules', rule),
    /** The SMS and mails that the servers have sent. */
    outbox: () => control<{ to: string; code: string }[]>('outbox'),
    /** Puts the seeded member into the client's headers. */
    async logIn() {
      const [userName, password] = ['13800138000', 'grape-2026'];
      const signature = shopHelper.getShopApiMd5SignStr(userName + password);
      const { Secret, Aun } = (await mainlandShopApi.login(userName, password, signature)).data!.ResultData!;
      mainlandShopApi.setMainlandShopToken(Secret, Aun);
    },
  };
};

/** The same servers plus a fresh store for each test, with the given slices and watcher lists. */
export const testShop = <State extends Record<string, unknown>>(
  slices: { [Key in keyof State]: Reducer<State[Key], Action> },
  ...features: Watcher[][]
) => {
  let store: ReturnType<typeof openStore<State>>;
  const servers = testServers();
  beforeEach(() => {
    store = openStore(slices, features);
  });

  return {
    ...servers,
    dispatch: (action: Action) => void store.dispatch(action),
    state: () => store.getState(),
    /** Waits until no worker runs any more. */
    settle: () => store.settle(),
    /** The types of all actions and the calls of all `logCall` callbacks, in their order. */
    actionLog: () => store.actionLog,
    /** A callback that adds its name and arguments to the action log. */
    logCall:
      (name: string) =>
      (...given: unknown[]) =>
        void store.actionLog.push([name, ...given]),
  };
};

const openStore = <State extends Record<string, unknown>>(
  slices: { [Key in keyof State]: Reducer<State[Key], Action> },
  features: Watcher[][],
) => {
  const actionLog: unknown[] = [];
  const note: Middleware = () => next => action => {
    actionLog.push((action as Action).type);
    return next(action);
  };

  // Every task that a watcher forks is a worker.
  const workers: Task[] = [];
  const runner = createSagaMiddleware({
    sagaMonitor: {
      effectResolved: (_, result) => {
        if (isTask(result)) workers.push(result);
      },
    },
  });
  // combineReducers can't infer these types from a generic table.
  const reducer = combineReducers(slices) as unknown as Reducer<State, Action>;
  const store = legacy_createStore(reducer, applyMiddleware(note, runner));
  const root = runner.run(runWatchers, features.flat());

  return {
    ...store,
    actionLog,
    async settle() {
      while (workers.some(worker => worker.isRunning() && worker !== root)) await wait(1);
    },
  };
};

const isTask = (result: unknown): result is Task => typeof (result as Task)?.isRunning === 'function';
