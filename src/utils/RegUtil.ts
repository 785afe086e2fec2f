import { ExtraUtil } from './ExtraUtil';

export const RegUtil = {
  checkMobile: ExtraUtil.validMobilePhone,
  checkNum: (text: string) => /^\d+$/.test(text),
  checkUserName: (text: string) => /^[a-z]{1,20}$/i.test(text),
  checkPositiveInteger: (text: string) => /^\d*[1-9]\d*$/.test(text),
};
