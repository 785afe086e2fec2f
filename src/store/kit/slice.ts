import type { Action } from 'redux';

/**
 * A slice's reducer, typed by the actions it handles. For any other action `change` must return the same
 * slice, so that no subscriber re-renders.
 */
export const sliceReducer =
  <Slice, Known extends Action>(initialState: Slice, change: (slice: Slice, action: Known) => Slice) =>
  (slice: Slice = initialState, action: Action): Slice =>
    change(slice, action as Known);

/** The slice with these fields. Equal values keep their identity: what is unchanged neither renders nor is written. */
export const patched = <Slice extends object>(slice: Slice, fields: Partial<Slice>): Slice => {
  const changes = Object.entries(fields).filter(
    ([name, value]) => JSON.stringify(slice[name as keyof Slice]) !== JSON.stringify(value),
  );
  return changes.length > 0 ? { ...slice, ...Object.fromEntries(changes) } : slice;
};

/** The status of a slice's request, stored and compared as text. */
export const StoreStatusCode = {
  IDLE: '0',
  DOING: '1',
  /** For a paged list: more pages may follow. */
  DONE: '2',
  NO_MORE_DATA: '3',
  NO_DATA: '4',
  FAILED: '-1',
  CANCELLED: '-2',
} as const;
export type StoreStatusCode = (typeof StoreStatusCode)[keyof typeof StoreStatusCode];

export const statusTips = {
  '0': '点击请求',
  '1': '正在请求中...',
  '2': '请求成功',
  '3': '请求成功,没有更多数据了',
  '4': '请求成功,数据为空',
  '-1': '请求出错',
} as const;

/** The two status fields of most slices. */
export const statusOf = (statusCode: keyof typeof statusTips) => ({
  statusCode,
  statusTip: statusTips[statusCode] as string,
});

/** The same as a number, in the slices of messages and short videos. */
export const RequestStatus = { INITIAL: 0, DOING: 100, DONE: 200, ERROR: 500 } as const;
export type RequestStatus = (typeof RequestStatus)[keyof typeof RequestStatus];
