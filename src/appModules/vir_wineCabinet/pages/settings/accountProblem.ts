import { ExtraUtil } from '@/utils/ExtraUtil';

const { isNullStr, validMobilePhone, validHKMobilePhone, validEmailStr } = ExtraUtil;

/** The validation error for an administrator's account, if any. */
export const accountProblem = (account: string) => {
  if (isNullStr(account)) return '请输入澄醴阁账号';
  if (![validMobilePhone, validHKMobilePhone, validEmailStr].some(isValid => isValid(account)))
    return '澄醴阁账号为手机号/邮箱格式，格式错误';
};
