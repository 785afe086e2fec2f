import { expect, test } from 'vitest';
import { addressProblem } from './addressProblem';

const complete = {
  receiptName: '林',
  mobileNumber: '13800138000',
  districtId: 310104,
  streetAddress: '湖南路',
};

test.each([
  [{}, undefined],
  [{ receiptName: 'null', mobileNumber: '' }, '收货人姓名不能为空'],
  [{ receiptName: ' 　' }, '收货人姓名不能为空'],
  [{ mobileNumber: '' }, '手机号码不能为空'],
  [{ mobileNumber: '1380013800' }, '手机号码格式不对'],
  [{ mobileNumber: '23800138000', districtId: '' }, '手机号码格式不对'],
  [{ districtId: '', streetAddress: '' }, '所在地区不能为空'],
  [{ streetAddress: '' }, '详细地址不能为空'],
])('%j', (change, text) => expect(addressProblem({ ...complete, ...change })?.text).toBe(text));
