/** Counts down, one step after each pause, and tells every number down to 0. Answers how to stop it. */
export const countSteps = (from: number, pause: number, tell: (left: number) => void): (() => void) => {
  let left = from;
  const timer = setInterval(() => {
    left = Math.max(0, left - 1);
    if (left === 0) clearInterval(timer);
    tell(left);
  }, pause);
  return () => clearInterval(timer);
};
