import { legacy_createStore } from 'redux';
import { persistStore } from 'redux-persist';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { sampleAddress } from '@/platform/phone/sampleLabels';
import { storage } from '@/platform/storage';
import { accountIndexActions } from '@/store/accountIndex/actions';
import type { Id } from '@/store/api/params';
import { isStoredStateIncomplete, persistBranch, persisted } from '@/store/kit/persistence';
import { testShop } from '@/store/kit/testShop';
import { CabinetActions, VirWineDiscernActions } from '../../store/actions';
import { allWines } from '../../store/CabinetStore';
import { selectCabinetData, selectCabinetStore, selectLabelQueue } from '../../store/selectors';
import { virWineCabinetAppAPI as api } from '../../store/virWineCabinetAppAPI';
import { virWineCabinetWatchers } from '../../store/virWineCabinetWatchers';
import { WineCabinetRootStore_vir } from '../../store/WineCabinetRootStore_vir';
import { MAX_ATTEMPTS, RecognitionQueue } from './RecognitionQueue';

// Node has neither lasting photo storage nor a canvas: the photos are the stand-in's own pictures, sent as they are.
const photos = vi.hoisted(() => new Map<string, string>());
vi.mock('@/platform/keptPhotos', () => ({
  keptPhotos: {
    open: async (address: string) => photos.get(address),
    remove: async (address: string) => void photos.delete(address),
    list: async () => [...photos.keys()],
  },
}));
vi.mock('@/platform/photoCompression', () => ({ compressPhoto: async (uri: string) => uri }));

const shop = testShop({ WineCabinetRootStore_vir }, virWineCabinetWatchers);
const UPLOAD = 'GetSearchWinesByImage';
const pollOptions = { timeout: 20_000, interval: 10 };
vi.setConfig({ testTimeout: 30_000 });

let queue: RecognitionQueue;
const openQueue = () => {
  queue = new RecognitionQueue({ getState: shop.state, dispatch: shop.dispatch }, 5);
  queue.open();
};
const entries = () => selectLabelQueue(shop.state());
const emptied = () => expect.poll(entries, pollOptions).toEqual([]);
const uploads = async () => (await shop.requests(UPLOAD)).length;

const loadLayers = () => {
  shop.dispatch(CabinetActions.getCabinetAllLayerListStart({}));
  return shop.settle();
};

/** Adds one bottle and queues its photo. */
const photograph = async (label: 'known2' | 'unknown') => {
  const form = new FormData();
  const virCabinetId = String(selectCabinetStore(shop.state()).currentCabinet.id);
  for (const [name, value] of Object.entries({ virCabinetId, layer: '2', year: '2015', quantity: '1' }))
    form.append(name, value);
  const virWineIds = (await api.AddVirtualCabinetWine(form)).data!.resultData!;
  const imageUri = `kept-photo:${virWineIds}`;
  photos.set(imageUri, sampleAddress(label));
  shop.dispatch(CabinetActions.pushDiscernWineLableSuccess({ imageUri, virWineIds, year: '2015', layer: 2 }));
  await loadLayers();
  return virWineIds[0]!;
};

const shownWines = () => allWines(selectCabinetData(shop.state()));

const expectInStoreAndServer = async (...wines: object[]) => {
  expect(shownWines()).toMatchObject(wines);
  await loadLayers();
  expect(shownWines()).toMatchObject(wines);
};

const lafite = { isRecognition: true, isCustom: false, chineseName: '拉菲古堡红葡萄酒', year: '2015' };
const blank = { isRecognition: true, isCustom: true, chineseName: '', year: '2015' };
const withPhoto = { pictureUrl: expect.stringContaining('/cabinet-label/') };

const openCabinet = (id: number, userName = '13800138001') =>
  shop.dispatch(CabinetActions.saveCurrentGeneralCabinet({ id, userName }));

beforeEach(() => {
  photos.clear();
  openCabinet(102);
});
afterEach(async () => {
  queue.remove();
  await expect.poll(() => queue.isBusy, pollOptions).toBe(false);
});

test('a known label names its bottle and an unknown one leaves it blank; then no photo is left', async () => {
  await photograph('known2');
  await photograph('unknown');
  photos.set('kept-photo:of-an-earlier-login', '');
  openQueue();
  await emptied();
  await expectInStoreAndServer({ ...lafite, ...withPhoto }, { ...blank, ...withPhoto });
  expect([await uploads(), photos.size]).toEqual([2, 0]);
});

test.each([UPLOAD, 'UpdateVirtualCabinetWine'])(
  'after a failed %s the photo is retried behind the next',
  async path => {
    const first = await photograph('known2');
    const second = await photograph('known2');
    await shop.fault({ path, status: 500 });
    openQueue();
    await emptied();
    await expectInStoreAndServer(lafite, lafite);
    const updates = (await shop.requests('UpdateVirtualCabinetWine')).slice(-2);
    expect(updates).toMatchObject([second, first].map(id => ({ body: { virWineIdList: String(id) } })));
  },
);

test('a photo that is gone, or fails every attempt, leaves a blank custom wine; the failed one stays', async () => {
  photos.delete(`kept-photo:${await photograph('known2')}`);
  await photograph('known2');
  await shop.fault({ path: UPLOAD, status: 500, times: MAX_ATTEMPTS });
  const start = Date.now();
  openQueue();
  const onePhotoLeft = () =>
    expect.poll(entries, pollOptions).toEqual([expect.objectContaining({ isUnrecognised: true })]);
  await onePhotoLeft();
  // The waits grow: 5, 20, 80 and 320 ms.
  expect(Date.now() - start).toBeGreaterThan(400);
  await expectInStoreAndServer(blank, blank);

  // The failed photo stays for the user to see, and the next ones pass it.
  await photograph('known2');
  queue.remove();
  openQueue();
  await onePhotoLeft();
  await expectInStoreAndServer(blank, blank, lafite);
  expect([await uploads(), photos.size]).toEqual([MAX_ATTEMPTS + 1, 1]);
});

test.each([
  [
    'described',
    (id: Id) => {
      const typed = { virWineIdList: [id], id, layer: 2, name: '自酿', price: '88', isCustom: true };
      return VirWineDiscernActions.updateCustomWineStart(typed);
    },
  ],
  ['deleted', (id: Id) => CabinetActions.DelLayerWineInfoStart({ virWineId: id, layer: 2 })],
])('the photo goes when its bottle is %s', async (_, change) => {
  const id = await photograph('known2');
  shop.dispatch(CabinetActions.giveUpDiscernWineLableListFirst());
  shop.dispatch(change(id));
  await shop.settle();
  openQueue();
  await expect.poll(() => photos.size).toBe(0);
  expect(entries()).toEqual([]);
});

test('without a network the attempts end, and the photo waits for the next start', async () => {
  await photograph('known2');
  await shop.fault({ path: '/shopapp/', drop: true, times: MAX_ATTEMPTS + 1 });
  openQueue();
  await expect.poll(() => shop.requests('CustomWine'), pollOptions).toHaveLength(1);
  await expect.poll(() => queue.isBusy).toBe(false);
  expect([entries().length, photos.size, shownWines()[0]?.isRecognition]).toEqual([1, 1, false]);
  queue.start();
  await emptied();
  await expectInStoreAndServer(lafite);
});

const startSlowUpload = async () => {
  await shop.fault({ path: UPLOAD, delayMs: 500 });
  openQueue();
  await expect.poll(uploads, pollOptions).toBe(1);
};

test('a late "no match" leaves what the user has typed meanwhile', async () => {
  const id = await photograph('unknown');
  await startSlowUpload();
  shop.dispatch(VirWineDiscernActions.updateCustomWineDataSuccess([{ ...blank, id, layer: 2 }]));
  const typed = { virWineIdList: [id], id, layer: 2, name: '自酿', price: '88', isCustom: true };
  shop.dispatch(VirWineDiscernActions.updateCustomWineStart(typed));
  await expect.poll(() => queue.isBusy, pollOptions).toBe(false);
  await expectInStoreAndServer({ chineseName: '自酿', price: '88' });
});

test('a retry from another cabinet leaves a bottle that the user has described', async () => {
  const id = await photograph('unknown');
  const typed = { virWineIdList: [id], id, layer: 2, name: '自酿', price: '88', isCustom: true };
  shop.dispatch(VirWineDiscernActions.updateCustomWineStart(typed));
  await shop.settle();
  openCabinet(101);
  await loadLayers();
  openQueue();
  await emptied();
  openCabinet(102);
  await loadLayers();
  expect(shownWines()).toMatchObject([{ chineseName: '自酿', price: '88' }]);
});

test('reopening the page during an upload starts no second one', async () => {
  await photograph('known2');
  await startSlowUpload();
  queue.remove();
  openQueue();
  await emptied();
  await expectInStoreAndServer(lafite);
  expect(await uploads()).toBe(1);
});

const logOutDuringUpload = async () => {
  await photograph('known2');
  await startSlowUpload();
  shop.dispatch(accountIndexActions.accountInit_LoginStateFlase());
  await expect.poll(() => queue.isBusy, pollOptions).toBe(false);
  queue.remove();
  expect([await shop.requests('UpdateVirtual'), entries()]).toEqual([[], []]);
};

test('a photo waits through a logout for the same user', async () => {
  await logOutDuringUpload();
  openCabinet(102);
  await loadLayers();
  openQueue();
  await emptied();
  await expectInStoreAndServer(lafite);
});

test("the next user's visit removes that photo", async () => {
  await logOutDuringUpload();
  openCabinet(101, '13800138002');
  openQueue();
  expect(entries()).toEqual([]);
  await expect.poll(() => photos.size).toBe(0);
});

// The last test: the state stays incomplete until the next start.
test('no photo goes while the phone refuses to read the stored queue', async () => {
  photos.set('kept-photo:of-the-stored-queue', '');
  vi.spyOn(storage, 'getItem').mockRejectedValueOnce(new Error('locked'));
  const branch = persistBranch({ key: 'locked', version: 1, migrated: () => ({}) });
  persistStore(legacy_createStore(persisted(branch, (state = {}) => state)));
  await expect.poll(isStoredStateIncomplete).toBe(true);
  openQueue();
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(photos.size).toBe(1);
});
