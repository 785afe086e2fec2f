import type { Action } from 'redux';
import { currentStore } from '@/store/currentStore';
import type { Outcome } from '@/store/kit/submitOnce';

/** Starts a cabinet request and resolves with its outcome, for `submitOnce`. */
export const outcomeOf = <Data>(
  start: (
    onSuccess: (data: Data) => void,
    onError: (message: string, detail?: unknown, isUnknown?: boolean) => void,
  ) => Action,
) =>
  new Promise<Outcome<Data>>(resolve =>
    currentStore().dispatch(
      start(
        result => resolve({ result }),
        (error, _detail, isUnknown) => resolve({ error, isUnknown }),
      ),
    ),
  );

/** The same for a request that only reads: resolves with its data, or rejects. */
export const readData = async <Data>(...args: Parameters<typeof outcomeOf<Data>>) => {
  const { result, error } = await outcomeOf(...args);
  if (!result) throw new Error(error);
  return result;
};
