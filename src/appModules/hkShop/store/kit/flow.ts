import { call, put } from 'typed-redux-saga';
import { requstCode, requstFailToastString } from '@/constants/hkReplies';
import { reportError } from '@/platform/reportError';
import { isOutcomeUnknown, type Reply } from '@/store/api/httpClient';
import { safeCall } from '@/store/kit/request';
import { type SubAppWatcher, watch } from '@/store/kit/watch';
import { hkAPI } from '../api/hkAPI';
import { currentLogin, refreshSubject, type SubjectClient } from '../session/refreshSubject';
import { type CallbackPair, creatorOf, type WithCallBack } from './creators';
import type { Phases } from './phases';
import { isSuccess, unknownOutcome } from './replies';

const { requstNetError, apiNoLoginMessage } = requstFailToastString;

type StartAction = { type: string; subApp: 'hkShop'; params: unknown };

export type Outcome<Body> =
  | { body: Body; error?: undefined; isUnknown?: undefined }
  | { body?: Body; error: string; isUnknown?: boolean };

interface FlowOptions<Start, Body> {
  /** The client with which the login subject is refreshed first. */
  refresh?: SubjectClient;
  /** Orders refresh it once more, after the requesting action. */
  refreshesTwice?: boolean;
  beforeSend?: (start: Start) => void;
  /** Returns why the reply is a failure. By default it is one when it has no body. */
  test?: (reply: Reply<NoInfer<Body>>) => string | undefined;
  /** A further action for the store, put before the success action. */
  alsoPut?: (body: NoInfer<Body>) => { type: string } | undefined;
  report?: (start: Start, outcome: Outcome<NoInfer<Body>>) => void;
  /** Calls back before the result is put. */
  reportsFirst?: boolean;
  /**
   * Only the newest start since the last reset reaches the store; the others still call back. A function names
   * the slot, for slices that hold several.
   */
  latest?: true | ((start: Start) => string);
  /** Customer data: it isn't stored when another customer has logged in meanwhile. */
  isPrivate?: boolean;
}

/** The watchers of one request: refresh, put requesting, send, test, put the result, call back. */
// biome-ignore lint/suspicious/noExplicitAny: the compiler checks the options once before it has inferred `Body` from `send`.
export const flow = <Start extends StartAction, Body = any>(
  creator: ((...args: never[]) => Start) & { types: Phases },
  send: (start: NoInfer<Start>) => Promise<Reply<Body>>,
  row: FlowOptions<NoInfer<Start>, Body> = {},
): SubAppWatcher<'hkShop'>[] => {
  const { types } = creator;
  const { refresh, latest, test = needsBody } = row;
  const newest = new Map<string, Start>();

  function* worker(start: Start) {
    const slot = typeof latest === 'function' ? latest(start) : '';
    if (latest) newest.set(slot, start);
    const { username } = currentLogin;
    const isCurrent = () =>
      (!latest || newest.get(slot) === start) && (!row.isPrivate || currentLogin.username === username);
    function* putPhase(type?: string, result?: object) {
      if (type && isCurrent()) yield* put({ type, params: start.params, ...result });
    }

    if (refresh) yield* refreshSubject(refresh);
    yield* putPhase(types.requsting);
    if (refresh && row.refreshesTwice) yield* refreshSubject(refresh);
    safeCall(row.beforeSend, start);

    const outcome = yield* call(async (): Promise<Outcome<Body>> => {
      try {
        const reply = await send(start);
        return {
          body: reply.data ?? undefined,
          error: test(reply),
          isUnknown: isOutcomeUnknown(reply),
        } as Outcome<Body>;
      } catch (error) {
        // Params that can't be sent must not leave the page waiting.
        reportError(error);
        return { error: requstNetError };
      }
    });

    // Without a refresh, nothing else would notice that the login has expired.
    if (!refresh && currentLogin.authToken && messageOf(outcome.body, '') === apiNoLoginMessage)
      yield* refreshSubject(hkAPI);

    if (row.reportsFirst) safeCall(row.report, start, outcome);
    if (outcome.error === undefined) {
      const further = row.alsoPut?.(outcome.body);
      if (further && isCurrent()) yield* put(further);
      yield* putPhase(types.success, { res: outcome.body });
    } else yield* putPhase(types.error, { res: outcome.body, err: outcome.error });
    if (!row.reportsFirst) safeCall(row.report, start, outcome);
  }

  function* forgetRunning() {
    newest.clear();
  }

  const resets = latest && types.reset ? [watch(creatorOf(types.reset), forgetRunning)] : [];
  return [watch(creator, worker), ...resets];
};

// ---- Response checks

/** The server's message, from a body of any shape. */
export const messageOf = (body: unknown, fallback: string = requstNetError) => {
  const { message, errorMsg } = Object(body);
  return [errorMsg, message].find((text): text is string => typeof text === 'string' && !!text) ?? fallback;
};

export const needsBody = ({ ok, data }: Reply<unknown>) => (ok && data ? undefined : requstNetError);

export const needsOk = ({ ok }: Reply<unknown>) => (ok ? undefined : requstNetError);

export const needsList = ({ ok, data }: Reply<unknown>) =>
  ok && Array.isArray(data) ? undefined : messageOf(ok && data);

export const needsSuccess = ({ ok, data }: Reply<{ code?: number }>) =>
  ok && isSuccess(data) ? undefined : messageOf(data);

export const needsObject = (reply: Reply<{ code?: number; object?: unknown }>) =>
  needsSuccess(reply) ?? (reply.data?.object ? undefined : messageOf(reply.data));

/** For operations that may answer without a code: only a code other than success is a refusal. */
export const needsNoRefusal = (reply: Reply<unknown>) => {
  const { code = requstCode.success } = Object(reply.data);
  return (
    needsOk(reply) ?? (code === null || isSuccess({ code }) ? undefined : messageOf(reply.data, '操作失败'))
  );
};

// ---- Callback styles

export const netError = (message: string) => ({ code: requstCode.netError as number, message });
export const failed = (message: string) => ({ code: requstCode.fail as number, message });
export const notDone = (errorMsg: string) => ({ operator: false, errorMsg });

/** Adds to a failure object what `mayHaveHappened` reads. */
export const withOutcome = <Failure extends object>(
  failure: Failure,
  { isUnknown }: { isUnknown?: boolean },
) => (isUnknown ? { ...failure, ...unknownOutcome } : failure);

/** Gives `callBack` the body, or the family's failure object. */
export const toCallBack =
  <Failure extends object>(failure: (message: string) => Failure) =>
  <Body>({ params }: { params?: WithCallBack<NoInfer<Body | Failure>> }, outcome: Outcome<Body>) =>
    params?.callBack?.(
      outcome.error === undefined ? outcome.body : withOutcome(failure(outcome.error), outcome),
    );

export const toCallbackPair = <Body>(start: CallbackPair<NoInfer<Body>>, outcome: Outcome<Body>) =>
  outcome.error === undefined ? start.callbackSuccess?.(outcome.body) : start.callbackError?.(outcome.error);

/** The outcome with a changed success body. */
export const mapBody = <Body, Result>(
  outcome: Outcome<Body>,
  map: (body: Body) => Result,
): Outcome<Result> =>
  outcome.error === undefined
    ? { body: map(outcome.body) }
    : { error: outcome.error, isUnknown: outcome.isUnknown };
