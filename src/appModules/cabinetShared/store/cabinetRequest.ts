import type { Action } from 'redux';
import { call, put, race, type SagaGenerator, take } from 'typed-redux-saga';
import { reportError } from '@/platform/reportError';
import { isOutcomeUnknown } from '@/store/api/httpClient';
import { safeCall } from '@/store/kit/request';
import type { CabinetApiResponse, CabinetReply } from './createCabinetClient';
import type { CabinetStart, WithBody, WithCode, WithText } from './phaseActions';

export const NETWORK_FAILURE = '网络请求失败，请稍候再试';

export interface Failure {
  ok: false;
  /** The server's text, or `NETWORK_FAILURE`. */
  message: string;
  code: number;
  /** Whatever the HTTP status. */
  body?: CabinetApiResponse;
  /** The body, when it came with an HTTP success. */
  refusal?: CabinetApiResponse;
  /** No usable response came, so the server may have done it all the same. */
  isUnknown?: boolean;
}

export type Outcome<Data> = { ok: true; data: Data; body: CabinetApiResponse<Data> } | Failure;

type TextField = 'resultMessage' | 'resultMsg';

const failureOf = (
  body?: CabinetApiResponse,
  isHttpSuccess = false,
  field: TextField = 'resultMessage',
): Failure => {
  const text = body?.[field];
  return {
    ok: false,
    message: (typeof text === 'string' && text) || NETWORK_FAILURE,
    code: body?.resultCode ?? 0,
    body,
    refusal: isHttpSuccess ? body : undefined,
  };
};

/** Succeeds when the response says so. A response that comes after a logout counts as none. */
export function* cabinetRequest<Data>(
  send: () => CabinetReply<Data>,
  textField?: TextField,
): SagaGenerator<Outcome<Data | undefined>> {
  try {
    const { reply } = yield* race({ reply: call(send), logout: take('account_init_LoginStateFlase') });
    const body = reply?.data ?? undefined;
    if (reply?.ok && body?.resultState) return { ok: true, data: body.resultData ?? undefined, body };
    return { ...failureOf(body, reply?.ok, textField), isUnknown: reply && isOutcomeUnknown(reply) };
  } catch (error) {
    reportError(error);
    return failureOf();
  }
}

/** Like `cabinetRequest`, but a response without `resultData` is a failure. */
export function* cabinetData<Data>(
  send: () => CabinetReply<Data>,
  textField?: TextField,
): SagaGenerator<Outcome<Data>> {
  const outcome = yield* cabinetRequest(send, textField);
  if (!outcome.ok) return outcome;
  const { data, body } = outcome;
  return data === undefined
    ? failureOf(body, true, textField)
    : { ok: true, data, body: { ...body, resultData: data } };
}

export const withText = ({ message }: Failure): WithText => [message];
export const withCode = ({ message, code }: Failure): WithCode => [message, code];
export const withBody = ({ message, body, isUnknown }: Failure): WithBody => {
  if (isUnknown) return [message, body, isUnknown];
  return body ? [message, body] : [message];
};

interface Phases<Data> {
  requesting: () => Action;
  success: (data: Data) => Action;
  error: (err: string, code?: number) => Action;
}

/** The status creators that `phaseActions` made under this name. */
export const phasesOf = <Name extends string, Group extends Record<`${Name}Success`, unknown>>(
  group: Group,
  name: Name,
) => {
  const creators = group as Record<string, unknown>;
  return {
    requesting: creators[`${name}Requesting`],
    success: creators[`${name}Success`],
    error: creators[`${name}Error`],
  } as Phases<Group[`${Name}Success`] extends (data: infer Data) => unknown ? Data : never>;
};

/** Numbers the loads of one list. Call it as a load starts; the result tells whether that load is still the newest. */
export const loadCounter = () => {
  let newest = 0;
  return () => {
    const own = ++newest;
    return () => own === newest;
  };
};

interface Flow<Params, Data, FailureArgs> {
  request: (params: Params) => SagaGenerator<Outcome<Data>>;
  /** What the error callback gets: `withText`, `withCode` or `withBody`. */
  failure: (failure: Failure) => FailureArgs;
  phases?: Phases<NoInfer<Data>>;
  /** Only the newest load reaches the store. The callbacks of older ones still run, to end a refresh. */
  storesNewestOnly?: boolean;
}

/** The worker of a start action with positional callbacks. The store changes before a callback runs. */
export const requestFlow = <Params, Data, FailureArgs extends unknown[]>({
  request,
  failure,
  phases,
  storesNewestOnly,
}: Flow<Params, Data, FailureArgs>) => {
  const startLoad = loadCounter();
  return function* (start: CabinetStart<Params, Data, FailureArgs>) {
    const isNewest = startLoad();
    if (phases) yield* put(phases.requesting());
    safeCall(start.callbackBefore);
    const outcome = yield* request(start.params);
    if (phases && (!storesNewestOnly || isNewest()))
      yield* put(outcome.ok ? phases.success(outcome.data) : phases.error(outcome.message, outcome.code));
    if (outcome.ok) safeCall(start.callbackSuccess, outcome.data);
    else safeCall(start.callbackError, ...failure(outcome));
  };
};

/** The same outcome with other data. */
export const mapData = <Data, Mapped>(
  outcome: Outcome<Data>,
  map: (data: Data) => Mapped,
): Outcome<Mapped> => {
  if (!outcome.ok) return outcome;
  const data = map(outcome.data);
  return { ok: true, data, body: { ...outcome.body, resultData: data } };
};
