import { randomUUID } from 'node:crypto';
import { wineNamed } from '@standin/mall/seed/wines';
import { bottlePicture, viewPicture } from '@standin/pictures/addresses';
import { signature } from '@standin/routing';
import { expect, test } from 'vitest';
import { labelUploadSalt } from '@/config/settings';
import { reach } from '@/platform/backend/index.web';
import { testShop } from '@/store/kit/testShop';
import { wineLabelSearchRecordActions } from '@/store/wineLabelSearchRecord/actions';
import { recordsOf, wineLabelSearchRecordStore } from '@/store/wineLabelSearchRecord/reducer';
import { wineLabelSearchRecordWatchers } from '@/store/wineLabelSearchRecord/watchers';
import { discernWineActions as actions } from './actions';
import { artificialRecognitionUploadStore, discernWineStore } from './reducer';
import { discernWineWatchers } from './watchers';

const shop = testShop(
  { discernWineStore, artificialRecognitionUploadStore, wineLabelSearchRecordStore },
  discernWineWatchers,
  wineLabelSearchRecordWatchers,
);
const callbacks = () => ({
  callBackBeforeFn: shop.logCall('before'),
  callBackSuccessFn: shop.logCall('success'),
  callBackFailFn: shop.logCall('fail'),
});

const upload = (photo: Blob = new Blob(['?'])) => {
  const form = new FormData();
  const timestamp = String(Date.now());
  const fields = { UserName: '13800138000', IMEI: 'device', WineGuidId: randomUUID(), timestamp };
  for (const [name, value] of Object.entries(fields)) form.append(name, value);
  form.append('signature', signature(timestamp, labelUploadSalt));
  form.append('redwine', photo, 'redwine.jpg');
  return form;
};
const picture = async (address: string) =>
  (await fetch(reach(address), { headers: { accept: 'image/png' } })).blob();

test('an upload succeeds with any response and fails without one', async () => {
  const none = { returnCode: 105 };
  await shop.fault({ path: 'Common_Api/search', body: none });
  await shop.fault({ path: 'Common_Api/search', drop: true });
  const statuses: unknown[] = [];
  for (let times = 0; times < 2; times++) {
    shop.dispatch(actions.requestDiscernWine(upload(), callbacks()));
    await shop.settle();
    const { statusCode, statusTip, errorMessage } = shop.state().discernWineStore;
    statuses.push([statusCode, statusTip, errorMessage]);
  }
  expect(statuses).toEqual([
    ['2', '识别成功', null],
    ['-1', '识别出错', '请求失败'],
  ]);
  const start = ['REQUEST_DISCERNWINE', ['before'], 'DISCERNWINE_DOING'];
  expect(shop.actionLog()).toEqual([
    ...start,
    ['success', none],
    'DISCERNWINE_DONE',
    ...start,
    ['fail'],
    'DISCERNWINE_ERROR',
  ]);
});

test('a cancelled upload calls no callback, and the other upload continues', async () => {
  await shop.fault({ path: 'WineLableUploadNew', body: { result: true } });
  await shop.fault({ path: 'Common_Api/search', delayMs: 20 });
  shop.dispatch(actions.requestDiscernWine(upload(), { callBackSuccessFn: shop.logCall('recognised') }));
  shop.dispatch(
    actions.requestUpload_artificialRecognition(upload(), { callBackSuccessFn: shop.logCall('uploaded') }),
  );
  shop.dispatch(actions.cancelRequestDiscernWine());
  await shop.settle();
  expect(shop.actionLog().filter(Array.isArray)).toEqual([['uploaded', { result: true }]]);
  expect(shop.state()).toMatchObject({
    discernWineStore: { statusCode: '-2', statusTip: '识别取消' },
    artificialRecognitionUploadStore: { statusCode: '2', responseData: { result: true } },
  });
});

test.each([
  ['brought', {}, 'GET_COUPONS_SUCCESS', ['success', expect.any(Array)]],
  ['refused', { body: { ResultState: false } }, 'GET_COUPONS_ERROR', ['fail', '获取优惠券失败']],
  ['cut off', { drop: true }, 'GET_COUPONS_ERROR', ['fail', '网络异常']],
])('coupons %s: first the store, then the screen', async (_, fault, type, received) => {
  if (Object.keys(fault).length) await shop.fault({ path: 'GetCouponAdver', ...fault });
  shop.dispatch(
    actions.getCouponsStart({
      callbackSuccess: shop.logCall('success'),
      callbackError: shop.logCall('fail'),
    }),
  );
  await shop.settle();
  expect(shop.actionLog()).toEqual(['GET_COUPONS_START', 'GETTING_COUPONS', type, received]);
});

test('the photo of a bottle is recognised, another one waits for manual recognition', {
  timeout: 30_000,
}, async () => {
  const { guid } = wineNamed('圣洛朗修院酒庄');
  const bottle = await picture(bottlePicture(2011));
  const table = await picture(viewPicture('glass-table', 300, 200));
  for (const photo of [bottle, table]) {
    shop.dispatch(actions.requestDiscernWine(upload(photo), { callBackSuccessFn: shop.logCall('received') }));
    await shop.settle();
  }
  expect(shop.actionLog().filter(Array.isArray)).toEqual([
    ['received', { returnCode: 1, returnData: expect.objectContaining({ id: guid, status: 1 }) }],
    ['received', { returnCode: 105 }],
  ]);

  shop.dispatch(actions.requestUpload_artificialRecognition(upload(table)));
  await shop.settle();
  shop.dispatch(
    wineLabelSearchRecordActions.wineLabelSearchRecordList_requestStart({
      userName: '13800138000',
      machineCode: 'device',
      type: 0,
      page: 1,
    }),
  );
  await shop.settle();
  const { recordList } = recordsOf(shop.state().wineLabelSearchRecordStore, 0);
  expect(recordList).toEqual([expect.objectContaining({ State: 0, Title: '等待人工识别' })]);
  expect((await picture(recordList[0]!.PictureUrl)).size).toBe(table.size);
});
