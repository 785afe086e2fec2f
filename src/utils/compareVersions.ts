/** Below 0, 0 or above 0, as the first version is older, equal or newer. A missing field counts as 0. */
export const compareVersions = (first: string, second: string): number => {
  const left = first.split('.');
  const right = second.split('.');
  for (let field = 0; field < Math.max(left.length, right.length); field++) {
    const difference = (Number(left[field]) || 0) - (Number(right[field]) || 0);
    if (difference !== 0) return difference;
  }
  return 0;
};
