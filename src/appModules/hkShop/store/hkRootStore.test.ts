import { expect, test } from 'vitest';
import { hkRootPersistConfig } from './hkRootStore';

test('an entry of an older version keeps the known fields of the ten persisted slices', async () => {
  const adverts = [{ appPicUrl: 'a' }, { appPicUrl: 'b' }];
  const _persist = { version: 8, rehydrated: true };
  const stored = {
    homeAdDataStore: { loadDataStateCode: 'LoadDataStateCode_LoadSuccess', ResultData: adverts, old: 1 },
    productInfoStore: { ResultData: { id: 1 } },
    _persist,
  };
  const { _persist: _, ...restored } = (await hkRootPersistConfig.migrate!(stored, 9)) as object & {
    _persist: object;
  };
  expect(Object.keys(restored)).toEqual(hkRootPersistConfig.whitelist);
  expect(restored).toMatchObject({
    homeAdDataStore: { loadDataStateCode: 'LoadDataStateCode_LoadSuccess', ResultData: adverts },
    homePushWineListDataStore: { version: 3, ResultData: [] },
    configStore: { hkConfigData: { PropertyMenuConfigCellNumber: 4 } },
  });
  expect(restored).not.toHaveProperty('homeAdDataStore.old');
});
