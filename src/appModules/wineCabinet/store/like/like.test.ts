/*
 * Runs the favourites list against a test cabinet: recovery from a dropped request, paging to the
 * end, and filtering by a tag while another page is loading.
 */
import { expect, test } from 'vitest';
import { FooterRequestState } from '@/constants/enums';
import { testCabinet } from '../testCabinet';
import { LikeActions as actions } from './actions';

const app = testCabinet();
const store = () => app.state().LikeStore;
const page = (pageIndex: number, favoFlags = '') =>
  actions.GetListData_RequestStart({ pageIndex, favoFlags });

test('a dropped first page can be loaded again, and the list pages to its end', async () => {
  await app.open(7);
  await app.fault({ path: 'GetCollectionProducts', drop: true });
  await app.run(page(1));
  expect(store().ShowFoot).toBe(FooterRequestState.ERROR);
  await app.run(page(1));
  // The second page is taken from the store, which proves that the first success moved PageNo on.
  await app.run(page(store().PageNo));
  expect(store()).toMatchObject({ ShowFoot: FooterRequestState.NO_MORE_DATA, ListData: { length: 12 } });
});

test('a wine filed under a new tag is all that the tag selects, whatever was loading', async () => {
  await app.open(7);
  await app.run(actions.UpdateFavouriteFlags_RequestStart({ params: { type: 1, flag: '生日' } }));
  // Tags are sent as one string, joined by a vertical bar.
  await app.run(
    actions.AddProductToFavourite_RequestStart({ params: { productId: 1002, favoFlags: '喜欢|生日' } }),
  );
  // The reset has to cancel the untagged page, or its wines would be mixed into the tagged list.
  await app.run(
    page(1),
    actions.GetListData_Reset(),
    page(1, '生日'),
    actions.GetCollectionFilterItem_RequestStart({ favoFlags: '生日' }, app.logCall('tags')),
  );
  expect(store().ListData).toMatchObject([{ productId: 1002 }]);
  expect(app.calls()).toMatchObject([['tags', { count: 1 }]]);
});
