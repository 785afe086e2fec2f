/** How far a label extends beyond its marker. */
const LABEL_OVERHANG = 15;

/**
 * Each grade's position on a bar of this width, and how wide its label may be. Labels end at their markers;
 * the first begins with the bar and shares its room with the second.
 */
export const gradeLadder = (count: number, progress: number, width: number) => {
  const last = count - 1;
  const endOf = (index: number) => (index === last ? width : (index / last) * width + LABEL_OVERHANG);
  const startOf = (index: number) => (index > 1 ? endOf(index - 1) : (index * endOf(1)) / 2);
  return Array.from({ length: count }, (_, index) => ({
    x: (index / last) * width,
    isReached: progress > 0 && progress >= index / last,
    labelWidth: (index === 0 ? startOf(1) : endOf(index)) - startOf(index),
  }));
};
