import { currentStore } from '@/store/currentStore';
import { selectUserName } from '@/store/selectors';
import { NoticeUtil } from '@/utils/NoticeUtil';

/** With `isUnknown` no usable response came, so the request may have taken effect all the same. */
export type Outcome<Result> =
  | { result: Result; error?: undefined; isUnknown?: undefined }
  | { result?: undefined; error: string; isUnknown?: boolean };

interface Submission<State, Result> {
  send: () => Promise<Outcome<Result>>;
  /** Reads what `send` changes. */
  read: () => Promise<State>;
  /** The result, once the submission has taken effect between the two reads. */
  find: (before: State, now: State) => Result | undefined;
  /** Tells the customer what exists then. It must claim no more than `find` compares. */
  text: string;
  /** Called once it is known to have taken effect. A later submission may find that out, so leave the page alone. */
  onSuccess?: (result: Result) => void;
}

/** Without either field nothing is left to say: the customer has closed a dialog, or has logged out. */
type Answer<Result> = { result?: Result; error?: string; isUnknown?: boolean };

const UNREADABLE = Symbol('unreadable');
const MAX_READ_MS = 2500;
/** A slow server may still be working on a request that has timed out. */
const READ_DELAYS_MS = [1000, 2000];

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

const readInTime = <State>(read: () => Promise<State>) =>
  Promise.race([
    read()
      .catch(read)
      .catch((): typeof UNREADABLE => UNREADABLE),
    wait(MAX_READ_MS).then((): typeof UNREADABLE => UNREADABLE),
  ]);

/** Without `text` nobody knows whether the last submission has succeeded. Closing the dialog submits nothing. */
const askAboutLast = (place: string, text?: string) =>
  new Promise<'continue' | 'submit' | undefined>(resolve =>
    NoticeUtil.showDialog({
      title: text
        ? `${text}。要继续上次的，还是提交这次的？`
        : `没有收到服务器的回应，不能确定是否已经成功。请先到${place}查看，以免重复提交。`,
      confirmButtonText: text ? '继续上次的' : '先去查看',
      cancelButtonText: text ? '提交这次的' : '仍要提交',
      callbackConfirm: () => resolve(text ? 'continue' : undefined),
      callbackCancel: () => resolve('submit'),
      // Comes before a button's callback.
      onClosed: () => setTimeout(resolve),
    }),
  );

/** One customer's submissions. */
const createQueue = <Result>(place: string, isLoggedOut: () => boolean) => {
  let length = 0;
  let last: Promise<unknown> = Promise.resolve();
  /** What may have taken effect without the customer's knowledge, newest first. */
  let unclear: { text: string; look: () => Promise<Result | undefined | typeof UNREADABLE> }[] = [];
  /** A request without a response that hasn't taken effect so far may still do so. */
  let hasLost = false;

  /** Asks about what exists already. Resolves with an answer unless the next request is to be sent. */
  const settleUnclear = async (): Promise<Answer<Result> | undefined> => {
    for (const { text, look } of unclear) {
      const found = await look();
      if (isLoggedOut()) return {};
      if (found === undefined) continue;
      const choice = await askAboutLast(place, found === UNREADABLE ? undefined : text);
      if (!choice || isLoggedOut()) return {};
      unclear = [];
      return choice === 'continue' && found !== UNREADABLE ? { result: found } : undefined;
    }
    return undefined;
  };

  const succeed = (text: string, result: Result): Answer<Result> => {
    // Whoever submits again before the response arrives doesn't know of this success.
    unclear = length > 1 || isLoggedOut() ? [{ text, look: async () => result }] : [];
    return isLoggedOut() ? {} : { result };
  };

  const run = async <State>(submission: Submission<State, Result>): Promise<Answer<Result>> => {
    const { send, read, find, text } = submission;
    const settled = await settleUnclear();
    if (settled) return settled;
    const before = await readInTime(read);
    if (isLoggedOut()) return {};

    const { result, error, isUnknown } = await send();
    if (error === undefined) {
      submission.onSuccess?.(result);
      return succeed(text, result);
    }
    // A logout fails the running requests, whatever becomes of them.
    if (!isUnknown && !isLoggedOut()) return { error };

    let { onSuccess } = submission;
    const look = async () => {
      const now = before === UNREADABLE ? before : await readInTime(read);
      if (before === UNREADABLE || now === UNREADABLE || isLoggedOut()) return UNREADABLE;
      const found = find(before, now);
      if (found === undefined) return undefined;
      onSuccess?.(found);
      onSuccess = undefined;
      return found;
    };
    unclear.unshift({ text, look });
    const mayBeEarlier = hasLost;
    hasLost = true;
    let found: Awaited<ReturnType<typeof look>> = UNREADABLE;
    for (const delay of before === UNREADABLE ? [] : READ_DELAYS_MS) {
      await wait(delay);
      if (isLoggedOut()) return {};
      found = await look();
      if (found !== undefined && found !== UNREADABLE) break;
    }
    if (found === undefined) return { error, isUnknown };
    // The customer decides. What was found may also come from an earlier request.
    if (found === UNREADABLE || mayBeEarlier) return run(submission);
    hasLost = false;
    return succeed(text, found);
  };

  return <State>(submission: Submission<State, Result>) => {
    length++;
    const answer = last.then(() => run(submission));
    last = answer
      .catch(() => {})
      // The page may show a dialog now, which must not replace the question about the next submission.
      .then(() => wait(0))
      .then(() => length--);
    return answer;
  };
};

/**
 * Makes a function that sends requests which must not take effect twice, because they create or charge something.
 * One customer's submissions wait for each other. When no response comes, it reads whether the request took effect.
 * If that shows only later, or can't be read, the customer decides before another request is sent.
 * `place` is where the customer can look.
 */
export const submitOnce = <Result>(
  place: string,
  customer: () => unknown = () => selectUserName(currentStore().getState()),
) => {
  const queues = new Map<unknown, ReturnType<typeof createQueue<Result>>>();
  return <State>(submission: Submission<State, Result>) => {
    const owner = customer();
    const submit = queues.get(owner) ?? createQueue<Result>(place, () => customer() !== owner);
    queues.set(owner, submit);
    return submit(submission);
  };
};
