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
/** A look for an earlier submission may take longer: it saves the customer from looking. */
const MAX_LOOK_MS = 6000;
/** A slow server may still be working on a request that has timed out. */
const READ_DELAYS_MS = [1000, 2000];
const MAX_LAST_DELAY_MS = 6000;
/** After that long a server has carried out a request, or never will. */
const MAX_DELAY_MS = 60_000;

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

const readInTime = <State>(read: () => Promise<State>, ms = MAX_READ_MS) =>
  Promise.race([
    read()
      .catch(read)
      .catch((): typeof UNREADABLE => UNREADABLE),
    wait(ms).then((): typeof UNREADABLE => UNREADABLE),
  ]);

/** Resolves with the button that was pressed. Closing the dialog, or another one that replaces it, is no answer. */
const showDialog = (title: string, confirmButtonText: string, cancelButtonText?: string) =>
  new Promise<'confirm' | 'cancel' | undefined>(resolve =>
    NoticeUtil.showDialog({
      title,
      confirmButtonText,
      cancelButtonText,
      cancelButtonVisible: !!cancelButtonText,
      // A notice without a choice is read by pressing its button.
      backButtonClose: !!cancelButtonText,
      backdropPressToClose: !!cancelButtonText,
      callbackConfirm: () => resolve('confirm'),
      callbackCancel: () => resolve('cancel'),
      // Comes before a button's callback.
      onClosed: () => setTimeout(resolve),
    }),
  );

/** A submission that may have taken effect without the customer's knowledge, or may still do so. */
interface Unclear<Result> {
  text: string;
  /** Undefined while it has had no effect. */
  look: (ms?: number) => Promise<Result | undefined | typeof UNREADABLE>;
  /** Call it once the customer has read that it may have taken effect, and where to look. */
  acknowledge?: () => void;
}

/** One customer's submissions. Each press sends one request at most. */
const createQueue = <Result>(place: string, isLoggedOut: () => boolean) => {
  let length = 0;
  let last: Promise<unknown> = Promise.resolve();
  /** Newest first. */
  let unclear: Unclear<Result>[] = [];
  /** When a request last remained without a response and without effect. */
  let lostAt = -Infinity;

  const showUnknownOutcome = async (lost: Unclear<Result>, ...buttons: [string, string?]) => {
    const button = await showDialog(
      // With a choice it is about an earlier submission.
      `${buttons[1] ? '上次提交' : ''}没有收到服务器的回应，不能确定是否已经成功。请先到${place}查看，以免重复提交。`,
      ...buttons,
    );
    // Whoever has submitted again already did so before reading this.
    if (button === 'confirm' && length === 1 && !isLoggedOut()) lost.acknowledge?.();
    return button;
  };

  /** Asks about what exists already. Resolves with an answer unless the new submission is to be sent. */
  const settleEarlier = async (): Promise<Answer<Result> | undefined> => {
    for (const earlier of unclear) {
      const found = await earlier.look(MAX_LOOK_MS);
      if (isLoggedOut()) return {};
      if (found === undefined) continue;
      if (found === UNREADABLE) {
        const button = await showUnknownOutcome(earlier, '先去查看', '仍要提交');
        if (button !== 'cancel' || isLoggedOut()) return {};
      } else {
        const question = `${earlier.text}。要继续上次的，还是提交这次的？`;
        const button = await showDialog(question, '继续上次的', '提交这次的');
        if (!button || isLoggedOut()) return {};
        if (button === 'confirm') {
          unclear = [];
          return { result: found };
        }
      }
      unclear = [];
      return undefined;
    }
    return undefined;
  };

  const succeed = (text: string, result: Result): Answer<Result> => {
    // Whoever submits again before the response arrives doesn't know of this success.
    const isUnnoticed = length > 1 || isLoggedOut();
    unclear = isUnnoticed ? [{ text, look: async () => result }] : [];
    return isLoggedOut() ? {} : { result };
  };

  const run = async <State>(submission: Submission<State, Result>): Promise<Answer<Result>> => {
    const { send, read, find, text } = submission;
    const settled = await settleEarlier();
    if (settled) return settled;
    // What appears from now on may come from an earlier request, too.
    const mayBeEarlier = Date.now() < lostAt + MAX_DELAY_MS;
    let before = await readInTime(read);
    if (isLoggedOut()) return {};

    const sentAt = Date.now();
    const { result, error, isUnknown } = await send();
    // A server that has been slow so far may need as long again.
    const lastDelay = Math.min(Date.now() - sentAt, MAX_LAST_DELAY_MS);
    if (error === undefined) {
      submission.onSuccess?.(result);
      return succeed(text, result);
    }
    // A logout fails the running requests, whatever becomes of them.
    if (!isUnknown && !isLoggedOut()) return { error };

    let { onSuccess } = submission;
    const lost: Unclear<Result> = {
      text,
      async look(ms) {
        const now = await readInTime(read, ms);
        if (now === UNREADABLE || isLoggedOut()) return UNREADABLE;
        // Only the customer can tell then.
        if (before === UNREADABLE) return UNREADABLE;
        const found = find(before, now);
        if (found === undefined) return undefined;
        onSuccess?.(found);
        onSuccess = undefined;
        return found;
      },
      async acknowledge() {
        if (before !== UNREADABLE) return;
        // What isn't there yet when the customer looks may still come.
        const now = await readInTime(read, MAX_LOOK_MS);
        if (!isLoggedOut()) before = now;
      },
    };
    unclear.unshift(lost);
    lostAt = Date.now();
    let found: Awaited<ReturnType<typeof lost.look>> = UNREADABLE;
    for (const delay of before === UNREADABLE ? [] : [...READ_DELAYS_MS, lastDelay]) {
      await wait(delay);
      if (isLoggedOut()) return {};
      found = await lost.look();
      if (found !== undefined && found !== UNREADABLE) break;
    }
    if (isLoggedOut()) return {};
    if (found === undefined) return { error, isUnknown };
    if (found !== UNREADABLE && !mayBeEarlier) {
      lostAt = -Infinity;
      return succeed(text, found);
    }
    await showUnknownOutcome(lost, '知道了');
    return {};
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
