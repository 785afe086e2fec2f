import { encipher } from '@standin/cabinet/api';
import { expect, test } from 'vitest';
import { UrlUtil } from '@/config/UrlUtil';
import { reach } from '@/platform/backend';
import { RequestState } from '../../constants/enums';
import { AddWineActions } from '../addWine/actions';
import { CollectWineActions } from '../collectWine/actions';
import { testCabinet } from '../testCabinet';
import { WineDiscernActions as actions } from './actions';

const app = testCabinet();

const formOf = (fields: Record<string, string | Blob>) => {
  const form = new FormData();
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  return form;
};
const photo = async () => (await fetch(reach(`${UrlUtil.getImageResourceBaseUrl()}/bottle/1001.png`))).blob();

test('a recognised wine and a described one reach the cabinet whose screen was scanned', async () => {
  await app.open(8);
  await app.run(actions.getDiscernResultByImageStart(formOf({ imgfile: await photo() })));
  const { wineList, imageLabelUrl: imgUrl } = app.state().WineDiscernStore;
  expect(wineList[0]!.name).toBe('拉菲古堡红葡萄酒');

  const [verifyText, nextText] = [0, 1].map(ms => encipher(`A0B1C2D3E408&${Date.now() + ms}`));
  await app.run(
    actions.sendSelectedWineToCabinetStart({
      wineId: wineList[0]!.wineId,
      imgUrl,
      checkYear: '2009',
      verifyText: verifyText!,
    }),
    actions.submitCustomWineDataStart(
      formOf({ formFile: await photo(), name: '家酿', year: '无年份', imgUrl, verifyText: nextText! }),
    ),
  );
  await app.run(
    CollectWineActions.getCabinetWineListStart({
      pageIndex: 1,
      pageSize: 10,
      sort: 'count',
      direction: 'desc',
    }),
  );
  const stored = app.state().CollectWineStore.wineList;
  expect(stored[0]).toMatchObject({ productId: 1001, count: 4 });
  expect(stored.map(({ name }) => name)).toContain('家酿');
}, 30_000);

test('a wine found by the newest keyword and bound to a label heads the history', async () => {
  const search = (word: string) =>
    AddWineActions.getWinesByKeywordStart({ word, pageIndex: 1, pageSize: 10 });
  await app.open(7);
  await app.run(search('酒庄'), search('拉图'));
  const { wineList, getWineListRequestState } = app.state().AddWineStore;
  expect([wineList.length, getWineListRequestState]).toEqual([1, RequestState.NO_MORE_DATA]);

  await app.run(
    AddWineActions.bindWineByRfIdStart(
      formOf({ rfId: '12cdef56', year: '2015', wineId: String(wineList[0]!.wineId), cabinetId: '7' }),
    ),
  );
  await app.run(AddWineActions.getHistoryBindRecordStart({ pageIndex: 1, pageSize: 10 }));
  expect(app.state().AddWineStore.recordList[0]!.name).toBe('拉图酒庄红葡萄酒');
  expect(app.state().AddWineStore.pageIndex).toBe(2);
});

test.each([
  [{ body: { resultState: false, resultData: [] } }, '没有相应酒款，请重新搜索', '绑定失败，请重试'],
  [{ status: 500, body: { resultData: [1], resultMessage: '繁忙' } }, '繁忙', '繁忙'],
  [{ drop: true }, '网络请求失败，请稍候再试吧', '网络请求失败，请稍候再试吧'],
])('%j fails a search with %s and a binding with %s', async (fault, searchText, bindText) => {
  await app.fault({ path: '/shopapp/', times: 2, ...fault });
  await app.run(
    AddWineActions.getWinesByKeywordStart(
      { word: '', pageIndex: 1, pageSize: 10 },
      undefined,
      app.logCall('search'),
    ),
  );
  await app.run(AddWineActions.bindWineByRfIdStart(formOf({ rfId: '' }), undefined, app.logCall('bind')));
  expect(app.calls()).toEqual([
    ['search', searchText],
    ['bind', bindText],
  ]);
});
