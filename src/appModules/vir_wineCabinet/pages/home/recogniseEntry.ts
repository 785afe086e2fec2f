import type { Action } from 'redux';
import type { Id } from '@/store/api/params';
import { photoForm } from '@/utils/device/photoForm';
import { VirWineDiscernActions as actions } from '../../store/actions';
import { allWines, isSame } from '../../store/CabinetStore';
import type { VirCabinetWineItem, VirLabelQueueEntry, VirLabelSearchResult } from '../../store/records';
import { selectCabinetData, selectLabelQueue, type VirCabinetState } from '../../store/selectors';
import { labelPhotos } from '../../utils/labelPhotos';

export interface QueueStore {
  getState(): VirCabinetState;
  dispatch(action: Action): unknown;
}

const PHOTO_MISSING = 'gone';

const blankWine = {
  chineseName: '',
  foreignName: '',
  areas: '',
  grapeVarietys: '',
  price: '',
  isCustom: true,
};

/** A blank custom wine counts too: it shows as one before the server has confirmed that. */
const isUnnamed = (wine: VirCabinetWineItem) => !wine.isRecognition || (wine.isCustom && !wine.chineseName);

/**
 * Recognises one queued photo and writes the result to the server and the store. A photo that is gone, or fails its
 * last attempt, leaves blank custom wines for the user to describe; "unrecognised" then says that the server has no
 * copy of the photo.
 */
export const recogniseEntry = async (
  store: QueueStore,
  entry: VirLabelQueueEntry,
  isLastAttempt: boolean,
): Promise<'settled' | 'failed' | 'unrecognised'> => {
  const { year, layer } = entry;

  /** Resolves undefined on failure. */
  const request = <Data>(start: (onSuccess: (data: Data) => void, onError: () => void) => Action) =>
    new Promise<{ data: Data } | undefined>(resolve =>
      store.dispatch(
        start(
          data => resolve({ data }),
          () => resolve(undefined),
        ),
      ),
    );

  /** None after a logout. Bottles that the store doesn't hold lie in another cabinet, and still wait. */
  const waitingIds = () => {
    const state = store.getState();
    if (selectLabelQueue(state)[0] !== entry) return [];
    const wines = allWines(selectCabinetData(state));
    return entry.virWineIds.filter(id => wines.every(wine => !isSame(wine.id, id) || isUnnamed(wine)));
  };

  const show = (ids: Id[], fields: Partial<VirCabinetWineItem>) =>
    store.dispatch(
      actions.updateCustomWineDataSuccess(ids.map(id => ({ ...fields, id, layer, isRecognition: true }))),
    );

  const upload = async () => {
    const uri = await labelPhotos.open(entry.imageUri ?? '');
    if (!uri) return PHOTO_MISSING;
    const form = await photoForm('imgfile', uri);
    if (!waitingIds().length) return;
    const reply = await request<VirLabelSearchResult | undefined>((...callbacks) =>
      actions.getDiscernResultByImageStart(form, ...callbacks),
    );
    return reply?.data;
  };

  const saveBlank = async (virWineIdList: Id[], pictureUrl: string) => {
    const params = { virWineIdList, pictureUrl, name: '', price: '', year, notUpateCustomWine: true };
    return !!(await request((...callbacks) => actions.updateCustomWineStart(params, ...callbacks)));
  };

  const saveResult = async (virWineIdList: Id[], { wineList, searchImageUrl }: VirLabelSearchResult) => {
    const pictureUrl = searchImageUrl ?? '';
    const match = wineList?.[0];
    if (!match) {
      show(virWineIdList, { ...blankWine, pictureUrl });
      return saveBlank(virWineIdList, pictureUrl);
    }
    const reply = await request<VirCabinetWineItem[] | undefined>((...callbacks) =>
      actions.updateVirtualCabinetWineStart(
        { virWineIdList, wineId: match.wineId, year, pictureUrl },
        ...callbacks,
      ),
    );
    if (!reply) return false;
    show(waitingIds(), {
      pictureUrl,
      chineseName: match.name,
      foreignName: match.nameEn,
      areas: match.areas,
      grapeVarietys: match.grapes,
      price: reply.data?.[0]?.price ?? '',
      isCustom: false,
    });
    return true;
  };

  const result = await upload().catch(() => undefined);
  if (!waitingIds().length) return 'settled';
  const labelResult = result === PHOTO_MISSING ? undefined : result;
  if (labelResult && (await saveResult(waitingIds(), labelResult))) return 'settled';
  if (result !== PHOTO_MISSING && !isLastAttempt) return 'failed';

  // Without a network this fails too, and so the photo stays.
  const pictureUrl = labelResult?.searchImageUrl ?? '';
  const ids = waitingIds();
  if (ids.length && !(await saveBlank(ids, pictureUrl))) return 'failed';
  show(waitingIds(), { ...blankWine, pictureUrl });
  return pictureUrl || result === PHOTO_MISSING ? 'settled' : 'unrecognised';
};
