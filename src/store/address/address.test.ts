import { expect, test } from 'vitest';
import { accountIndexActions as actions } from '@/store/accountIndex/actions';
import { accountIndexStore } from '@/store/accountIndex/reducer';
import { testShop } from '@/store/kit/testShop';
import type { AddressForm } from './records';
import { addressWatchers } from './watchers';

const shop = testShop({ accountIndexStore }, addressWatchers);
const callbackLog = () => shop.actionLog().filter(Array.isArray);
const book = () => shop.state().accountIndexStore;

const list = async () => {
  shop.dispatch(actions.getMyAddressList_requestStart());
  await shop.settle();
  return book().MyAddressList;
};
const form: AddressForm = {
  Id: 0,
  receiptName: '林疏影',
  mobileNumber: '13800138000',
  districtId: '310115',
  streetAddress: '世纪大道 88 号',
};

test('a member keeps an address book', async () => {
  await shop.logIn();
  const callBackSuccessFn = shop.logCall('done');
  shop.dispatch(actions.saveAddress_requestStart({ type: 'add', address: form, callBackSuccessFn }));
  await shop.settle();
  shop.dispatch(actions.setDefaultAddress_requestStart({ addressId: 901, callBackSuccessFn }));
  await shop.settle();
  shop.dispatch(actions.deleteAddress_requestStart({ addressId: 501, callBackSuccessFn }));
  await shop.settle();
  const moved = { ...form, Id: 901, districtId: '441900' };
  shop.dispatch(actions.saveAddress_requestStart({ type: 'edit', address: moved, callBackSuccessFn }));
  await shop.settle();
  expect(callbackLog()).toEqual([
    ['done', true, 901],
    ['done', true],
    ['done', true],
    ['done', true, 901],
  ]);
  expect(await list()).toEqual([
    expect.objectContaining({ Id: 502, IsDefaultAddress: false }),
    expect.objectContaining({ Id: 901, IsDefaultAddress: true, AddressString: '广东省东莞市世纪大道 88 号' }),
  ]);
});

test('failures reach the callbacks, and the stored list stays', async () => {
  await shop.logIn();
  await list();
  await shop.fault({ path: '/Account/', times: 4, drop: true });
  const callBackSuccessFn = shop.logCall('done');
  shop.dispatch(actions.saveAddress_requestStart({ type: 'add', address: form, callBackSuccessFn }));
  await shop.settle();
  shop.dispatch(actions.deleteAddress_requestStart({ addressId: 501, callBackSuccessFn }));
  await shop.settle();
  shop.dispatch(
    actions.getAddressDistricts_requestStart({ districtId: 1, callBackFailFn: shop.logCall('fail') }),
  );
  await shop.settle();
  expect(callbackLog()).toEqual([
    ['done', false, 0, true],
    ['done', false],
    ['fail', '获取失败'],
  ]);
  expect(await list()).toHaveLength(2);
  expect(book()).toMatchObject({
    getMyAddressListStatusCode: '-1',
    getMyAddressListErrorMessage: '未登录',
  });
});

test('regions are found by parent and by district', async () => {
  await shop.logIn();
  shop.dispatch(
    actions.getAddressChooseOptionByParentId_requestStart({
      parentId: '441900',
      callBackBeforeFn: shop.logCall('before'),
      callBackSuccessFn: shop.logCall('regions'),
    }),
  );
  await shop.settle();
  shop.dispatch(
    actions.getAddressDistricts_requestStart({
      districtId: 440106,
      callBackSuccessFn: shop.logCall('district'),
    }),
  );
  await shop.settle();
  expect(callbackLog()).toEqual([
    ['before'],
    ['regions', []],
    ['district', '广东省', '广州市', '天河区', expect.objectContaining({ Provices: expect.any(Array) })],
  ]);
});

test('a logout fails a pending address request, and its response is dropped', async () => {
  await shop.logIn();
  await list();
  shop.dispatch(actions.getMyAddressList_change([]));
  shop.dispatch(actions.getMyAddressList_requestStart());
  shop.dispatch(actions.accountInit_LoginStateFlase());
  await shop.settle();
  expect(book()).toMatchObject({ MyAddressList: [], getMyAddressListStatusCode: '-1' });
});
