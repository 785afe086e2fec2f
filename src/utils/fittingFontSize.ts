const SMALLEST = 9;

/** The font size, at most `largest`, at which a text fits into one line of this width. */
export const fittingFontSize = (text: string, width: number, largest: number) => {
  // Chinese characters are as wide as they are high.
  const ems = [...text].reduce(
    (sum, character) => sum + (character > '\u2e80' ? 1 : /[ ()-]/.test(character) ? 0.34 : 0.56),
    0,
  );
  return Math.min(largest, Math.max(SMALLEST, Math.floor((2 * width) / ems) / 2));
};
