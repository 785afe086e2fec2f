/** A value from an address as people read it; one that was never encoded stays as it is. */
export const decodeText = (value: string): string => {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
};
