import type { AddressForm } from '@/store/address/records';
import { ExtraUtil } from '@/utils/ExtraUtil';
import { RegUtil } from '@/utils/RegUtil';

type AddressField = 'receiptName' | 'mobileNumber' | 'districtId' | 'streetAddress';

const { isNullStr } = ExtraUtil;

/** The first reason why an address can't be saved. */
export const addressProblem = (
  form: Pick<AddressForm, AddressField>,
): { field: AddressField; text: string } | undefined => {
  if (isNullStr(form.receiptName.trim())) return { field: 'receiptName', text: '收货人姓名不能为空' };
  if (isNullStr(form.mobileNumber)) return { field: 'mobileNumber', text: '手机号码不能为空' };
  if (!RegUtil.checkMobile(form.mobileNumber)) return { field: 'mobileNumber', text: '手机号码格式不对' };
  if (isNullStr(form.districtId)) return { field: 'districtId', text: '所在地区不能为空' };
  if (isNullStr(form.streetAddress)) return { field: 'streetAddress', text: '详细地址不能为空' };
};
