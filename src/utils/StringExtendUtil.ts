const isChineseChar = (text: string) => /[\u0100-\uffff]/.test(text);

/** The width of a text in Latin letters: a Chinese character takes two. */
const getCharLength = (text?: string | null) => (text ?? '').replace(/[\u0100-\uffff]/g, '  ').length;

const isEmptyString = (value: unknown) => value === '';

export const StringExtendUtil = { isChineseChar, getCharLength, isEmptyString };
