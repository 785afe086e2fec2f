import { NoticeUtil } from '@/utils/NoticeUtil';

/** With `isUnknown` no usable response came, so the request may have taken effect all the same. */
export type Outcome<Result> =
  | { result: Result; error?: undefined; isUnknown?: undefined }
  | { result?: undefined; error: string; isUnknown?: boolean };

interface Submission<Result> {
  send: () => Promise<Outcome<Result>>;
  /** Reads what `send` changes. Resolves with its result once it has taken effect; rejects if that can't be read. */
  find: () => Promise<Result | undefined>;
  /** Where the customer can see whether it has. */
  place: string;
}

/** A slow server may still be working on a request that has timed out. */
const READ_DELAYS_MS = [1000, 2000];

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

/**
 * Makes a function that sends requests which must not take effect twice, because they create or charge something.
 * When one ends without a response, it reads whether the request took effect, and reads again before the next one
 * for the same `target`, which also waits for one that is still running. An `isUnknown` failure then means that
 * this couldn't be read.
 */
export const submitOnce = <Result>() => {
  /** The submissions that are running or may have taken effect. */
  const unsettled = new Map<string, Submission<Result>>();

  const read = async (
    target: string,
    { find, place }: Submission<Result>,
  ): Promise<Outcome<Result> | undefined> => {
    try {
      const result = await find();
      if (result === undefined) return undefined;
      unsettled.delete(target);
      return { result };
    } catch {
      return {
        error: `没有收到服务器的回应，不能确定是否已经成功。请先到${place}查看，以免重复提交。`,
        isUnknown: true,
      };
    }
  };

  const run = async (target: string, submission: Submission<Result>): Promise<Outcome<Result>> => {
    const outcome = await submission.send();
    if (outcome.error === undefined || !outcome.isUnknown) {
      unsettled.delete(target);
      return outcome;
    }
    let found: Outcome<Result> | undefined;
    for (const delay of READ_DELAYS_MS) {
      await wait(delay);
      found = await read(target, submission);
      if (found?.result !== undefined) break;
    }
    return found ?? { error: outcome.error };
  };

  return async (target: string, submission: Submission<Result>): Promise<Outcome<Result>> => {
    const earlier = unsettled.get(target);
    const earlierOutcome = earlier && (await read(target, earlier));
    if (earlierOutcome?.result !== undefined)
      NoticeUtil.showToast({ text: '上次的提交已经成功，这次没有再提交' });
    if (earlierOutcome) return earlierOutcome;

    const outcome = run(target, submission);
    // The customer may leave the page while it runs, come back and submit again.
    const find = async () => (await outcome).result ?? submission.find();
    unsettled.set(target, { ...submission, find });
    return outcome;
  };
};
