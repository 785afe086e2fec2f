import type { Id } from '@/store/api/params';

/** The chip "不限". */
export const ALL_CABINETS = -1;

/** The chosen ids, in the order they were chosen, after a tap on a chip. The last one can't be unchosen. */
export const choiceAfterTap = (chosen: Id[], tapped: Id): Id[] => {
  if (chosen.includes(tapped)) return chosen.length === 1 ? chosen : chosen.filter(id => id !== tapped);
  return tapped === ALL_CABINETS || chosen.includes(ALL_CABINETS) ? [tapped] : [...chosen, tapped];
};
