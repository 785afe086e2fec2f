import type { HKApiResponse } from '@/store/api/records';
import type { HKAddressFields, HKAddressModel } from '../address/types';
import type { HKInvitationCode } from '../invitationCode/types';
import type { LoginTicket, RecoveryParams, RegisterParams, TokenReply } from '../login/types';
import type { HKOperatorReply } from '../newOrder/types';
import type { OrderNumGroup } from '../orderNumGroup/types';
import type { HKAccount, HKSession, LoginSubject, SubjectReply } from '../session/types';
import type { ImageCode, ImageCodeCheck, OlderImageCode, OlderImageCodeCheck } from '../verifyCode/types';
import { get, json, pick, post, postForm, url } from './hkClients';

const addressFields = ['appellation', 'accountName', 'localArea', 'postalAddress', 'mobilePhone'] as const;

/** The server takes passwords as query fields: never log or cache these addresses. */
export const accountApi = {
  getLoginSubject: () => json.post<SubjectReply>('/web/getLoginSubject'),
  getLoginRandomStr: ({ mobile }: { mobile: string }) => post<string>(url`/getLoginSecret?mobile=${mobile}`),
  loginWithSecret: ({ sign }: { sign: string }) => post<HKSession>(url`/SecretLogin?sign=${sign}`),

  isHadExist: (username: string) => json.get<boolean>('/register/ishadexist', { username }),
  registerByMobile: (params: RegisterParams) =>
    get('/register/mobileRegister', pick(params, 'mobile', 'code', 'password', 'isChinaMainland')),
  lookForPWByMobile: (params: RecoveryParams) =>
    json.get<HKOperatorReply>('/register/findPasswordByMobile', pick(params, 'userName', 'code', 'pwd')),

  requstIamgeCode: () => json.get<OlderImageCode[]>('/image/code'),
  requstValidateResult: (params: OlderImageCodeCheck) =>
    json.get<unknown>('/image/getValidateResult', pick(params, 'validateCode', 'validateCodeEncrypt')),
  getImageCode: () => get<ImageCode>('/image/getCode'),
  checkImageCode: ({ code, codeSign, phoneNumber }: ImageCodeCheck) =>
    get<string>('/image/verifyCode', { code, codeSign, number: phoneNumber }),
  sendCodeToMobile: ({ mobile, codeType }: { mobile: string; codeType: string }) =>
    get('/register/sendCodeToMobile', { mobile, codeType }),
  sendMoblieVerifyCodeBySign: ({ sign, codeType }: { sign: string; codeType: string }) =>
    get('/register/sendMoblieVerifyCodeBySign', { sign, codeType }),

  getShoppingAccounts: () => get('/web/account/getAccountToMobile'),
  getUserInfoAndEMail: () => json.get<HKAccount>('/web/account/findAccountAndUsername'),
  changePWByOldPW: ({ oldPwd, newPwd }: { oldPwd: string; newPwd: string }) =>
    get<LoginSubject | string>('/web/account/updatePassword', { oldPwd, newPwd }),
  getOrderNumGroup: () => get<OrderNumGroup>('/web/account/getOrderNumGroup'),

  getUserAddressList: () => json.get<HKAddressModel[]>('/web/account/address/list'),
  addNewUserAddress: (address: HKAddressFields) =>
    post('/web/account/address/create', pick(address, ...addressFields)),
  editUserAddress: (address: HKAddressFields & { id: number }) =>
    post('/web/account/address/edit', pick(address, ...addressFields, 'id')),
  deleteUserAddress: ({ id }: { id: number }) => get('/web/account/address/deleteAddress', { id }),
  setUserDefaultAddress: ({ id }: { id: number }) => get(url`/web/account/address/setDefault/${id}`),

  requstUserInvitedCode: ({ type }: { type: string }) =>
    get<HKInvitationCode[]>('/web/invitedCodeController/getUserInvitedCode', { type }),
  requstUserAllInvitedCode: () => get<HKInvitationCode[]>('/web/invitedCodeController/getUserAllInvitedCode'),
};

const fromApp = { redirect: null, plat: 'app' };

export const accountFormApi = {
  getLoginSubject: () => postForm<SubjectReply>('/web/getLoginSubject'),
  login: ({ userName, password }: { userName: string; password: string }) =>
    postForm<HKApiResponse<LoginTicket>>('/appLogin', { userName, password, ...fromApp }),
  smsLogin: ({ username, code }: { username: string; code: string }) =>
    postForm<HKApiResponse<LoginTicket>>('/messageLogin', { username, code, ...fromApp }),
  getToken: ({ frog, signature }: { frog: string; signature: string }) =>
    postForm<Partial<TokenReply>>('/get-token', { frog, signature }),
  changeUserInfo: ({ param, submitData }: { param: string; submitData: string }) =>
    postForm<HKApiResponse>('/web/account/editAccountNew', { param, submitData }),
};
