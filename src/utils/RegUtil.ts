export const RegUtil = {
  checkMobile: (text: string) => /^1\d{10}$/.test(text),
  checkNum: (text: string) => /^\d+$/.test(text),
  checkUserName: (text: string) => /^[a-z]{1,20}$/i.test(text),
  checkPositiveInteger: (text: string) => /^\d*[1-9]\d*$/.test(text),
};
