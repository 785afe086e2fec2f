import { checkPWStr } from '../../utils/hkCommonUtil';

/** The toast for the first rule that a new password breaks. */
export const newPasswordProblem = (password: string, repeated: string) => {
  if (password.length < 6) return { text: '新密码长度至少为6位' };
  if (repeated !== password) return { text: '两次输入的新密码不一致' };
  return checkPWStr(password) ? undefined : { text: '新密码中不可包含非常用字符和汉字', duration: 1000 };
};
