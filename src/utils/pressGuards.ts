const PRESS_INTERVAL = 500;

const pressGuard = () => {
  let blockedUntil = Number.NEGATIVE_INFINITY;
  return {
    /** Runs the action unless another press of the same guard came just before. */
    onPress<Result>(action: () => Result, interval = PRESS_INTERVAL): Result | undefined {
      const now = performance.now();
      if (now < blockedUntil) return undefined;
      blockedUntil = now + interval;
      return action();
    },
  };
};

/**
 * One guard for all main pages, one for the Hong Kong shop, one for dialogs, as the next one may open under the
 * finger; `Button` applies them. Guard a tap once: a guarded action inside a guarded tap is dropped.
 */
export const pressGuards = { main: pressGuard(), hk: pressGuard(), dialog: pressGuard() };
