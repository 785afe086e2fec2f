/** Counts down to 0, calling `onTick` after each interval. Returns a cancel function. */
export const countSteps = (
  from: number,
  intervalMs: number,
  onTick: (left: number) => void,
): (() => void) => {
  let left = from;
  const timer = setInterval(() => {
    left = Math.max(0, left - 1);
    if (left === 0) clearInterval(timer);
    onTick(left);
  }, intervalMs);
  return () => clearInterval(timer);
};
