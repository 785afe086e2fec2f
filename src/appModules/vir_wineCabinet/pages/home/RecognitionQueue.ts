import { RequestState } from '@/appModules/cabinetShared/enums';
import { isStoredStateIncomplete } from '@/store/kit/persistence';
import { CabinetActions } from '../../store/actions';
import type { VirLabelQueueEntry } from '../../store/records';
import { selectCabinetStore, selectLabelQueue } from '../../store/selectors';
import { labelPhotos } from '../../utils/labelPhotos';
import { type QueueStore, recogniseEntry } from './recogniseEntry';

export const MAX_ATTEMPTS = 5;
/** Each wait is this many times the one before: the attempts span two minutes and outlast a short outage. */
const BACKOFF = 4;

/** An upload outlives its page, and the next page must not start the same one. */
let isUploading = false;

/**
 * Works off the store's label photos, one at a time and with a pause after each. An entry holds the only copy
 * of its photo, so it stays until the server has its result; after a failure it goes to the end. After the last
 * attempt it stays until the user has described or deleted its bottles.
 */
export class RecognitionQueue {
  private readonly failures = new Map<VirLabelQueueEntry, { count: number; retryAt: number }>();
  private timer?: ReturnType<typeof setTimeout>;
  private isRemoved = false;

  constructor(
    private readonly store: QueueStore,
    private readonly pauseMs = 1500,
  ) {}

  get isBusy() {
    return isUploading;
  }

  /** Also queues the waiting bottles that have no entry, and removes photos that no entry needs. */
  open() {
    this.store.dispatch(CabinetActions.initDiscernWineLableData());
    const { parkedQueue = [] } = selectCabinetStore(this.store.getState());
    if (!isStoredStateIncomplete())
      labelPhotos.removeAllBut([...parkedQueue, ...this.entries()].map(({ imageUri }) => imageUri));
    this.start();
  }

  /** Photos that have used up their attempts get new ones. */
  start = () => {
    for (const entry of this.failures.keys()) if (this.isExhausted(entry)) this.failures.delete(entry);
    this.schedule();
  };

  /** A running upload still saves its result. */
  remove() {
    this.isRemoved = true;
    clearTimeout(this.timer);
  }

  private entries = () => selectLabelQueue(this.store.getState());

  private isExhausted = (entry: VirLabelQueueEntry) =>
    !!entry.isUnrecognised || (this.failures.get(entry)?.count ?? 0) >= MAX_ATTEMPTS;

  private isDue = (entry: VirLabelQueueEntry) =>
    !this.isExhausted(entry) && Date.now() >= (this.failures.get(entry)?.retryAt ?? 0);

  private schedule() {
    clearTimeout(this.timer);
    if (!this.isRemoved) this.timer = setTimeout(this.tick, this.pauseMs);
  }

  private tick = async () => {
    const [head] = this.entries();
    if (!head || this.entries().every(this.isExhausted)) return;
    // A pending layers response would overwrite the result with its bottles still marked as waiting.
    const isLoading =
      selectCabinetStore(this.store.getState()).getWineListRequestState === RequestState.REQUESTING;
    if (!isUploading && !isLoading && this.entries().some(this.isDue)) await this.attempt(head);
    this.schedule();
  };

  private async attempt(head: VirLabelQueueEntry) {
    // The photo may be on an administrator's phone, so these bottles go on waiting.
    if (!head.imageUri) return this.store.dispatch(CabinetActions.removeDiscernWineLableListFirst());
    if (!this.isDue(head)) return this.store.dispatch(CabinetActions.postponeDiscernWineLableListFirst());

    const attempt = (this.failures.get(head)?.count ?? 0) + 1;
    isUploading = true;
    const result = await recogniseEntry(this.store, head, attempt === MAX_ATTEMPTS).finally(() => {
      isUploading = false;
    });
    if (this.entries()[0] !== head) return;
    if (result === 'settled') {
      this.store.dispatch(CabinetActions.removeDiscernWineLableListFirst());
      labelPhotos.remove(head.imageUri);
    } else if (result === 'unrecognised') {
      this.store.dispatch(CabinetActions.giveUpDiscernWineLableListFirst());
    } else {
      this.failures.set(head, {
        count: attempt,
        retryAt: Date.now() + this.pauseMs * BACKOFF ** (attempt - 1),
      });
      this.store.dispatch(CabinetActions.postponeDiscernWineLableListFirst());
    }
  }
}
