let isCalled = false;

/** One guard for every tap in the Hong Kong kit; the main pages have their own. */
export const NoDoublePress = {
  onPress<Result>(action: () => Result, ms = 500): Result | undefined {
    if (isCalled) return undefined;
    isCalled = true;
    // The window starts before the action: what it opens can't be opened twice.
    setTimeout(() => {
      isCalled = false;
    }, ms);
    return action();
  },
};
