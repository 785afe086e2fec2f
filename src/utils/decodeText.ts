/** Decodes a URL component; a malformed one is returned unchanged. */
export const decodeText = (value: string): string => {
  try {
    return decodeURIComponent(value);
  } catch {
    return value;
  }
};
