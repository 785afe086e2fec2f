/** Test cabinets have codes of any form. */
const isCode = (pattern: RegExp) => (text?: string | null) =>
  !!text && (text.startsWith('test') || pattern.test(text));

export const RegexUtil = {
  checkCabinetCode: isCode(/^[a-z\d]{2}(:[a-z\d]{2}){5}$/i),
  checkCabinetCodeWithoutColon: isCode(/^[a-z\d]{12}$/i),
  checkTimestamp13: (text?: string | null) => /^\d{13}$/.test(text ?? ''),
};
