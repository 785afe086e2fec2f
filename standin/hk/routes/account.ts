import type { HKAddressFields, HKAddressModel } from '@/appModules/hkShop/store/address/types';
import type { HKInvitationCode } from '@/appModules/hkShop/store/invitationCode/types';
import type { OrderNumGroup } from '@/appModules/hkShop/store/orderNumGroup/types';
import type { HKAccount, LoginSubject } from '@/appModules/hkShop/store/session/types';
import type { HKApiResponse } from '@/store/api/records';
import { refuse } from '../../routing';
import {
  addressOf,
  cartCountOf,
  checkedCode,
  checkedPassword,
  codeStateOf,
  couponStateOf,
  subjectOf,
} from '../account';
import { pictureOf } from '../offers';
import { listNameOf, ordersOf } from '../orders';
import { type AccountRequest, bare, hkAccountApi } from '../routing';
import { depositRecordOf } from '../storage';
import { DAY, isEmail, isPhoneNumber } from '../units';

const countersOf = ({ hk, account }: AccountRequest): OrderNumGroup => {
  const orders = ordersOf(hk, account);
  const inList = (name: string) => orders.filter(order => listNameOf(order) === name);
  const toConfirm = (type: string) =>
    inList('ToConfirm').filter(({ orderType }) => orderType === type).length;
  const lists = [
    'ToConfirm',
    'NotPay',
    'Paid',
    'Shipped',
    'Complete',
    'Cancelled',
    'Invalid',
    'RevokeOrder',
    'PaidExceptionOrder',
  ];
  return {
    ...Object.fromEntries(lists.map(name => [name, inList(name).length])),
    ToConfirmFutureNum: toConfirm('Future'),
    ToConfirmOverseaNum: toConfirm('Oversea'),
    SpellNum: orders.filter(order => order.spellOrderState === 'waiting').length,
    CartNum: cartCountOf(account),
    CodeNum: account.codes.filter(code => codeStateOf(code) === 'unUse').length,
    CouponNum: account.coupons.filter(coupon => couponStateOf(coupon) === 'unuse').length,
    depositNum: account.deposits.filter(deposit => depositRecordOf(deposit).depositState === 'DEPOSITING')
      .length,
  };
};

const checkedAddress = ({
  appellation,
  accountName,
  mobilePhone,
  localArea,
  postalAddress,
}: HKAddressFields) => {
  if (!accountName?.trim()) refuse('请输入收货人');
  if (!isPhoneNumber(mobilePhone)) refuse('手机号码有误');
  if (!/^香港特别行政区\s*\S/.test(postalAddress)) refuse('请输入香港境内的详细地址');
  return { appellation, accountName, mobilePhone, localArea, postalAddress };
};

const codesOf = ({ hk, account }: AccountRequest): HKInvitationCode[] =>
  account.codes.map(code => ({
    id: code.id,
    code: code.code,
    type: codeStateOf(code),
    codePlan: {
      startTime: code.endTime - 90 * DAY,
      endTime: code.endTime,
      codeSaleProductOrAccountVoList: code.productIds
        .map(id => hk.product(id))
        .map(product => ({
          id: product.id,
          name: product.productName,
          picUrl: [pictureOf(product)],
          price: product.codePrice,
        })),
    },
  }));

export default [
  hkAccountApi('GET', '/web/account/getOrderNumGroup', countersOf),
  hkAccountApi(
    'GET',
    '/web/account/findAccountAndUsername',
    ({ account }): HKAccount & { username: string } => ({ ...account.profile, username: account.username }),
    bare,
  ),
  hkAccountApi<{ param: string; submitData: string }>(
    'POST',
    '/web/account/editAccountNew',
    ({ body, hk, account }) => {
      if (body.param !== 'email') refuse('该资料不能修改');
      if (!isEmail(body.submitData)) refuse('邮箱格式不正确');
      if ((hk.account(body.submitData) ?? account) !== account) refuse('该邮箱已被使用');
      account.profile.email = body.submitData;
    },
  ),
  // This operation returns its error in `object`.
  hkAccountApi(
    'GET',
    '/web/account/updatePassword',
    ({ query, account }): HKApiResponse<LoginSubject> => {
      if (!account.password || query.oldPwd !== account.password) refuse('原密码错误');
      account.password = checkedPassword(query.newPwd);
      return { code: 10001, object: subjectOf(account) };
    },
    { bare: object => ({ code: 10002, object }) },
  ),

  hkAccountApi(
    'GET',
    '/web/account/address/list',
    ({ account }) =>
      [...account.addresses].sort((a, b) => Number(b.defaultAddress) - Number(a.defaultAddress)),
    bare,
  ),
  hkAccountApi<HKAddressFields>('POST', '/web/account/address/create', ({ body, hk, account }) => {
    const address: HKAddressModel = {
      ...checkedAddress(body),
      id: hk.nextId(),
      defaultAddress: !account.addresses.length,
    };
    account.addresses.push(address);
    return address;
  }),
  hkAccountApi<HKAddressFields & { id: number }>('POST', '/web/account/address/edit', ({ body, account }) =>
    Object.assign(addressOf(account, body.id), checkedAddress(body)),
  ),
  hkAccountApi('GET', '/web/account/address/deleteAddress', ({ query, account }) => {
    const address = addressOf(account, query.id);
    if (address.defaultAddress) refuse('默认地址不能删除');
    account.addresses = account.addresses.filter(other => other !== address);
  }),
  hkAccountApi('GET', '/web/account/address/setDefault/:id', ({ params, account }) => {
    const chosen = addressOf(account, params.id);
    for (const address of account.addresses) address.defaultAddress = address === chosen;
  }),

  hkAccountApi('GET', '/web/invitedCodeController/getUserAllInvitedCode', codesOf),
  hkAccountApi('GET', '/web/invitedCodeController/checkCode', ({ query, account }) => {
    checkedCode(account, query.code, Number(query.productId), Number(query.quota));
  }),
];
