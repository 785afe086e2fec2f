import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type Outcome, submitOnce } from './submitOnce';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const lost = { error: '网络请求出错,请重试', isUnknown: true };
const unreadable = { error: expect.stringContaining('请先到订单列表查看'), isUnknown: true };

/** Submits to one target; each read takes the next of `found`, where `null` stands for a failed one. */
const submitter = (...found: (string | undefined | null)[]) => {
  const submit = submitOnce<string>();
  const send = vi.fn<() => Promise<Outcome<string>>>();
  const find = async () => {
    const result = found.shift();
    if (result === null) throw new Error('no network');
    return result;
  };
  return {
    send,
    async submit(outcome: Outcome<string>) {
      send.mockResolvedValue(outcome);
      const [result] = await Promise.all([
        submit('cabinet 7', { send, find, place: '订单列表' }),
        vi.advanceTimersByTimeAsync(5000),
      ]);
      return result;
    },
  };
};

test.each([
  ['a success', [], { result: 'new' }, { result: 'new' }],
  ['a refusal', [], { error: '库存不足' }, { error: '库存不足' }],
  ['a lost success', ['found'], lost, { result: 'found' }],
  ['a success that comes after the time-out', [undefined, 'found'], lost, { result: 'found' }],
  ['a request that was never carried out', [undefined, undefined], lost, { error: lost.error }],
  ['an outcome that can’t be read', [undefined, null], lost, unreadable],
])('%s', async (_, found, outcome, expected) =>
  expect(await submitter(...found).submit(outcome)).toEqual(expected),
);

test('a second submission waits until the first one is certain', async () => {
  const { send, submit } = submitter(null, null, null, 'found');
  expect(await submit(lost)).toEqual(unreadable);
  expect(await submit({ result: 'twice' })).toEqual(unreadable);
  expect(await submit({ result: 'twice' })).toEqual({ result: 'found' });
  expect(send).toHaveBeenCalledTimes(1);
  expect(await submit({ result: 'another' })).toEqual({ result: 'another' });
});

test.each([
  ['succeeds, and then isn’t sent', { result: 'first' }, { result: 'first' }, 1],
  ['is refused, and then is sent', { error: '库存不足' }, { result: 'second' }, 2],
])('a submission waits for a running one that %s', async (_, first, expected, count) => {
  const submit = submitOnce<string>();
  const send = vi
    .fn<() => Promise<Outcome<string>>>()
    .mockImplementationOnce(() => new Promise(resolve => setTimeout(resolve, 3000, first)))
    .mockResolvedValue({ result: 'second' });
  const submission = { send, find: async () => undefined, place: '订单列表' };
  const outcomes = Promise.all([submit('cabinet 7', submission), submit('cabinet 7', submission)]);
  await vi.advanceTimersByTimeAsync(5000);
  expect(await outcomes).toEqual([first, expected]);
  expect(send).toHaveBeenCalledTimes(count);
});

test('a second submission waits for the running one, and is sent only if that fails', async () => {
  const submit = submitOnce<string>();
  const submission = (outcome: Outcome<string>) => ({
    send: vi.fn(() => new Promise<Outcome<string>>(resolve => setTimeout(resolve, 20_000, outcome))),
    find: async () => undefined,
    place: '订单列表',
  });
  const refused = submission({ error: '库存不足' });
  const done = submission({ result: 'new' });
  const repeated = submission({ result: 'twice' });
  const outcomes = [refused, done, repeated].map(one => submit('cabinet 7', one));
  await vi.advanceTimersByTimeAsync(60_000);
  expect(await Promise.all(outcomes)).toEqual([{ error: '库存不足' }, { result: 'new' }, { result: 'new' }]);
  expect(repeated.send).not.toHaveBeenCalled();
});
