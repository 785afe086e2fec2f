import type { Action } from 'redux';
import { testShop } from '@/store/kit/testShop';
import { BindCabinetActions } from './bindCabinet/actions';
import { WineCabinetRootStore } from './WineCabinetRootStore';
import { wineCabinetWatchers } from './wineCabinetWatchers';

export const OWNER = '13800138002';

/** For tests: the cabinet branch with its watchers, against the stand-in. */
export const testCabinet = () => {
  const shop = testShop({ WineCabinetRootStore }, wineCabinetWatchers);

  const run = async (...actions: Action[]) => {
    for (const action of actions) shop.dispatch(action);
    await shop.settle();
  };

  return {
    ...shop,
    /** Dispatches the actions at once and waits for their workers. */
    run,
    state: () => shop.state().WineCabinetRootStore,
    open: (id: number, userName = OWNER) =>
      run(BindCabinetActions.saveCurrentUserName(userName), BindCabinetActions.saveCurrentCabinet({ id })),
    /** The logged calls of callbacks, without the actions. */
    calls: () => shop.actionLog().filter(Array.isArray),
    /** What a request's success callback gets; rejects with its failure text. */
    result: <Data>(start: (onSuccess: (data: Data) => void, onError: (message?: string) => void) => Action) =>
      new Promise<Data>((resolve, reject) =>
        shop.dispatch(start(resolve, message => reject(new Error(message)))),
      ),
  };
};
