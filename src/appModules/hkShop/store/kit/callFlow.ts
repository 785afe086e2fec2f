import type { Action } from 'redux';
import { currentStore } from '@/store/currentStore';

/** Starts a flow whose params take a `callBack`, and resolves with what that gets. */
export const callFlow = <Params extends { callBack?: (result: never) => void }>(
  start: (params: Params) => Action,
  params: NoInfer<Omit<Params, 'callBack'>>,
) =>
  new Promise<Parameters<NonNullable<Params['callBack']>>[0]>(callBack =>
    currentStore().dispatch(start({ ...params, callBack } as unknown as Params)),
  );
