import type { Action } from 'redux';
import { LoadDataStateCode } from '../../constants/LoadDataStateCode';
import type { OlderPhases, Phase, Phases } from './phases';

const { RefreshToGetMore, LoadingData, LoadSuccess, NetworkError, NoData, NoDataToAll } = LoadDataStateCode;

interface Loaded<Data> {
  loadDataStateCode: LoadDataStateCode;
  ResultData: Data;
}

export interface Paged<Item> extends Loaded<Item[]> {
  /** The page to request next. */
  page: number;
}

/** Each case returns the fields that change, or nothing to keep the slice. */
type Cases<Slice> = Record<string, (slice: Slice, action: never) => Partial<Slice> | undefined>;

export const reducerOf =
  <Slice extends object>(initial: Slice, cases: NoInfer<Cases<Slice>>) =>
  (slice = initial, action: Action): Slice => {
    const change = Object.hasOwn(cases, action.type) && cases[action.type]?.(slice, action as never);
    return change ? { ...slice, ...change } : slice;
  };

export const notLoaded = <Data>(ResultData: Data): Loaded<Data> => ({
  loadDataStateCode: RefreshToGetMore,
  ResultData,
});

export const loaded = <Data>(ResultData: Data): Loaded<Data> => ({
  loadDataStateCode: LoadSuccess,
  ResultData,
});

export const inState = (loadDataStateCode: LoadDataStateCode) => ({ loadDataStateCode });

/** The requesting and error cases that leave the data alone. */
export const progressOf = ({ requsting = '', error = '' }: Phases) => ({
  [requsting]: () => inState(LoadingData),
  [error]: () => inState(NetworkError),
});

/**
 * The common slice: `read` takes the payload from a body. Without one the old data stays, unless the slice
 * `clears` it on a failure, or already when the request starts.
 */
export const dataSlice = <Body, Data>(
  types: OlderPhases,
  initial: Data,
  read: (body: Body) => NoInfer<Data> | undefined,
  clears?: 'onFailure' | 'onRequest',
) => {
  const emptied = clears && { ResultData: initial };
  return reducerOf(notLoaded(initial), {
    [types.requsting]: () => ({ ...inState(LoadingData), ...(clears === 'onRequest' && emptied) }),
    [types.error]: () => ({ ...inState(NetworkError), ...emptied }),
    [types.success]: (_, { res }: Phase<Body>) => {
      const data = read(res);
      return data === undefined ? { ...inState(RefreshToGetMore), ...emptied } : loaded(data);
    },
  });
};

/** A list that grows page by page. `onPage` says what a response changes. */
export const pagedSlice = <Slice extends Paged<unknown>, Body>(
  types: OlderPhases,
  initial: Slice,
  onPage: (slice: Slice, body: Body) => Partial<Paged<Slice['ResultData'][number]>>,
  moreCases?: NoInfer<Cases<Slice>>,
) =>
  reducerOf(initial, {
    ...progressOf(types),
    [types.reset]: () => initial,
    [types.success]: (slice: Slice, { res }: Phase<Body>) => onPage(slice, res),
    ...moreCases,
  } as Cases<Slice>);

export const firstPage = <Item>(page = 1) => ({ ...notLoaded<Item[]>([]), page, size: 10 });

export const appended = <Item>({ page, ResultData }: Paged<Item>, items: Item[]) => ({
  ...loaded([...ResultData, ...items]),
  page: page + 1,
});

export const ended = ({ ResultData }: Paged<unknown>) => inState(ResultData.length ? NoData : NoDataToAll);
