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
  /** Nobody can tell what became of it, as the orders could not be read before. */
  isUntraceable?: boolean;
  /** Until then the customer, who was sent to look, finds it. */
  lookedForUntil?: number;
}

interface Press {
  customer: string;
  button: Button;
  wasAsked?: boolean;
  /** Its last look at the orders has worked. */
  hasRead?: boolean;
  /** It could read the orders before its request, and no other request can explain a new one. */
  isTraceable?: boolean;
}

/** When the server creates the order, if ever, and what it answers, if anything. */
interface Fate {
  createdAfter?: number;
  response?: 'success' | 'refusal';
  /** When the app stops waiting for a response. */
  lostAfter?: number;
}

const fates: Record<string, Fate> = {
  succeeds: { createdAfter: 100, response: 'success' },
  'succeeds slowly': { createdAfter: 4000, response: 'success' },
  'is refused': { response: 'refusal' },
  'is lost on its way': {},
  'loses its response': { createdAfter: 100 },
  'is carried out late': { createdAfter: 2000 },
  'is carried out very late': { createdAfter: 9000 },
  'is carried out after all': { createdAfter: 25_000 },
  hangs: { lostAfter: 60_000 },
};

/** A server, its customers, and what they know. */
class Shop {
  customer = 'A';
  isReadable = true;
  /** How long each of the next reads takes. */
  readMs: number[] = [];
  readonly orders: Order[] = [];
  /** What must never happen. */
  readonly faults: string[] = [];
  private readonly requested: Order[] = [];
  private step = 1;
  private running: Press[] = [];
  /** When each customer's last request was lost. */
  private readonly lostAt: Record<string, number> = {};
  /** Whose submission was the last to look. */
  private readonly lastLook: Record<string, unknown> = {};
  private readonly submitOrder = submitOnce<Order>('订单列表', () => this.customer);

  submit = async (wine: string, fate: Fate, button: Button = 'none') => {
    const { customer } = this;
    const madeAt = this.step++;
    const submission: Press = { customer, button };
    this.running.push(submission);
    let own: Order | undefined;
    const answer = await this.submitOrder<Order[]>({
      text: `${wine}已订购`,
      read: async () => {
        const looking = this.running.find(other => other.customer === customer);
        this.lastLook[customer] = looking;
        const ms = this.readMs.shift() ?? 0;
        if (looking) looking.hasRead = this.isReadable && ms < 2500;
        if (!this.isReadable) throw new Error('No network');
        await wait(ms);
        return this.ownOrders();
      },
      find: (before, now) => now.find(order => order.wine === wine && !before.includes(order)),
      send: async (): Promise<Outcome<Order>> => {
        if (customer !== this.customer) this.faults.push('sent for another customer');
        if (own) this.faults.push('sent twice for one press');
        if (this.ownOrders().some(({ knownSince }) => knownSince > madeAt))
          this.faults.push('sent in ignorance');
        const isUntraceable = !fate.response && !submission.hasRead;
        const order: Order = { customer, wine, knownSince: Infinity, isUntraceable };
        own = order;
        this.requested.push(order);
        submission.isTraceable = submission.hasRead && !(Date.now() < this.lostAt[customer]! + 100_000);
        if (fate.createdAfter !== undefined)
          setTimeout(() => {
            // The next submission has looked too early.
            if (this.lastLook[customer] !== submission || Date.now() < (order.lookedForUntil ?? 0))
              order.knownSince = 0;
            this.orders.push(order);
          }, fate.createdAfter);
        await wait(fate.response ? (fate.createdAfter ?? 100) : (fate.lostAfter ?? 300));
        if (fate.response === 'success') return { result: order };
        if (!fate.response) this.lostAt[customer] = Date.now();
        // A logout fails the running requests.
        return { error: fate.response ?? 'lost', isUnknown: !fate.response && customer === this.customer };
      },
    });
    this.running.splice(this.running.indexOf(submission), 1);

    const { result, error } = answer;
    if (result && !fate.response && !submission.wasAsked) delete this.lostAt[customer];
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
  answerDialog = async (dialog: NoticeDialogOptions) => {
    const { title = '', cancelButtonVisible = true, onClosed, callbackConfirm, callbackCancel } = dialog;
    const asking = this.running.find(({ customer }) => customer === this.customer);
    if (!asking) return void this.faults.push('asked without a submission');
    const requested = this.requested.filter(({ customer }) => customer === asking.customer);
    const untraceable = requested.filter(({ isUntraceable }) => isUntraceable);
    const told = this.ownOrders().filter(({ wine }) => title.startsWith(`${wine}已订购`));
    const isQuestion = title.includes('还是');
    if (isQuestion && !told.some(({ isDecided }) => !isDecided))
      this.faults.push('asked about no order, or about one that was decided');
    if (!isQuestion && cancelButtonVisible && asking.hasRead && !untraceable.length)
      this.faults.push('asked although nothing is unclear');
    if (!cancelButtonVisible && asking.isTraceable && asking.hasRead)
      this.faults.push('sent away to look although the order could be read');
    asking.wasAsked = true;
    await wait(500);
    const button = asking.button === 'submit' && !cancelButtonVisible ? 'continue' : asking.button;
    // An answer after a logout may be someone else's.
    const isAnswered = button !== 'none' && asking.customer === this.customer;
    if (isQuestion)
      for (const order of told)
        Object.assign(order, { knownSince: 0, isDecided: order.isDecided || isAnswered });
    // Who submits although nothing is certain, accepts that the last order may exist.
    else if (button === 'submit') for (const order of requested) order.knownSince = 0;
    // Who has submitted again before reading where to look must be asked.
    else if (
      isAnswered &&
      this.isReadable &&
      this.running.filter(({ customer }) => customer === asking.customer).length === 1
    )
      for (const order of untraceable) {
        // A press that comes before the app has looked, too, is asked again.
        setTimeout(() => Object.assign(order, { isUntraceable: false }), this.readMs[0] ?? 0);
        // What the app can't tell later, the customer must find.
        order.lookedForUntil = Date.now() + 3000;
        if (this.orders.includes(order)) order.knownSince = 0;
      }
    onClosed?.(button !== 'none');
    if (button === 'continue') callbackConfirm?.();
    if (button !== 'submit') return;
    asking.button = 'none';
    callbackCancel?.();
  };

  /** Lets everything end. */
  async settle() {
    await vi.advanceTimersByTimeAsync(2_000_000);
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
const pause = fc.record({ ms: fc.constantFrom(200, 1000, 3000, 12_000, 3_600_000) });
const network = fc.record({
  isReadable: fc.boolean(),
  readMs: fc.array(fc.constantFrom(0, 1000, 2700), { maxLength: 4 }),
});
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
          else Object.assign(shop, step, 'readMs' in step && { readMs: [...step.readMs] });
        await shop.settle();
        expect(shop.faults).toEqual([]);
      }),
    ),
    { seed: Number(process.env.SEED ?? 34), numRuns: Number(process.env.RUNS ?? 8000) },
  ));
