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

interface Queue<Result> {
  length: number;
  last: Promise<unknown>;
  /** What may have taken effect without the customer's knowledge, newest first. */
  unclear: { text: string; look: () => Promise<Result | undefined | typeof UNREADABLE> }[];
  /** A request without a response that hasn't taken effect so far may still do so. */
  hasLost?: boolean;
}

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
  const queues = new Map<unknown, Queue<Result>>();

  const run = async <State>(
    queue: Queue<Result>,
    submission: Submission<State, Result>,
    isLoggedOut: () => boolean,
  ): Promise<Answer<Result>> => {
    for (const { text, look } of queue.unclear) {
      const found = await look();
      if (isLoggedOut()) return {};
      if (found === undefined) continue;
      const choice = await askAboutLast(place, found === UNREADABLE ? undefined : text);
      if (!choice || isLoggedOut()) return {};
      queue.unclear = [];
      if (choice === 'continue' && found !== UNREADABLE) return { result: found };
      break;
    }

    const { send, read, find, text } = submission;
    const before = await readInTime(read);
    if (isLoggedOut()) return {};
    const { result, error, isUnknown } = await send();
    // A logout fails the running requests, whatever becomes of them.
    if (error !== undefined && !isUnknown && !isLoggedOut()) return { error };

    let { onSuccess } = submission;
    const look = async () => {
      let found = result;
      if (found === undefined) {
        const now = before === UNREADABLE ? before : await readInTime(read);
        if (before === UNREADABLE || now === UNREADABLE) return UNREADABLE;
        found = find(before, now);
        if (found === undefined) return undefined;
      }
      onSuccess?.(found);
      onSuccess = undefined;
      return found;
    };
    const { hasLost } = queue;
    queue.hasLost ||= error !== undefined;
    queue.unclear.unshift({ text, look });

    let found: Awaited<ReturnType<typeof look>>;
    for (const delay of error === undefined || before === UNREADABLE ? [0] : READ_DELAYS_MS) {
      await wait(delay);
      if (isLoggedOut()) return { error };
      found = await look();
      if (found !== undefined && found !== UNREADABLE) break;
    }
    if (found === undefined) return { error, isUnknown };
    // What was found may also come from an earlier request.
    if (found === UNREADABLE || (error !== undefined && hasLost)) return run(queue, submission, isLoggedOut);
    queue.hasLost = hasLost;
    // Whoever submits again before the response arrives doesn't know of this success.
    queue.unclear = queue.length > 1 ? [{ text, look }] : [];
    return { result: found };
  };

  return <State>(submission: Submission<State, Result>) => {
    const owner = customer();
    const queue = queues.get(owner) ?? { length: 0, last: Promise.resolve(), unclear: [] };
    queues.set(owner, queue);
    queue.length++;
    const answer = queue.last.then(() => run(queue, submission, () => customer() !== owner));
    queue.last = answer
      .catch(() => {})
      // The page may show a dialog now, which must not replace the question about the next submission.
      .then(() => wait(0))
      .then(() => queue.length--);
    return answer;
  };
};
