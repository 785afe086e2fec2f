import fc from 'fast-check';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { DeviceEvents } from '@/constants/events';
import { eventBus } from '@/utils/eventBus';
import type { NoticeDialogOptions } from '@/utils/NoticeUtil';
import { type Outcome, submitOnce } from './submitOnce';

beforeEach(() => void vi.useFakeTimers());
afterEach(() => void vi.useRealTimers());

const wait = (ms: number) => new Promise(resolve => setTimeout(resolve, ms));

type Button = 'continue' | 'submit' | 'none';

interface Order {
  customer: string;
  wine: string;
  /** The step in which the customer learnt of it. */
  knownSince: number;
  /** The customer has answered the question about it. */
  isDecided?: boolean;
}

/** When the server creates the order, if ever, and what it answers, if anything. */
interface Fate {
  createdAfter?: number;
  response?: 'success' | 'refusal';
}

const fates: Record<string, Fate> = {
  succeeds: { createdAfter: 100, response: 'success' },
  'succeeds slowly': { createdAfter: 4000, response: 'success' },
  'is refused': { response: 'refusal' },
  'is lost on its way': {},
  'loses its response': { createdAfter: 100 },
  'is carried out late': { createdAfter: 2000 },
  'is carried out very late': { createdAfter: 9000 },
};

/** A server, its customers, and what they know. */
class Shop {
  customer = 'A';
  isReadable = true;
  readonly orders: Order[] = [];
  /** What must never happen. */
  readonly faults: string[] = [];
  private readonly requested: Order[] = [];
  private step = 1;
  private running: { customer: string; button: Button; wasAsked: boolean }[] = [];
  /** Whose submission was the last to look. */
  private readonly lastLook: Record<string, unknown> = {};
  private readonly submitOrder = submitOnce<Order>('订单列表', () => this.customer);

  submit = async (wine: string, fate: Fate, button: Button = 'none') => {
    const { customer } = this;
    const madeAt = this.step++;
    const submission = { customer, button, wasAsked: false };
    this.running.push(submission);
    let own: Order | undefined;
    const answer = await this.submitOrder<Order[]>({
      text: `${wine}已订购`,
      read: async () => {
        this.lastLook[customer] = this.running.find(other => other.customer === customer);
        return this.isReadable ? this.ownOrders() : Promise.reject(new Error('No network'));
      },
      find: (before, now) => now.find(order => order.wine === wine && !before.includes(order)),
      send: async (): Promise<Outcome<Order>> => {
        if (customer !== this.customer) this.faults.push('sent for another customer');
        if (this.ownOrders().some(({ knownSince }) => knownSince > madeAt))
          this.faults.push('sent in ignorance');
        const order = { customer, wine, knownSince: Infinity };
        own = order;
        this.requested.push(order);
        if (fate.createdAfter !== undefined)
          setTimeout(() => {
            // The next submission has looked too early.
            if (this.lastLook[customer] !== submission) order.knownSince = 0;
            this.orders.push(order);
          }, fate.createdAfter);
        await wait(fate.response ? (fate.createdAfter ?? 100) : 300);
        if (fate.response === 'success') return { result: order };
        // A logout fails the running requests.
        return { error: fate.response ?? 'lost', isUnknown: !fate.response && customer === this.customer };
      },
    });
    this.running.splice(this.running.indexOf(submission), 1);

    const { result, error } = answer;
    const hasContinued = submission.wasAsked && submission.button === 'continue';
    if (result && !this.ownOrders().includes(result)) this.faults.push('the result doesn’t exist');
    if (result && !hasContinued && (result.wine !== wine || result.knownSince <= madeAt))
      this.faults.push('took another order for this one');
    if (error && own && this.ownOrders().includes(own)) this.faults.push('an order was called a failure');
    if (!result && !error && !submission.wasAsked && customer === this.customer)
      this.faults.push('ended without a word');
    if (result) result.knownSince = Math.min(result.knownSince, this.step++);
  };

  /** Presses a button as the dialog does, which reports its closing first. */
  answerDialog = async ({ title = '', onClosed, callbackConfirm, callbackCancel }: NoticeDialogOptions) => {
    const asking = this.running.find(({ customer }) => customer === this.customer);
    const told = this.ownOrders().filter(({ wine }) => title.startsWith(`${wine}已订购`));
    const isQuestion = title.includes('还是');
    if (!asking) return void this.faults.push('asked without a submission');
    if (isQuestion && !told.some(({ isDecided }) => !isDecided))
      this.faults.push('asked about no order, or about one that was decided');
    asking.wasAsked = true;
    await wait(500);
    // Who submits although nothing is certain, accepts that the last order may exist.
    // An answer after a logout may be someone else's.
    const isAnswered = asking.button !== 'none' && asking.customer === this.customer;
    if (isQuestion)
      for (const order of told)
        Object.assign(order, { knownSince: 0, isDecided: order.isDecided || isAnswered });
    else if (asking.button === 'submit')
      for (const order of this.requested) if (order.customer === asking.customer) order.knownSince = 0;
    onClosed?.(asking.button !== 'none');
    if (asking.button === 'continue') callbackConfirm?.();
    if (asking.button !== 'submit') return;
    asking.button = 'none';
    callbackCancel?.();
  };

  /** Lets everything end. */
  async settle() {
    await vi.advanceTimersByTimeAsync(200_000);
    if (this.running.length) this.faults.push('never ended');
  }

  private ownOrders = () => this.orders.filter(({ customer }) => customer === this.customer);
}

const withShop = async (use: (shop: Shop) => Promise<void>) => {
  const shop = new Shop();
  const dialogs = eventBus.on(DeviceEvents.NOTICE_OPERATIONS, operation => {
    if (operation.component === 'dialog' && operation.type === 'show') shop.answerDialog(operation.params);
  });
  await use(shop).finally(() => {
    dialogs.remove();
    vi.clearAllTimers();
  });
};

const submission = fc.record({
  wine: fc.constantFrom('红酒', '白酒'),
  fate: fc.constantFrom(...Object.keys(fates)),
  button: fc.constantFrom<Button>('continue', 'submit', 'none'),
});
const pause = fc.record({ ms: fc.constantFrom(200, 1000, 3000, 12_000) });
const network = fc.record({ isReadable: fc.boolean() });
const login = fc.record({ customer: fc.constantFrom('A', 'B') });
const steps = fc.array(fc.oneof(submission, submission, pause, pause, network, login, login), {
  maxLength: 12,
});

test('whatever happens, customers know what exists before more is sent, and read nothing false', () =>
  fc.assert(
    fc.asyncProperty(steps, steps =>
      withShop(async shop => {
        for (const step of steps)
          if ('wine' in step) shop.submit(step.wine, fates[step.fate]!, step.button);
          else if ('ms' in step) await vi.advanceTimersByTimeAsync(step.ms);
          else Object.assign(shop, step);
        await shop.settle();
        expect(shop.faults).toEqual([]);
      }),
    ),
    { seed: 34, numRuns: 1000 },
  ));
