import { NoticeUtil } from '@/utils/NoticeUtil';

/** With `isUnknown` no usable response came, so the request may have taken effect all the same. */
export type Outcome<Result> =
  | { result: Result; error?: undefined; isUnknown?: undefined }
  | { result?: undefined; error: string; isUnknown?: boolean };

interface Submission<Result> {
  send: () => Promise<Outcome<Result>>;
  /**
   * Reads what `send` changes. Resolves with its result once it has taken effect; rejects if that can't be read.
   * Without it only the customer can tell, and may submit again.
   */
  find?: () => Promise<Result | undefined>;
  /** Where the customer can see whether it has. */
  place: string;
}

/** A slow server may still be working on a request that has timed out. */
const READ_DELAYS_MS = [1000, 2000];

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

const unreadable = (place: string) => ({
  error: `没有收到服务器的回应，不能确定是否已经成功。请先到${place}查看，以免重复提交。`,
  isUnknown: true,
});

/**
 * Makes a function that sends requests which must not take effect twice, because they create or charge something.
 * When one ends without a response, it reads whether the request took effect, and reads again before the next one
 * for the same `target`. An `isUnknown` failure then means that this couldn't be read. Submissions for one target
 * wait for each other.
 */
export const submitOnce = <Result>() => {
  const unsettled = new Map<string, Submission<Result>>();
  const running = new Map<string, Promise<Outcome<Result>>>();

  const read = async (
    target: string,
    { find, place }: Submission<Result>,
  ): Promise<Outcome<Result> | undefined> => {
    try {
      const result = await find?.();
      if (result === undefined) return undefined;
      unsettled.delete(target);
      return { result };
    } catch {
      return unreadable(place);
    }
  };

  /** Undefined when the last submission for this target has failed for certain. */
  const outcomeOfLast = async (target: string) => {
    // The customer may have left its page meanwhile, and come back.
    const outcome = await running.get(target);
    if (outcome?.result !== undefined || outcome?.isUnknown) return outcome;
    const last = unsettled.get(target);
    return last && read(target, last);
  };

  const submit = async (target: string, submission: Submission<Result>): Promise<Outcome<Result>> => {
    const earlierOutcome = await outcomeOfLast(target);
    if (earlierOutcome?.result !== undefined)
      NoticeUtil.showToast({ text: '上次的提交已经成功，这次没有再提交' });
    if (earlierOutcome) return earlierOutcome;

    const outcome = await submission.send();
    unsettled.delete(target);
    if (outcome.error === undefined || !outcome.isUnknown) return outcome;
    if (!submission.find) return unreadable(submission.place);

    unsettled.set(target, submission);
    let found: Outcome<Result> | undefined;
    for (const delay of READ_DELAYS_MS) {
      await wait(delay);
      found = await read(target, submission);
      if (found?.result !== undefined) break;
    }
    return found ?? { error: outcome.error };
  };

  return async (target: string, submission: Submission<Result>) => {
    const outcome = submit(target, submission);
    running.set(target, outcome);
    try {
      return await outcome;
    } finally {
      if (running.get(target) === outcome) running.delete(target);
    }
  };
};
